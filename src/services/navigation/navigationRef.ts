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

/** The root navigation container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<AppParamList>();

type State = NavigationState | PartialState<NavigationState>;

/** The deepest state that is in front. */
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

/** Opens a screen that is known by its name only, a tab too. */
export function openScreen({ screen, params }: Pick<RedirectTarget, "screen" | "params">) {
  const isTab = screen in TABS;
  const name = isTab ? "BottomTabNavigator" : screen;
  navigationRef.dispatch(
    CommonActions.navigate(name, isTab ? { screen, params } : params, { pop: hasScreenId(name) }),
  );
}

const CHECK_MS = 50;
const MOST_CHECKS = 100;

/** Acts as soon as something can navigate, or gives up. Returns the function that stops the waiting. */
export function whenNavigationIsReady(act: () => void, giveUp: () => void): () => void {
  if (navigationRef.isReady()) {
    act();
    return () => {};
  }
  let checks = 0;
  const timer = setInterval(() => {
    checks += 1;
    const isReady = navigationRef.isReady();
    if (!isReady && checks < MOST_CHECKS) return;
    clearInterval(timer);
    if (isReady) act();
    else giveUp();
  }, CHECK_MS);
  return () => clearInterval(timer);
}
