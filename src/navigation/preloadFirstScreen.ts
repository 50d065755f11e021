/*
 * Works out from the page's address, the sign-in state and the guest's start route which screen
 * shows first, and loads that screen's code ahead of time.
 */
import { findFocusedRoute } from "@react-navigation/native";
import { getPagePath } from "@/platform/pagePath";
import { getInitialGuestRoute } from "./getInitialGuestRoute";
import { guestRoutes } from "./linking/guestRoutes";
import { parsePath } from "./linking/parsePath";
import { screens } from "./screens";
import { tabs } from "./tabs";

function getFirstScreen(isSignedIn: boolean) {
  const link = parsePath(getPagePath());
  const linked = link && findFocusedRoute(link)?.name;
  if (linked) {
    const isOpen = isSignedIn || (guestRoutes as readonly string[]).includes(linked);
    const tab = tabs.find(({ name }) => name === linked);
    // A link can end in a tab, so `tabs` is searched before `screens`. A guest whose link isn't in
    // `guestRoutes` gets the login screen's code.
    return isOpen ? (tab?.component ?? screens[linked as "FeedDetailScreen"]) : screens.LoginScreen;
  }
  const opensOnTabs = isSignedIn || getInitialGuestRoute() === "BottomTabNavigator";
  return opensOnTabs ? tabs[0]?.component : screens.LoginScreen;
}

/** Fetches the first screen's code while the splash still stands. A failure is left to the screen itself. */
export async function preloadFirstScreen(isSignedIn: boolean): Promise<void> {
  // With no component, as when `tabs` is empty, `?.` skips the whole chain and the promise
  // resolves at once.
  await getFirstScreen(isSignedIn)
    ?.preload()
    .catch(() => {});
}
