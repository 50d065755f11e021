import { CommonActions, type Route, usePreventRemoveContext } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { canRemoveInnerScreens } from "@/platform/browserHistory";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const isAbout = ({ params }: Pick<Route<string>, "params">, characterId: string) =>
  typeof params === "object" && "characterId" in params && params.characterId === characterId;

/**
 * Takes older pages of the same character off the stack, and its chat, when this one opens above them. What holds
 * half-written words stays.
 */
export function useOnePagePerCharacter(characterId: string) {
  const navigation = useRootNavigation();
  const { preventedRoutes } = usePreventRemoveContext();

  const cleanUp = useEffectEvent(() => {
    const state = navigation.getState();
    const top = state?.routes.at(-1);
    if (!state || top?.name !== "CharacterInfoScreen") return;
    const below = state.routes.slice(0, -1);
    const isKept = (route: (typeof below)[number]) =>
      !isAbout(route, characterId) || preventedRoutes[route.key]?.preventRemove === true;
    const kept = canRemoveInnerScreens
      ? below.filter(isKept)
      : below.slice(0, below.findLastIndex(isKept) + 1);
    // Without a change it would mount the page anew.
    if (kept.length === below.length) return;
    navigation.dispatch(CommonActions.reset({ ...state, routes: [...kept, top], index: kept.length }));
  });
  useEffect(() => cleanUp(), []);
}
