import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Stands for every screen that isn't built yet. */
export default function PlaceholderScreen() {
  const { name, params } = useRootRoute();
  const { canGoBack } = useRootNavigation();
  return (
    <ScreenLayout>
      <TopNavigation title={name} back={canGoBack()} />
      <VStack flex={1} ph={20} gap={8} alignItems="center" justifyContent="center">
        <Typo weight="semibold">준비 중인 화면이에요</Typo>
        <Typo size="xs" fontColor="mutedForeground" textAlign="center">
          {params ? JSON.stringify(params) : "{}"}
        </Typo>
      </VStack>
    </ScreenLayout>
  );
}
