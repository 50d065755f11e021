/*
 * Looks for a story chat already in the navigation stack and decides between a plain navigate and
 * a rebuilt stack that ends in the new chat. The user and the routes are read when the returned
 * function is called, so a login or a screen opened since the last render counts.
 */
import { CommonActions, type NavigationState } from "@react-navigation/native";
import { canRemoveInnerScreens } from "@/platform/browserHistory";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Opens a story chat in place of one in the navigation stack. Guests get the preview. */
export function useEpisodeChatNavigation() {
  const navigation = useRootNavigation();

  return function openEpisodeChat(params: AppParamList["EpisodeChatScreen"]) {
    if (!useCurrentUserStore.getState().currentUser) {
      const { baseSetId, characterId, funnelId } = params;
      navigation.navigate("GuestEpisodeChatRoomScreen", { baseSetId, characterId, funnelId });
      return;
    }
    const chat = { name: "EpisodeChatScreen", params };
    const state = navigation.getState();
    const routes = state?.routes ?? [];
    const old = routes.findIndex(({ name }) => name === "EpisodeChatScreen");
    const isFromStartingSets = routes.some(({ name }) => name === "EpisodeChatStartingSetScreen");
    // True when other screens lie above the old chat and no starting set screen is in the stack.
    const isBetween = old < routes.length - 1 && !isFromStartingSets;
    if (old < 0 || (isBetween && !canRemoveInnerScreens)) {
      navigation.navigate("EpisodeChatScreen", params);
      return;
    }
    // From [Home, Chat, StoryInfo] only the old chat goes, giving [Home, StoryInfo, Chat]. With a
    // starting set screen on top, everything from the old chat upward goes, giving [Home, Chat].
    const kept = routes.filter(
      ({ name }, index) => index < old || (name !== "EpisodeChatScreen" && !isFromStartingSets),
    );
    // Keeps the state's key, so that the browser's history drops the removed screens.
    navigation.dispatch(
      CommonActions.reset({ ...state, index: kept.length, routes: [...kept, chat] } as NavigationState),
    );
  };
}
