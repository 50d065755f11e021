/*
 * Provides the navigation stack for guests, limited to the guest routes. The first route is chosen
 * once; after mounting, the web view's cookies are cleared and a guest who has logged in before
 * may be moved from the tabs to the login screen.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { clearWebViewCookies } from "@/platform/webViewCookies";
import { navigationRef } from "@/services/navigation/navigationRef";
import { type AppParamList, GUEST_ROUTES } from "@/services/navigation/routes";
import { createGetScreenId } from "@/services/navigation/screenIds";
import { useGuestLoginGateStore } from "@/services/session/guestStores";
import { getInitialGuestRoute } from "./getInitialGuestRoute";
import { screens } from "./screens";
import { getStackOptions } from "./stackOptions";

const Stack = createNativeStackNavigator<Pick<AppParamList, (typeof GUEST_ROUTES)[number]>>();

/** A device that has seen a sign-in greets its guest with the login screen, not with the tabs. */
function leaveTabsForLogin() {
  // Before the container is ready there is no state to read or reset.
  if (!useGuestLoginGateStore.getState().hasLoggedInBefore || !navigationRef.isReady()) return;
  const state = navigationRef.getRootState();
  // Only acts when the tabs are the focused root route, so a guest who arrived on another screen
  // stays there.
  if (state?.routes[state.index]?.name === "BottomTabNavigator") {
    // Replaces the whole stack, so going back from the login screen doesn't lead to the tabs.
    navigationRef.reset({ index: 0, routes: [{ name: "LoginScreen" }] });
  }
}

export function GuestStack() {
  // The function is passed as an initializer, so it isn't run again on later renders and the
  // initial route stays the same.
  const [initialRoute] = useState(getInitialGuestRoute);
  useEffect(() => {
    // Not awaited, so the move to the login screen doesn't wait for the cookies.
    void clearWebViewCookies();
    leaveTabsForLogin();
  }, []);

  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={getStackOptions}>
      {GUEST_ROUTES.map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name]} getId={createGetScreenId(name)} />
      ))}
    </Stack.Navigator>
  );
}
