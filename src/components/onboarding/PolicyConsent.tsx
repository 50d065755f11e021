import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { CircleMark } from "@/components/common/visuals/CircleMark";
import { OnboardingAnalytics } from "@/features/onboarding/OnboardingAnalytics";
import { useOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { OperationPolicyBottomSheet } from "./OperationPolicyBottomSheet";

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  words: { flexShrink: 1 },
});

/** The consent that the first steps need. Nobody gives it without having seen the rules. */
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
