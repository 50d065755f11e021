import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { clearWebViewCookies } from "@/platform/webViewCookies";
import { navigationRef } from "@/services/navigation/navigationRef";
import { type AppParamList, GUEST_ROUTES } from "@/services/navigation/routes";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useGuestLoginGateStore } from "@/services/session/useGuestLoginGateStore";
import { getInitialGuestRoute } from "./getInitialGuestRoute";
import { screens } from "./screens";
import { getStackOptions } from "./stackOptions";

const Stack = createNativeStackNavigator<Pick<AppParamList, (typeof GUEST_ROUTES)[number]>>();

const isOnTabs = () => {
  const state = navigationRef.getRootState();
  return state?.routes[state.index]?.name === "BottomTabNavigator";
};

/**
 * A device that has seen a sign-in greets its guest with the login screen, not with the tabs, nor with what is left
 * open of somebody's session.
 */
function greet() {
  if (!useGuestLoginGateStore.getState().hasLoggedInBefore || !navigationRef.isReady()) return;
  const { hadSession } = useCurrentUserStore.getState();
  if (hadSession || isOnTabs()) navigationRef.reset({ index: 0, routes: [{ name: "LoginScreen" }] });
}

export function GuestStack() {
  const [initialRoute] = useState(getInitialGuestRoute);
  useEffect(() => {
    void clearWebViewCookies();
    greet();
  }, []);

  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={getStackOptions}>
      {GUEST_ROUTES.map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name]} />
      ))}
    </Stack.Navigator>
  );
}
