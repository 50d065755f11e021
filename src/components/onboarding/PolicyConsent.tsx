import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BulletList } from "@/components/common/popups/BulletList";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { CircleMark } from "@/components/common/visuals/CircleMark";
import { OnboardingAnalytics } from "@/features/onboarding/OnboardingAnalytics";
import { useOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { COMPANY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";

const RULES = [
  "작품을 비윤리적인 방식으로 플레이하지 말아 주세요.",
  "운영정책 위반 및 서비스를 악용하는 행위는 제제 혹은 법적조치를 받을 수 있습니다.",
  "다른 이용자에게 불쾌감을 주거나 피해를 주는 행동은 하지 말아 주세요.",
  "타인의 저작권 및 개인정보를 침해하지 말아 주세요.",
];

function OperationPolicyBottomSheet({ onPressAgree }: { onPressAgree: () => void }) {
  const sheet = useCustomScreenTrueSheet();
  const openUrl = useOpenUrl();

  async function openPolicy() {
    await sheet.hide();
    await openUrl({ url: COMPANY_LINKS.OPERATION_POLICY });
  }

  return (
    <VStack ph={20} pt={32} pb={16} gap={20}>
      <Typo size="lg" weight="semibold" accessibilityRole="header">
        📌 이용자 수칙 안내
      </Typo>
      <BulletList
        title="타비오을 안전하고 즐겁게 이용하기 위해 꼭 지켜주세요"
        bullets={RULES}
        bulletSize="sm"
        bulletWeight="regular"
      />
      <Pressable role="link" pressedEffect onPress={() => void openPolicy()}>
        <VStack bgColor="accent" borderRadius={8} p={16} gap={8}>
          <Typo size="sm" leading="paragraph" weight="medium">
            이용자 수칙(운영정책)에 동의하고, 꼭 준수 해주세요!
          </Typo>
          <HStack alignItems="center" gap={2}>
            <Typo size="sm" fontColor="mutedForeground">
              운영정책 상세보기
            </Typo>
            <ThemedIcon color="mutedForeground" width={16}>
              <ChevronRight />
            </ThemedIcon>
          </HStack>
        </VStack>
      </Pressable>
      <Button fullWidth size="large" label="확인" onPress={onPressAgree} />
    </VStack>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  words: { flexShrink: 1 },
});

/** The checkbox opens the policy first. It is checked by agreeing there. */
export function PolicyConsent({ stepNumber }: { stepNumber: number }) {
  const { agreed } = useOnboardingStore(({ state }) => state);
  const setState = useOnboardingStore((store) => store.setState);
  const sheet = useCustomScreenTrueSheet();

  function showRules() {
    OnboardingAnalytics.logClickOnboardingPolicyButton({ STEP_NUMBER: stepNumber });
    function agree() {
      setState({ agreed: true });
      void sheet.hide();
    }
    void sheet.show({
      Component: <OperationPolicyBottomSheet onPressAgree={agree} />,
      trueSheetProps: { detents: ["auto"], accessibilityLabel: "이용자 수칙 안내" },
    });
  }

  return (
    <Pressable
      role="checkbox"
      aria-checked={agreed}
      aria-label="이용자 수칙에 동의해요 (필수)"
      style={styles.row}
      onPress={showRules}
    >
      <CircleMark checked={agreed} />
      <Typo size="sm" weight="medium" style={styles.words}>
        이용자 수칙에 동의해요{" "}
        <Typo size="sm" weight="medium" fontColor="brand">
          (필수)
        </Typo>
      </Typo>
    </Pressable>
  );
}
