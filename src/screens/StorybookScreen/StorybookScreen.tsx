import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { StorybookUIRoot } from "./StorybookUIRoot";

/** Catalogue of the app's components. In a browser at /catalogue or /catalogue/<entry>. */
export default function StorybookScreen() {
  const { canGoBack } = useRootNavigation();
  return (
    <ScreenLayout>
      <TopNavigation title="Storybook" back={canGoBack()} />
      <StorybookUIRoot />
    </ScreenLayout>
  );
}
