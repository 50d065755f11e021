import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { getInitialGuestRoute } from "./getInitialGuestRoute";
import { screens } from "./screens";
import { tabs } from "./tabs";

/** Fetches the first screen's code while the splash still stands. A failure is left to the screen itself. */
export async function preloadFirstScreen(): Promise<void> {
  const isSignedIn = useCurrentUserStore.getState().currentUser !== null;
  const opensOnTabs = isSignedIn || getInitialGuestRoute() === "BottomTabNavigator";
  const screen = opensOnTabs ? tabs[0]?.component : screens.LoginScreen;
  await screen?.preload().catch(() => {});
}
