/*
 * Rebuilds the navigation stack in a single reset: the builder's steps are filtered out wherever
 * they stand, and the target is put on top.
 */
import { CommonActions, type NavigationState } from "@react-navigation/native";
import type { AppParamList } from "@/services/navigation/routes";
import type { RootNavigationActions } from "@/services/navigation/useRootNavigation";

const STEPS = [
  "ARPGCharacterBuilderFirstScreen",
  "ARPGCharacterBuilderSecondScreen",
  "ARPGCharacterBuilderThirdScreen",
  "ARPGCharacterBuilderFourthScreen",
];

type Next<Name extends keyof AppParamList> = { name: Name; params: AppParamList[Name]; key?: string };

/** Opens a screen in place of the builder's steps: going back never leads into them again. */
export function replaceBuilder<Name extends keyof AppParamList>(
  navigation: RootNavigationActions,
  next: Next<Name>,
) {
  const state = navigation.getState();
  // Without a navigation state there is nothing to rebuild, and the call does nothing.
  if (!state) return;
  // Also removes a route that already has the target's key, since route keys must be unique.
  const kept = state.routes.filter(({ name, key }) => !STEPS.includes(name) && key !== next.key);
  // `kept.length` is the index of the appended screen, which makes it the focused one.
  navigation.dispatch(
    CommonActions.reset({ ...state, index: kept.length, routes: [...kept, next] } as NavigationState),
  );
}
