import { CommonActions, type NavigationState } from "@react-navigation/native";
import type { RootNavigationActions } from "@/services/navigation/useRootNavigation";

/** Back to the player's characters, which lie on the game's page. Without that page the sheet just closes. */
export function leaveForCards(navigation: RootNavigationActions, gameId: string) {
  const state = navigation.getState();
  const anchor = state?.routes.findLastIndex(({ name }) => name === "ARPGGameInfoScreen") ?? -1;
  if (!state || anchor < 0) return navigation.goBack();
  const routes = [
    ...state.routes.slice(0, anchor + 1),
    { name: "ARPGCharacterCardListScreen", params: { funnelId: "", gameId } },
  ];
  navigation.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes } as NavigationState));
}
