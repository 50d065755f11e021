/*
 * Shows the component catalogue as a screen, under a title bar. The wanted entry comes from the
 * route's params first and from the browser path second. Showing an entry dispatches it back into
 * the params, so from then on the params decide and the path is no longer read.
 */
import { CommonActions } from "@react-navigation/native";
import { CatalogueUI } from "@/components/common/catalogue/CatalogueUI";
import { indexEntries } from "@/components/common/catalogue/entries";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { getPagePath } from "@/platform/browserHistory";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { kvStorageForStores } from "@/services/storage/storages";
import { entryFiles } from "./entryFiles";
import { storybookPreview } from "./storybookPreview";

const entries = indexEntries(entryFiles);

/**
 * "/catalogue/Avatar" gives "Avatar". Plain "/catalogue" doesn't match, so exec returns null and
 * the result is undefined, which means no wanted entry. Further slashes stay in the result.
 */
const getEntryFromUrl = () => /^\/catalogue\/(.+)/.exec(getPagePath())?.[1];

function StorybookUIRoot() {
  const { params } = useRootRoute<"StorybookScreen">();
  const { dispatch } = useRootNavigation();
  return (
    <CatalogueUI
      entries={entries}
      preview={storybookPreview}
      storage={kvStorageForStores}
      wantedId={params?.entry ?? getEntryFromUrl()}
      onShow={(entry) => dispatch(CommonActions.setParams({ entry }))}
    />
  );
}

/** Catalogue of the app's components. In a browser at /catalogue or /catalogue/<entry>. */
export default function StorybookScreen() {
  // `back` follows the navigation state, because a screen opened straight from an address may have
  // nothing before it.
  const { canGoBack } = useRootNavigation();
  return (
    <ScreenLayout>
      <TopNavigation title="Storybook" back={canGoBack()} />
      <StorybookUIRoot />
    </ScreenLayout>
  );
}
