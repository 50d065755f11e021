/*
 * Offers two ways to reach support as a short list of pressable cards. The screen owns the actions
 * and hands each card its texts, its icon and a handler, so the card itself knows nothing of links
 * or routes. The help desk card opens a URL, while the opinion card passes through a session gate
 * before it navigates.
 */
import LifeBuoy from "lucide-react-native/icons/life-buoy";
import MessageCircleHeart from "lucide-react-native/icons/message-circle-heart";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useGateAction } from "@/features/session/useGateAction";
import { COMPANY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * `icon` is a bare element without size or colour, because the card wraps it in a `ThemedIcon`
 * that is given both.
 */
type Props = { title: string; subtitle: string; icon: ReactNode; onPress: () => void };

/**
 * Holds just the values that don't depend on the theme; the background is added while rendering.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 16, padding: 20, borderRadius: 12 },
});

/**
 * The text column has `flex={1}`, so it takes the width the icon leaves over, and a long subtitle
 * wraps instead of pushing the icon out.
 */
function ServiceCard({ title, subtitle, icon, onPress }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      pressedEffect
      style={[styles.card, { backgroundColor: colors.accent }]}
      onPress={onPress}
    >
      <VStack flex={1} gap={6}>
        <Typo weight="semibold">{title}</Typo>
        <Typo size="sm" weight="medium" fontColor="lineGray1">
          {subtitle}
        </Typo>
      </VStack>
      <ThemedIcon color="lineGray3" width={32}>
        {icon}
      </ThemedIcon>
    </Pressable>
  );
}

export default function CustomerServiceScreen() {
  const navigation = useRootNavigation();
  const openUrl = useOpenUrl();
  // `gateAction` takes a callback and returns the press handler, so it is called during render
  // while the navigation inside it waits for a press. The help desk card isn't wrapped.
  const { gateAction } = useGateAction();
  return (
    <ScreenLayout>
      <TopNavigation back title="고객센터" />
      <ScrollView>
        <VStack ph={20} pv={24} gap={24}>
          <Typo size="xl" weight="semibold" accessibilityRole="header">
            무엇을 도와드릴까요?
          </Typo>
          <VStack gap={12}>
            <ServiceCard
              title="헬프 데스크"
              subtitle="문제를 겪고 있어요"
              icon={<LifeBuoy />}
              onPress={() => void openUrl({ url: COMPANY_LINKS.CUSTOMER_CENTER, withChannelTalk: true })}
            />
            <ServiceCard
              title="소리함"
              subtitle="전하고 싶은 의견이 있어요"
              icon={<MessageCircleHeart />}
              onPress={gateAction(() => navigation.navigate("UserVoiceScreen"))}
            />
          </VStack>
        </VStack>
      </ScrollView>
    </ScreenLayout>
  );
}
