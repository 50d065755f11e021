/*
 * Shows a guide text in a scrolling card, with a confirm button that goes back. The text comes
 * whole from the route's params and nothing is loaded here, so whoever navigates to this screen
 * has to supply it.
 */
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * flex: 1 gives the card the height left between the heading and the button, so a long guide
 * scrolls inside it and the button stays in view. The background isn't set here because it depends
 * on the theme, which is known only during render.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 8, marginTop: 12, marginBottom: 24 },
  text: { paddingHorizontal: 16, paddingVertical: 11 },
});

export default function PlayGuideScreen() {
  // Params are taken apart without a fallback, so the route must be opened with them.
  const { playGuide } = useRootRoute<"PlayGuideScreen">().params;
  const navigation = useRootNavigation();
  const { colors } = useColors();
  return (
    <ScreenLayout>
      <TopNavigation back />
      <VStack flex={1} ph={20} pb={16}>
        <Typo accessibilityRole="header" size="2xl" weight="semibold" pv={8}>
          플레이 가이드
        </Typo>
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={[styles.card, { backgroundColor: colors.accent }]}
          contentContainerStyle={styles.text}
        >
          <Typo leading="paragraph">{playGuide}</Typo>
        </ScrollView>
        <Button label="확인" size="large" fullWidth onPress={navigation.goBack} />
      </VStack>
    </ScreenLayout>
  );
}
