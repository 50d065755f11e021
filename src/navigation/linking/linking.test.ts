/*
 * Checks links in both directions against the app's own config: addresses to screens, and screen
 * states to browser URLs. `open` runs an address through `getLinkPath` and `getStateFromPath`
 * without mounting a container, so the tests see the resulting state and the stores it writes to.
 * The linking object is shared and reads `userId` when a link is parsed, which lets a test become
 * a guest by setting it to null.
 */
import { findFocusedRoute } from "@react-navigation/native";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { useCrmRewardStore, usePushRewardStore } from "@/features/rewards/rewards";
import { useRedirectUrlStore } from "@/services/session/guestStores";
import { config, getLinkPath, linkPrefixes } from "./config";
import { getLinkingConfig } from "./linking";

let userId: string | null;
const linking = getLinkingConfig(() => userId);

function open(address: string) {
  // An address with a foreign prefix becomes `none`, which matches no path. `??` leaves an empty
  // path alone, so the bare scheme still opens the home.
  const state = linking.getStateFromPath(getLinkPath(address) ?? "none");
  const leaf = state && findFocusedRoute(state);
  return { names: state?.routes.map(({ name }) => name), leaf: leaf && [leaf.name, leaf.params], state };
}

beforeEach(() => {
  userId = "user-jiu";
  useRedirectUrlStore.getState().clearRedirectUrl();
});

test("there are 49 paths and 12 prefixes", () => {
  // The tab navigator has no path itself, so its 5 tabs are counted in its place: 44 + 5 = 49.
  const { BottomTabNavigator: tabs, ...others } = config.screens;
  const tabPaths = typeof tabs === "object" ? Object.keys(tabs.screens ?? {}) : [];
  expect(Object.keys(others).length + tabPaths.length).toBe(49);
  // 2 hosts with 2 protocols each and 2 schemes make 6; the other 6 take 3 tracking hosts.
  expect(linkPrefixes).toHaveLength(12);
});

/**
 * The leaf of the default home path. It has no `initialTabKey`, since that was moved to the home's
 * store.
 */
const home = ["HomeScreen", { name: "추천" }];
// `funnelId` becomes the text `undefined` whatever the link says, `ranking` has a path but leads
// home, and an unknown path or host gives no state at all.
test.each([
  ["zorlicharacter://detail/abc", ["StoryInfoScreen", { characterId: "abc" }]],
  ["widget://info/abc?funnelId=f1", ["StoryInfoScreen", { characterId: "abc", funnelId: "undefined" }]],
  [
    "http://localhost/info/abc/review#top",
    ["StoryInfoScreen", { characterId: "abc", initialTabKey: "review" }],
  ],
  ["zorlicharacter://episode-chat/abc/null", ["EpisodeChatScreen", { characterId: "abc" }]],
  ["zorlicharacter://arpg/null/cards", ["ARPGCharacterCardListScreen", undefined]],
  ["zorlicharacter://referral?ref_code=XYZ", ["ReferralScreen", { refCode: "XYZ" }]],
  ["zorlicharacter://liked?initialTabKey=character", ["LikedContentsScreen", { initialTabKey: "character" }]],
  ["zorlicharacter://search/100%", ["SearchScreen", { query: "100%" }]],
  ["zorlicharacter://user/jiu/edit", ["UserProfileEditScreen", { zorliUid: "jiu" }]],
  ["zorlicharacter://party-chat-lobby", ["PartyChatLobbyScreen", undefined]],
  ["zorlicharacter://", home],
  ["zorlicharacter://ranking", home],
  // Callbacks are removed.
  [
    "zorlicharacter://pass-verification?onVerificationComplete=x&type=a&type=b",
    ["PassVerificationScreen", { type: "a" }],
  ],
  ["zorlicharacter://nowhere", undefined],
  ["https://evil.example/info/abc", undefined],
])("%s", (address, leaf) => {
  expect(open(address).leaf).toEqual(leaf);
});

test("stack screens open above the tabs", () => {
  expect(open("zorlicharacter://feed/7").names).toEqual(["BottomTabNavigator", "FeedDetailScreen"]);
  // The lobby is a tab, nested in the navigator's own state, so it adds no second route.
  expect(open("zorlicharacter://party-chat-lobby").names).toEqual(["BottomTabNavigator"]);
});

