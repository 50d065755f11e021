/*
 * Leaves the character builder in two stages: first the pages of its topmost steps are left, then
 * the navigation stack is rebuilt without steps and with the target on top.
 */
import { CommonActions, type NavigationState } from "@react-navigation/native";
import { leavePages } from "@/platform/leavePages";
import type { AppParamList } from "@/services/navigation/routes";
import { rootNavigation } from "@/services/navigation/useRootNavigation";

const STEPS = [
  "ARPGCharacterBuilderFirstScreen",
  "ARPGCharacterBuilderSecondScreen",
  "ARPGCharacterBuilderThirdScreen",
  "ARPGCharacterBuilderFourthScreen",
];
const isStep = ({ name }: { name: string }) => STEPS.includes(name);

type Next<Name extends keyof AppParamList> = { name: Name; params: AppParamList[Name]; key?: string };

/** Replaces the builder's steps in the stack with another screen. */
export async function leaveBuilder<Name extends keyof AppParamList>(next: Next<Name>) {
  const { routes = [] } = rootNavigation.getState() ?? {};
  // Counts the steps on top of the last other screen: with one screen and two steps, 3 - 1 - 0 =
  // 2. An empty stack gives 0.
  await leavePages(routes.length - 1 - routes.findLastIndex((route) => !isStep(route)));
  // Read again, because the stack may have changed during the wait.
  const state = rootNavigation.getState();
  if (!state) return;
  // A route with the target's key is dropped too, so that key can't occur twice.
  const kept = state.routes.filter((route) => !isStep(route) && route.key !== next.key);
  // If the same screen is already below, update it instead of adding another.
  const below = kept.at(-1)?.name === next.name ? kept.slice(0, -1) : kept;
  // Spreading the existing route keeps its key, so only the params change.
  const top = below === kept ? next : { ...kept.at(-1), params: next.params };
  rootNavigation.dispatch(
    CommonActions.reset({ ...state, index: below.length, routes: [...below, top] } as NavigationState),
  );
}
