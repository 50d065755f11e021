import { Platform } from "react-native";
import { isSecureUrl, openExternal } from "@/services/links/openExternal";
import { isFirstPartyUrl } from "@/services/links/pages";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useRootNavigation } from "./useRootNavigation";

type Target = { url: string; title?: string; withChannelTalk?: boolean };

/** In browsers, most third-party sites can't be embedded. */
const canEmbed = (url: string) => isFirstPartyUrl(url) || (Platform.OS !== "web" && isSecureUrl(url));

/** Opens secure pages inside the app for signed-in users, and all others in the system. */
export function useOpenUrl() {
  const navigation = useRootNavigation();

  return async function openUrl({ url, title = "", withChannelTalk = false }: Target): Promise<void> {
    if (canEmbed(url) && useCurrentUserStore.getState().currentUser) {
      navigation.navigate("WebviewScreen", { title, url, withChannelTalk });
    } else await openExternal(url);
  };
}