test("home links select the category", () => {
  expect(open("zorlicharacter://home/%EC%B6%94%EC%B2%9C/single-character").leaf).toEqual(home);
  expect(useHomeFilterStore.getState().selectedHomeTab).toBe("character");
  // A category other than `single-character` counts as story.
  open("zorlicharacter://home/%EC%B6%94%EC%B2%9C/episode");
  expect(useHomeFilterStore.getState().selectedHomeTab).toBe("story");
});

test("rewards from links are stored if their ids are valid", () => {
  expect(open("zorlicharacter://crm-reward/42").leaf).toEqual(home);
  // The reward's id is stripped before the path is parsed, so it doesn't show up in the params.
  expect(open("zorlicharacter://feed/7?reward_noti_id=9").leaf).toEqual([
    "FeedDetailScreen",
    { feedId: "7" },
  ]);
  expect(usePushRewardStore.getState().pushNotificationId).toBe("42");
  expect(useCrmRewardStore.getState().crmNotificationId).toBe("9");
  // Dots and percent signs aren't allowed in an id, so this one isn't stored and the `42` from
  // above remains.
  open("zorlicharacter://crm-reward/..%2F..%2Fcash");
  expect(usePushRewardStore.getState().pushNotificationId).toBe("42");
});

test("guests can open public screens, and see the login screen instead of others", () => {
  userId = null;
  expect(open("zorlicharacter://info/abc").names).toEqual(["BottomTabNavigator", "StoryInfoScreen"]);
  expect(open("zorlicharacter://single-character-chat-setting/abc").names).toContain(
    "CharacterChatSettingScreen",
  );
  expect(open("zorlicharacter://").leaf).toEqual(home);
  // The public links above must not leave a redirect behind.
  expect(useRedirectUrlStore.getState().redirectUrl).toBeNull();

  // The whole state is replaced, tabs included, and the target moves to the redirect store.
  expect(open("zorlicharacter://episode-chat/abc").state).toEqual({
    index: 0,
    routes: [{ name: "LoginScreen" }],
  });
  expect(useRedirectUrlStore.getState().redirectUrl).toEqual({
    screen: "EpisodeChatScreen",
    params: { characterId: "abc" },
  });
});

// The flag lives in the module, not in the config object, so a second config gets null as well. A
// test that called `getInitialURL` before this one would make the first expectation fail.
test("the initial URL is only returned once, even after the container remounts", async () => {
  expect(await linking.getInitialURL()).toBe("http://localhost/");
  expect(await linking.getInitialURL()).toBeNull();
  expect(await getLinkingConfig(() => userId).getInitialURL()).toBeNull();
});

const tabs = { name: "BottomTabNavigator", state: { routes: [{ name: "MyProfileScreen" }] } };
// Screens without a link, such as the web view, take the URL of the next one below. A lone login
// screen gives `/`, as no redirect is stored.
test.each([
  [[tabs], "/me"],
  [
    [tabs, { name: "StoryInfoScreen", params: { characterId: "abc", setName: "추천", funnelId: "f" } }],
    "/info/abc",
  ],
  [
    [
      tabs,
      { name: "FeedDetailScreen", params: { feedId: "7" } },
      { name: "WebviewScreen", params: { url: "https://a.example" } },
    ],
    "/feed/7",
  ],
  [[tabs, { name: "AdultRankingDetailScreen", params: { filterList: [{}] } }], "/me"],
  [
    [
      tabs,
      { name: "EpisodeChatScreen", params: { characterId: "abc", chatId: "r1" } },
      { name: "ImageViewerScreen", params: { imageUrl: "https://a.example/1.png" } },
    ],
    "/episode-chat/abc/r1",
  ],
  [
    [
      tabs,
      { name: "PartyChatScreen", params: { userPartyChatId: "m1", funnelId: "f" } },
      { name: "PartyChatSettingScreen", params: { partyChatId: "p1", userPartyChatId: "m1" } },
    ],
    "/party-chat-room/m1",
  ],
  [[{ name: "LoginScreen" }], "/"],
])("the URL of %j is %s", (routes, address) => {
  expect(linking.getPathFromState({ index: routes.length - 1, routes } as never)).toBe(address);
});

test("the login screen keeps the URL of the redirect target", () => {
  userId = null;
  // Opening the link as a guest also stores the target, which `getPathFromState` then reads; the
  // state alone holds just the login screen.
  const { state } = open("zorlicharacter://episode-chat/abc");
  expect(linking.getPathFromState(state as never)).toBe("/episode-chat/abc");
});
