/*
 * Checks the press handlers by the events they log and the screens they open. Each test renders
 * the hook inside a navigator with four routes, calls a handler within act, then reads the
 * recorded events and the current route. A spy that does nothing stands in for Analytics.logEvent,
 * and since the tests share it, its calls are cleared before each one.
 */
import { getOpenScreens, TestNavigation } from "@testing/TestNavigation";
import { act, renderHook, screen } from "@testing-library/react";
import type { Story } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";
import { navigationRef } from "@/services/navigation/navigationRef";
import { usePressCharacterInfo } from "./storyCards";

/**
 * The cast lets the story hold just a few fields, so a handler that starts reading another one
 * sees undefined here instead of a type error.
 */
const story = {
  _id: "winter-duke",
  name: "북부 대공의 계약 신부",
  categories: [{ name: "로맨스" }, { name: "판타지" }],
  creator: { zorliUid: "jiu", nickname: "지우", isWithdrawn: false },
} as unknown as Story;

const logged = jest.spyOn(Analytics, "logEvent").mockImplementation(() => {});
/**
 * Flattens each recorded call into one object. The properties are spread last, so a property
 * called name would hide the event's name.
 */
const events = () =>
  logged.mock.calls.map(([name, properties]): Record<string, unknown> => ({ name, ...properties }));

const wrapper = ({ children }: { children: React.ReactNode }) => (
  <TestNavigation
    routes={["BottomTabNavigator", "StoryInfoScreen", "UserProfileScreen", "GuestEpisodeChatRoomScreen"]}
  >
    {children}
  </TestNavigation>
);
/**
 * Reads the handlers once, right after the first render; they aren't replaced by those of later
 * renders.
 */
const press = (options?: Parameters<typeof usePressCharacterInfo>[0]) =>
  renderHook(() => usePressCharacterInfo(options), { wrapper }).result.current;

beforeEach(() => logged.mockClear());

test("pressing a card without an impression logs one first and passes it to the page", () => {
  const { onPressCard } = press({ setType: "best_rank", analyticsExtraProperties: { title: "순위" } });
  act(() => onPressCard(story, { index: 2, setType: "curation", setName: "오늘의 추천" }));
  const [seen, pressed] = events();
  expect(events().map(({ name }) => name)).toEqual(["imp_character_card", "click_character_card"]);
  // The hook's best_rank wins over the card's curation in the events, while the route below still
  // receives curation. Index 2 is logged as rank 3.
  expect(pressed).toMatchObject({
    character_category: "로맨스,판타지",
    character_type: "general",
    imp_id: seen?.imp_id,
    rank: 3,
    set_rank: 1,
    set_type: "best_rank",
    title: "순위",
  });
  // toMatchObject ignores extra keys, so the absence of this one needs its own check.
  expect(pressed).not.toHaveProperty("reco_id");
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: "StoryInfoScreen",
    params: { characterId: "winter-duke", funnelId: seen?.imp_id, setType: "curation" },
  });
});

test("pressing a card reuses its impression", () => {
  const { onPressCard } = press();
  act(() => onPressCard(story, { index: 0, setType: "curation", setName: "추천", impId: "seen" }));
  expect(events()).toMatchObject([{ name: "click_character_card", imp_id: "seen" }]);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ funnelId: "seen" });
});

test("a dialog replaces the profile of a deleted creator", () => {
  const { onPressCreator } = press();
  act(() => onPressCreator({ ...story, creator: { ...story.creator, isWithdrawn: true } }));
  expect(screen.getByRole("dialog").textContent).toContain("탈퇴한 작가입니다");
  expect(getOpenScreens()).toEqual(["BottomTabNavigator"]);
  // The same handler opens the profile for an active creator, which shows that isWithdrawn alone
  // made the difference.
  act(() => onPressCreator(story));
  expect(getOpenScreens()).toEqual(["BottomTabNavigator", "UserProfileScreen"]);
});

test("a recent chat opens with its impression or a new one", () => {
  const { onPressChatRoom, onRecentChatImpression } = press();
  // Both chats share one story, so only the chat's id can tell their impressions apart.
  const [seen, unseen] = ["seen", "unseen"].map((_id) => ({ _id, story }));
  if (!seen || !unseen) throw new Error();
  act(() => onRecentChatImpression({ impId: "first", index: 0, item: seen }));
  act(() => onPressChatRoom(seen));
  act(() => onPressChatRoom(unseen));
  const ids = events().map(({ name, chat_id, imp_id }) => [name, chat_id, imp_id]);
  // The id for the unseen chat is generated during the press, so it is read from the third event
  // and must return in the fourth.
  const fresh = ids[2]?.[2];
  expect(ids).toEqual([
    ["imp_recent_chat_unit", "seen", "first"],
    ["click_recent_chat_unit", "seen", "first"],
    ["imp_recent_chat_unit", "unseen", fresh],
    ["click_recent_chat_unit", "unseen", fresh],
  ]);
  expect(fresh).not.toBe("first");
  // Guests open the preview.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: "GuestEpisodeChatRoomScreen",
    params: { characterId: "winter-duke", funnelId: fresh },
  });
});
