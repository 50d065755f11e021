/*
 * Checks how guests are sent to the login screen and what opens once they have signed in. The
 * hooks run against the real stores, while `TestNavigation` records the open screens and a seeded
 * query client supplies the onboarding answer. A test changes the user, target, profile or
 * onboarding and then compares the open screens with the target that is left in the store. As the
 * stores are shared by the whole module, they are emptied after each test.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { getOpenScreens, TestNavigation } from "@testing/TestNavigation";
import { act, render, renderHook, screen, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { useGateAction } from "@/features/session/useGateAction";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import type { UserProfile } from "@/features/userProfile/records";
import { setAppLinkOpener } from "@/services/links/openExternal";
import type { RootRouteName } from "@/services/navigation/routes";
import {
  type RedirectTarget,
  setDeferredDeeplink,
  useDeferredDeeplinkStore,
  useRedirectUrlStore,
} from "@/services/session/guestStores";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useDeferredDeeplink, useRedirectAfterLogin } from "./redirects";

/**
 * The first route is the screen on which a test begins. The gate tests therefore start on
 * `StoryInfoScreen`, while `start` puts `BottomTabNavigator` in front.
 */
const ROUTES: RootRouteName[] = [
  "StoryInfoScreen",
  "LoginScreen",
  "CharacterChatScreen",
  "WelcomeMissionScreen",
];
const user = { id: "user-jiu", zorliUid: "jiu" };
const story: RedirectTarget = { screen: "StoryInfoScreen", params: { characterId: "a" } };
/**
 * `intendsChat` sets this target apart from `story`: it survives unfinished onboarding, where the
 * others are cleared.
 */
const chat: RedirectTarget = {
  screen: "CharacterChatScreen",
  params: { characterId: "b" },
  intendsChat: true,
};
const mission: RedirectTarget = { screen: "WelcomeMissionScreen" };

const createClient = () => {
  // Data that never becomes stale isn't refetched on mount, so the hooks work with the seeded
  // answer and send no request.
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
  client.setQueryData(etcQueryKeys.getHasOnboarding.queryKey, { hasOnboarding: true });
  return client;
};
const signIn = () => act(() => useCurrentUserStore.getState().setCurrentUser(user));
const getTarget = () => useRedirectUrlStore.getState().redirectUrl;
/**
 * Inside `act`, the effects that follow from the new target have run by the time this returns, so
 * a test can check the result on its next line.
 */
const setTarget = (target: RedirectTarget) =>
  act(() => useRedirectUrlStore.getState().setRedirectUrl(target));
/**
 * The cast lets a test give just the fields that the hooks read.
 */
const setProfile = (profile: Partial<UserProfile>) =>
  act(() => useUserProfileStore.getState().setUserProfile(profile as UserProfile));

afterEach(() => {
  useCurrentUserStore.getState().clearCurrentUser();
  useRedirectUrlStore.getState().clearRedirectUrl();
  useUserProfileStore.getState().setUserProfile(null);
  useDeferredDeeplinkStore.getState().resetDeferredDeeplink();
});

describe("useGateAction", () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <TestNavigation routes={ROUTES}>{children}</TestNavigation>
  );
  const open = (defaultRedirectUrl?: RedirectTarget) =>
    renderHook(() => useGateAction({ defaultRedirectUrl }), { wrapper }).result;

  // The rows give the order of precedence: the action's own target, then the hook's default, then
  // the current screen. `noRedirect` merely turns off the last of these, which is why the third
  // row still expects `mission`.
  test.each([
    ["the action's target", { redirectUrl: chat }, mission, chat],
    ["or the default target", {}, mission, mission],
    ["or the default target despite noRedirect", { noRedirect: true }, mission, mission],
    ["or the current screen", {}, undefined, { screen: "StoryInfoScreen" }],
    ["or no target with noRedirect", { noRedirect: true }, undefined, null],
  ])("opens the login screen for guests and stores %s", (_name, options, own, expected) => {
    const action = jest.fn();
    const onAttempt = jest.fn();
    const { current } = open(own);
    const press = current.gateAction(action, { ...options, onAttempt });
    act(() => void press("like"));
    // A second press must not put another login screen on top, so the list below holds
    // `LoginScreen` once.
    act(() => void press("like"));
    expect(action).not.toHaveBeenCalled();
    expect(onAttempt).toHaveBeenCalledWith("like");
    expect(getOpenScreens()).toEqual(["StoryInfoScreen", "LoginScreen"]);
    expect(screen.getByRole("status").textContent).toBe("로그인 후 사용 가능한 기능이에요");
    // `null` is compared as it is. Other targets are matched in part, since the stored one may
    // carry more fields than the row names.
    expect(getTarget()).toEqual(expected && expect.objectContaining(expected));
  });

  test("runs the action for signed-in users", () => {
    const result = open();
    signIn();
    // `result.current` is read after signing in, to get the callback of the latest render. The
    // gate also hands back what the action returns, here 1 + 1 = 2.
    expect(result.current.gateAction((count: number) => count + 1)(1)).toBe(2);
    expect(getOpenScreens()).toEqual(["StoryInfoScreen"]);
  });
});

