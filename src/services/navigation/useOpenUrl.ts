import { Platform } from "react-native";
import { isSecureUrl, openExternal } from "@/services/links/openExternal";
import { isFirstPartyUrl } from "@/services/links/pages";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useRootNavigation } from "./useRootNavigation";

type Target = { url: string; title?: string; withChannelTalk?: boolean };

/** Most sites of others refuse to stand in a browser's frame. */
const canStandInside = (url: string) => isFirstPartyUrl(url) || (Platform.OS !== "web" && isSecureUrl(url));

/** Opens an address: secure pages inside the app for a signed-in person, all others through the system. */
export function useOpenUrl() {
  const navigation = useRootNavigation();

  return async function openUrl({ url, title = "", withChannelTalk = false }: Target): Promise<void> {
    if (canStandInside(url) && useCurrentUserStore.getState().currentUser) {
      navigation.navigate("WebviewScreen", { title, url, withChannelTalk });
    } else await openExternal(url);
  };
}
