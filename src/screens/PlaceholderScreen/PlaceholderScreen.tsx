/*
 * Shows a centred notice that the screen is being prepared, under a top bar. The bar's back option
 * follows canGoBack() at render time, so a screen opened with no history behind it isn't given a
 * way back that leads nowhere.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Stands for every screen that isn't built yet. */
export default function PlaceholderScreen() {
  const { canGoBack } = useRootNavigation();
  return (
    <ScreenLayout>
      <TopNavigation back={canGoBack()} />
      <VStack flex={1} ph={20} alignItems="center" justifyContent="center">
        <Typo weight="semibold">준비 중인 화면이에요</Typo>
      </VStack>
    </ScreenLayout>
  );
}
