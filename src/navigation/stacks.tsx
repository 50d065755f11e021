import { findFocusedRoute } from "@react-navigation/native";
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { useRedirectAfterLogin } from "@/features/signIn/redirects";
import { Device } from "@/platform/Device";
import { getPagePath } from "@/platform/pagePath";
import { clearWebViewCookies } from "@/platform/webViewCookies";
import { navigationRef } from "@/services/navigation/navigationRef";
import {
  type AppParamList,
  GUEST_ONLY_ROUTES,
  GUEST_ROUTES,
  type RootStackParamList,
} from "@/services/navigation/routes";
import { createGetScreenId } from "@/services/navigation/screenIds";
import { useGuestLoginGateStore } from "@/services/session/guestStores";
import { guestRoutes } from "./linking/config";
import { parsePath } from "./linking/linking";
import { screens } from "./screens";
import { tabs } from "./tabs";

/** Names of the screens that show no heading of their own. */
const TITLES: Partial<Record<keyof AppParamList, string>> = {
  ARPGGameScreen: "게임",
  CharacterBuilderScreen: "작품 만들기",
  EventScreen: "이벤트",
  FeedDetailScreen: "피드",
  LoginScreen: "로그인",
  PassVerificationScreen: "본인 인증",
  SSOScreen: "로그인",
  SearchScreen: "검색",
  UnregisterScreen: "회원 탈퇴",
  WebviewScreen: "웹 페이지",
  WelcomeMissionScreen: "웰컴 미션",
};

/** A web page is called as the link to it was. */
const getOwnTitle = ({ name, params }: { name: string; params?: { title?: string } }) =>
  name === "WebviewScreen" ? params?.title : undefined;

const getStackOptions = ({
  route,
}: {
  route: { name: keyof AppParamList; params?: object };
}): NativeStackNavigationOptions => ({
  title: getOwnTitle(route) || TITLES[route.name],
  animation: "slide_from_right",
  headerShown: false,
  presentation: "card",
  orientation: Device.select({ mobile: "portrait", tablet: "default" }),
});

function getInitialGuestRoute(): "BottomTabNavigator" | "LoginScreen" {
  const { hasLoggedInBefore, hasDismissedLoginGate } = useGuestLoginGateStore.getState();
  return !hasLoggedInBefore && hasDismissedLoginGate ? "BottomTabNavigator" : "LoginScreen";
}

const GuestStackStack = createNativeStackNavigator<Pick<AppParamList, (typeof GUEST_ROUTES)[number]>>();

/** A device that has seen a sign-in greets its guest with the login screen, not with the tabs. */
function leaveTabsForLogin() {
  if (!useGuestLoginGateStore.getState().hasLoggedInBefore || !navigationRef.isReady()) return;
  const state = navigationRef.getRootState();
  if (state?.routes[state.index]?.name === "BottomTabNavigator") {
    navigationRef.reset({ index: 0, routes: [{ name: "LoginScreen" }] });
  }
}

export function GuestStack() {
  const [initialRoute] = useState(getInitialGuestRoute);
  useEffect(() => {
    void clearWebViewCookies();
    leaveTabsForLogin();
  }, []);

  return (
    <GuestStackStack.Navigator initialRouteName={initialRoute} screenOptions={getStackOptions}>
      {GUEST_ROUTES.map((name) => (
        <GuestStackStack.Screen
          key={name}
          name={name}
          component={screens[name]}
          getId={createGetScreenId(name)}
        />
      ))}
    </GuestStackStack.Navigator>
  );
}

const RootNavigationStack = createNativeStackNavigator<RootStackParamList>();

const isForUsers = (name: keyof AppParamList): name is keyof RootStackParamList =>
  !(GUEST_ONLY_ROUTES as readonly string[]).includes(name);
const routes = (Object.keys(screens) as (keyof AppParamList)[]).filter(isForUsers);

/** The signed-in person's navigator. */
export function RootNavigation() {
  useRedirectAfterLogin();
  const isCatalogue = getPagePath().startsWith("/catalogue");
  return (
    <RootNavigationStack.Navigator
      initialRouteName={isCatalogue ? "StorybookScreen" : undefined}
      screenOptions={getStackOptions}
    >
      {routes.map((name) => (
        <RootNavigationStack.Screen
          key={name}
          name={name}
          component={screens[name]}
          getId={createGetScreenId(name)}
        />
      ))}
    </RootNavigationStack.Navigator>
  );
}

function getFirstScreen(isSignedIn: boolean) {
  const link = parsePath(getPagePath());
  const linked = link && findFocusedRoute(link)?.name;
  if (linked) {
    const isOpen = isSignedIn || (guestRoutes as readonly string[]).includes(linked);
    const tab = tabs.find(({ name }) => name === linked);
    return isOpen ? (tab?.component ?? screens[linked as "FeedDetailScreen"]) : screens.LoginScreen;
  }
  const opensOnTabs = isSignedIn || getInitialGuestRoute() === "BottomTabNavigator";
  return opensOnTabs ? tabs[0]?.component : screens.LoginScreen;
}

/** Fetches the first screen's code while the splash still stands. A failure is left to the screen itself. */
export async function preloadFirstScreen(isSignedIn: boolean): Promise<void> {
  await getFirstScreen(isSignedIn)
    ?.preload()
    .catch(() => {});
}