describe("after signing in", () => {
  let client: QueryClient;
  // A new client for each test keeps one test's onboarding answer out of the next.
  beforeEach(() => {
    client = createClient();
  });
  // Query observers are notified a little later than the data is set, so `act` is asynchronous and
  // has to be awaited.
  const setOnboarding = (hasOnboarding: boolean) =>
    act(async () => {
      client.setQueryData(etcQueryKeys.getHasOnboarding.queryKey, { hasOnboarding });
    });

  // Both hooks are mounted together, because they share the stores and a chosen target decides
  // what becomes of a deferred link.
  function Redirects() {
    useRedirectAfterLogin();
    useDeferredDeeplink();
    return null;
  }
  const start = () => {
    signIn();
    render(
      <QueryClientProvider client={client}>
        <TestNavigation routes={["BottomTabNavigator", ...ROUTES]} />
        <Redirects />
      </QueryClientProvider>,
    );
  };

  test("a chat opens after onboarding, a story is cleared", async () => {
    start();
    await setOnboarding(false);
    // With onboarding unfinished the chat stays stored. The change to `true` reruns the effect,
    // which opens the chat and then clears it.
    setTarget(chat);
    expect(getTarget()).toBe(chat);
    await setOnboarding(true);
    await waitFor(() => expect(getOpenScreens()).toEqual(["BottomTabNavigator", "CharacterChatScreen"]));
    expect(getTarget()).toBeNull();

    await setOnboarding(false);
    setTarget(story);
    expect(getTarget()).toBeNull();
  });

  test("the welcome mission only opens for new users, once the profile has loaded", () => {
    start();
    setTarget(mission);
    // No profile is set yet, so it is unknown whether the user is new and the mission neither
    // opens nor goes away.
    expect(getTarget()).toBe(mission);
    setProfile({ isNewbie: false });
    expect(getTarget()).toBeNull();
    expect(getOpenScreens()).toEqual(["BottomTabNavigator"]);

    setProfile({ isNewbie: true });
    setTarget(mission);
    expect(getOpenScreens()).toEqual(["BottomTabNavigator", "WelcomeMissionScreen"]);
  });

  test("a target with prefillText stays for its screen, but opens only once", async () => {
    start();
    setTarget({ ...chat, prefillText: "안녕" });
    expect(getTarget()?.prefillText).toBe("안녕");
    // Switching onboarding off and on reruns the effect with the same target object. The hook
    // remembers the target it opened last, so the chat isn't opened again.
    await setOnboarding(false);
    await setOnboarding(true);
    expect(getOpenScreens()).toEqual(["BottomTabNavigator", "CharacterChatScreen"]);
  });

  test("a deferred link opens, unless the guest chose another screen", () => {
    const openAppLink = jest.fn().mockReturnValue(true);
    setAppLinkOpener(openAppLink);
    start();
    act(() => setDeferredDeeplink("zorlicharacter://feed/7"));
    // The link waits, as a missing profile counts as unfinished onboarding.
    expect(openAppLink).not.toHaveBeenCalled();
    setProfile({ hasOnboarding: true });
    expect(openAppLink.mock.calls).toEqual([["zorlicharacter://feed/7"]]);
    expect(useDeferredDeeplinkStore.getState().deferredDeeplink).toBeNull();

    // Both are set in one `act`, so the effect for the link already finds the story as the guest's
    // choice. Link 8 is taken out of the store without being opened, and the count stays at 1.
    act(() => {
      useRedirectUrlStore.getState().setRedirectUrl(story);
      setDeferredDeeplink("zorlicharacter://feed/8");
    });
    expect(openAppLink).toHaveBeenCalledTimes(1);
    expect(useDeferredDeeplinkStore.getState().deferredDeeplink).toBeNull();
  });
});

// There is no `TestNavigation` here, so navigation never becomes ready. The target is still there
// after 4950 ms and gone after 50 more, at 5000.
test("a target is cleared if navigation isn't ready within five seconds", () => {
  // The fake clock has to be in place before `setTarget` starts the wait, or advancing it would
  // have no effect.
  jest.useFakeTimers();
  const client = createClient();
  signIn();
  renderHook(useRedirectAfterLogin, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  setTarget(story);
  act(() => jest.advanceTimersByTime(4950));
  expect(getTarget()).toBe(story);
  act(() => jest.advanceTimersByTime(50));
  expect(getTarget()).toBeNull();
  jest.useRealTimers();
});
