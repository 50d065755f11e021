import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { StorybookUIRoot } from "./StorybookUIRoot";

/** The app's components, to look at and to try. In a browser at /catalogue, or at /catalogue/<name>. */
export default function StorybookScreen() {
  const { canGoBack } = useRootNavigation();
  return (
    <ScreenLayout>
      <TopNavigation title="Storybook" back={canGoBack()} />
      <StorybookUIRoot />
    </ScreenLayout>
  );
}
