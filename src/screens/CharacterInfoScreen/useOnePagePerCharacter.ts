/*
 * Runs once when a character's page mounts, reads the root stack and works out which screens below
 * the page may go. If there are any, it replaces the stack with the remaining routes and the same
 * top route.
 */
import { CommonActions, type Route, usePreventRemoveContext } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { canRemoveInnerScreens } from "@/platform/browserHistory";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Looks only at the params, so any kind of screen with this character's id matches.
 */
const hasCharacter = ({ params }: Pick<Route<string>, "params">, characterId: string) =>
  typeof params === "object" && "characterId" in params && params.characterId === characterId;

/** Removes older pages and chats of the same character from the stack. Screens with unsaved text are kept. */
export function useOnePagePerCharacter(characterId: string) {
  const navigation = useRootNavigation();
  const { preventedRoutes } = usePreventRemoveContext();

  const removeOldPages = useEffectEvent(() => {
    const state = navigation.getState();
    const top = state?.routes.at(-1);
    if (!state || top?.name !== "CharacterInfoScreen") return;
    const below = state.routes.slice(0, -1);
    const isKept = (route: (typeof below)[number]) =>
      !hasCharacter(route, characterId) || preventedRoutes[route.key]?.preventRemove === true;
    // If inner screens can't be removed, only the unbroken run of removable ones right under the
    // page goes. With story, page, story, chat below, just the chat is dropped.
    const kept = canRemoveInnerScreens
      ? below.filter(isKept)
      : below.slice(0, below.findLastIndex(isKept) + 1);
    // A reset without changes would remount the page.
    if (kept.length === below.length) return;
    // Reusing the top route object keeps its key, so the page stays mounted. The index equals the
    // number of kept routes because the page comes right after them.
    navigation.dispatch(CommonActions.reset({ ...state, routes: [...kept, top], index: kept.length }));
  });
  useEffect(() => removeOldPages(), []);
}
