/*
 * Holds two native stacks, one for guests and one for signed-in users, and preloads the screen
 * that opens first. Both stacks take their components from `screens` and share their options, but
 * differ in their route lists and in how they choose a start. `GuestStack` and `getFirstScreen`
 * both ask `getInitialGuestRoute`, so the code fetched ahead is that of the screen the guest stack
 * starts on.
 */
import { findFocusedRoute } from "@react-navigation/native";
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { useRedirectAfterLogin } from "@/features/signIn/redirects";
import { getPagePath } from "@/platform/browserHistory";
import { Device } from "@/platform/Device";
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

/** Page titles of screens without a heading. */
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

/** Title from the link's text. */
const getWebPageTitle = ({ name, params }: { name: string; params?: { title?: string } }) =>
  name === "WebviewScreen" ? params?.title : undefined;

/**
 * `||` lets an empty link text fall through: a web page with the title "" is called "웹 페이지". For a
 * name missing from `TITLES` the title stays undefined, and on the web screenFocus then names the
 * page after its heading.
 */
const getStackOptions = ({
  route,
}: {
  route: { name: keyof AppParamList; params?: object };
}): NativeStackNavigationOptions => ({
  title: getWebPageTitle(route) || TITLES[route.name],
  animation: "slide_from_right",
  headerShown: false,
  presentation: "card",
  orientation: Device.select({ mobile: "portrait", tablet: "default" }),
});

/**
 * Tabs need both conditions: someone who dismissed the gate but has logged in before still gets
 * the login screen.
 */
function getInitialGuestRoute(): "BottomTabNavigator" | "LoginScreen" {
  const { hasLoggedInBefore, hasDismissedLoginGate } = useGuestLoginGateStore.getState();
  return !hasLoggedInBefore && hasDismissedLoginGate ? "BottomTabNavigator" : "LoginScreen";
}

const GuestNavigator = createNativeStackNavigator<Pick<AppParamList, (typeof GUEST_ROUTES)[number]>>();

/** After signing out, guests start on the login screen. */
function replaceTabsByLogin() {
  if (!useGuestLoginGateStore.getState().hasLoggedInBefore || !navigationRef.isReady()) return;
  const state = navigationRef.getRootState();
  if (state?.routes[state.index]?.name === "BottomTabNavigator") {
    // A reset leaves the login screen as the only route, so going back can't return to the tabs. A
    // guest on another screen, such as one opened by a link, stays there.
    navigationRef.reset({ index: 0, routes: [{ name: "LoginScreen" }] });
  }
}

export function GuestStack() {
  // Computed once per mount, so dismissing the gate later doesn't alter the stack's start.
  const [initialRoute] = useState(getInitialGuestRoute);
  useEffect(() => {
    void clearWebViewCookies();
    replaceTabsByLogin();
  }, []);

  return (
    <GuestNavigator.Navigator initialRouteName={initialRoute} screenOptions={getStackOptions}>
      {GUEST_ROUTES.map((name) => (
        <GuestNavigator.Screen
          key={name}
          name={name}
          component={screens[name]}
          getId={createGetScreenId(name)}
        />
      ))}
    </GuestNavigator.Navigator>
  );
}

const UserNavigator = createNativeStackNavigator<RootStackParamList>();

const isUserRoute = (name: keyof AppParamList): name is keyof RootStackParamList =>
  !(GUEST_ONLY_ROUTES as readonly string[]).includes(name);
/**
 * Keeps the key order of `screens`, whose first entry is where the signed-in stack starts by
 * default.
 */
const userRoutes = (Object.keys(screens) as (keyof AppParamList)[]).filter(isUserRoute);

/** The navigator for signed-in users. */
export function RootNavigation() {
  useRedirectAfterLogin();
  // Matches by prefix, so "/catalogue/button" also starts on the Storybook screen; any other path
  // leaves the choice to the route order.
  const isCatalogue = getPagePath().startsWith("/catalogue");
  return (
    <UserNavigator.Navigator
      initialRouteName={isCatalogue ? "StorybookScreen" : undefined}
      screenOptions={getStackOptions}
    >
      {userRoutes.map((name) => (
        <UserNavigator.Screen
          key={name}
          name={name}
          component={screens[name]}
          getId={createGetScreenId(name)}
        />
      ))}
    </UserNavigator.Navigator>
  );
}

function getFirstScreen(isSignedIn: boolean) {
  const link = parsePath(getPagePath());
  const linkedScreen = link && findFocusedRoute(link)?.name;
  if (linkedScreen) {
    const isAllowed = isSignedIn || (guestRoutes as readonly string[]).includes(linkedScreen);
    const tab = tabs.find(({ name }) => name === linkedScreen);
    // A guest following a link outside `guestRoutes` will meet the login screen, so that one is
    // fetched instead of the link's target.
    return isAllowed ? (tab?.component ?? screens[linkedScreen as "FeedDetailScreen"]) : screens.LoginScreen;
  }
  const startsOnTabs = isSignedIn || getInitialGuestRoute() === "BottomTabNavigator";
  return startsOnTabs ? tabs[0]?.component : screens.LoginScreen;
}

/** Loads the first screen's code behind the splash screen. After an error the screen loads it itself. */
export async function preloadFirstScreen(isSignedIn: boolean): Promise<void> {
  // The `catch` turns a failed load into a normal finish, so whoever awaits this isn't stopped by
  // it.
  await getFirstScreen(isSignedIn)
    ?.preload()
    .catch(() => {});
}
