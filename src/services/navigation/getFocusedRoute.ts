/*
 * Follows the focused route of each nested navigator down to the innermost one.
 */
import type { NavigationState, PartialState, Route } from "@react-navigation/native";

type State = NavigationState | PartialState<NavigationState>;

/** The deepest state that is in front. */
export function recursiveFindRoute(state: State): State {
  // A partial state may lack `index`; its last route then counts as focused.
  const route = state.routes[state.index ?? state.routes.length - 1];
  // A route without a nested state ends the descent.
  return route?.state ? recursiveFindRoute(route.state as State) : state;
}

export function getFocusedRoute(state: State): Pick<Route<string>, "name" | "params"> | undefined {
  const deepest = recursiveFindRoute(state);
  return deepest.routes[deepest.index ?? deepest.routes.length - 1];
}
