import { CommonActions, type NavigationState } from "@react-navigation/native";
import type { RootNavigationActions } from "@/services/navigation/useRootNavigation";

/** Opens the card list above the game's page. Goes back if that page isn't in the stack. */
export function leaveForCards(navigation: RootNavigationActions, gameId: string) {
  const state = navigation.getState();
  const gamePageIndex = state?.routes.findLastIndex(({ name }) => name === "ARPGGameInfoScreen") ?? -1;
  if (!state || gamePageIndex < 0) return navigation.goBack();
  const routes = [
    ...state.routes.slice(0, gamePageIndex + 1),
    { name: "ARPGCharacterCardListScreen", params: { funnelId: "", gameId } },
  ];
  navigation.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes } as NavigationState));
}
