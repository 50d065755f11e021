import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  type Route,
} from "@react-navigation/native";
import type { RedirectTarget } from "@/services/session/guestStores";
import type { AppParamList, TabRouteName } from "./routes";
import { hasScreenId } from "./screenIds";

/** The root navigation container, for code outside components. */
export const navigationRef = createNavigationContainerRef<AppParamList>();

type State = NavigationState | PartialState<NavigationState>;

/** The focused state of the innermost navigator. */
export function recursiveFindRoute(state: State): State {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route?.state ? recursiveFindRoute(route.state as State) : state;
}

export function getFocusedRoute(state: State): Pick<Route<string>, "name" | "params"> | undefined {
  const deepest = recursiveFindRoute(state);
  return deepest.routes[deepest.index ?? deepest.routes.length - 1];
}

const TABS: Record<TabRouteName, true> = {
  HomeScreen: true,
  ChatRoomListScreen: true,
  PartyChatLobbyScreen: true,
  MyContentScreen: true,
  MyProfileScreen: true,
};

/** Navigates to any screen or tab by name. */
export function openScreen({ screen, params }: Pick<RedirectTarget, "screen" | "params">) {
  const isTab = screen in TABS;
  const name = isTab ? "BottomTabNavigator" : screen;
  navigationRef.dispatch(
    CommonActions.navigate(name, isTab ? { screen, params } : params, { pop: hasScreenId(name) }),
  );
}

const CHECK_MS = 50;
const MAX_CHECKS = 100;

/** Calls `onReady` once the container is ready, or `onTimeout` after five seconds. Returns a cancel function. */
export function whenNavigationIsReady(onReady: () => void, onTimeout: () => void): () => void {
  if (navigationRef.isReady()) {
    onReady();
    return () => {};
  }
  let checks = 0;
  const timer = setInterval(() => {
    checks += 1;
    const isReady = navigationRef.isReady();
    if (!isReady && checks < MAX_CHECKS) return;
    clearInterval(timer);
    if (isReady) onReady();
    else onTimeout();
  }, CHECK_MS);
  return () => clearInterval(timer);
}
