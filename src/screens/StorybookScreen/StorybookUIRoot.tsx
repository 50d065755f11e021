/*
 * Connects the catalogue to navigation and storage. A wanted entry flows in from the route's
 * params or the page's path, and the entry that gets shown flows back through setParams.
 */
import { CommonActions } from "@react-navigation/native";
import { CatalogueUI } from "@/components/common/catalogue/CatalogueUI";
import { indexEntries } from "@/components/common/catalogue/indexEntries";
import { getPagePath } from "@/platform/pagePath";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { kvStorageForStores } from "@/services/storage/kvStorageForStores";
import { entryFiles } from "./entryFiles";
import { storybookPreview } from "./storybookPreview";

/**
 * Indexed once as the module loads, so renders share the same `entries` value.
 */
const entries = indexEntries(entryFiles);

/** The example that the page's address names: /catalogue/Avatar. */
const getAddressed = () => /^\/catalogue\/(.+)/.exec(getPagePath())?.[1];

export function StorybookUIRoot() {
  // `??` falls back to the path just for a null or undefined entry; an empty string in the params
  // would still win.
  const { params } = useRootRoute<"StorybookScreen">();
  const { dispatch } = useRootNavigation();
  return (
    <CatalogueUI
      entries={entries}
      preview={storybookPreview}
      storage={kvStorageForStores}
      wantedId={params?.entry ?? getAddressed()}
      onShow={(entry) => dispatch(CommonActions.setParams({ entry }))}
    />
  );
}
