/*
 * Shows a login in a layer over the open screens while the user store marks the session as
 * expired. The layer first holds a dialog; confirming it swaps in a small navigator with its own
 * container. The module-level `container` ref joins the two halves: `Login` attaches it, and
 * `goBack`, given to the layer as `onClose`, steers through it.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { BackHandler, Keyboard } from "react-native";
import { DialogLayer } from "@/components/common/design/dialog/DialogLayer";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { clearWebViewCookies } from "@/platform/webViewCookies";
import type { AppParamList } from "@/services/navigation/routes";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { screens } from "./screens";
import { getStackOptions } from "./stackOptions";
import { useNavigationTheme } from "./useNavigationTheme";

/**
 * The first entry is where the navigator starts, as no `initialRouteName` is set.
 */
const ROUTES = ["LoginScreen", "SSOScreen"] as const;
type ParamList = Pick<AppParamList, (typeof ROUTES)[number]>;

const Stack = createNativeStackNavigator<ParamList>();
const container = createNavigationContainerRef<ParamList>();

function goBack() {
  // While the dialog shows, no container is mounted, so `isReady()` is false and going back calls
  // `exitApp`. The same happens on the first login screen.
  if (container.isReady() && container.canGoBack()) container.goBack();
  else BackHandler.exitApp();
}

function Login() {
  const theme = useNavigationTheme();
  const [isTold, setTold] = useState(false);
  // Runs once on mount, while the dialog is up. Nothing waits for the cookies to be gone.
  useEffect(() => {
    Keyboard.dismiss();
    void clearWebViewCookies();
  }, []);

  if (!isTold)
    return (
      <DialogLayer
        title="로그인이 만료됐어요"
        description="다시 로그인하면 이어서 볼 수 있어요"
        primaryButton={{ label: "확인", onPress: () => setTold(true) }}
        backdropDismiss={false}
      />
    );
  // Titles are off so that this second container doesn't overwrite the page title of the main one.
  return (
    <NavigationContainer ref={container} theme={theme} documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={getStackOptions}>
        {ROUTES.map((name) => (
          <Stack.Screen key={name} name={name} component={screens[name]} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * The login for somebody whose session the server has ended. It lies above all that is open, which stays as it was: what
 * they were writing, too. When they are back it goes on from there.
 */
export function LoginAgain() {
  const isExpired = useCurrentUserStore((state) => state.isExpired);
  return (
    <LayerPortal isOpen={isExpired} band={LAYER_BAND.login} onClose={goBack}>
      <Login />
    </LayerPortal>
  );
}
