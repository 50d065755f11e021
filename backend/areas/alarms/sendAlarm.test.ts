/** @jest-environment node */
import { randomUUID } from "node:crypto";
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { Alarm } from "@/features/alarms/records";

let backend: TestBackend;
/**
 * Access tokens by short user name, filled before the tests and read by `call`.
 */
const tokens: Record<string, string> = {};

/**
 * Fails loudly on an error status. Otherwise a broken step in an action could pass for an alarm
 * that was rightly not sent.
 */
async function call(who: string, method: string, path: string, body?: object) {
  const response = await backend.request(method, path, { body, token: tokens[who] });
  const { data, message } = await response.json();
  if (!response.ok) throw new Error(`${method} ${path}: ${message}`);
  return data;
}

beforeAll(async () => {
  backend = await startBackend({ scenario: "creator" });
  for (const who of ["jiu", "haneul", "nari"])
    tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

/**
 * Saves a draft under a new random id and then publishes it, so two calls with the same text make
 * two works and can add two alarms. Fields in `text` override the basics.
 */
async function publish(who: string, text: object) {
  const path = `/tavio/builder/works/${randomUUID()}`;
  const basics = { teaser: "등대에 남은 사람", opening: "불이 들어왔다.", visibility: "public" };
  const cast = [{ name: "해수", tone: "polite", manner: "", lines: ["기름은 아껴 써요."] }];
  const sent = { type: "story", text: { ...basics, cast, ...text } };
  await call(who, "PUT", path, sent);
  return call(who, "POST", `${path}/publish`, { type: "story" });
}
const comment = (who: string, path: string, content: string, more = {}) =>
  call(who, "POST", `/tavio/${path}/comments`, { content, ...more });

/** Actions of other users by their notification setting. The first user only follows 밤하늘서점. */
const ACTIONS: Record<string, () => Promise<unknown>> = {
  newContent: () => publish("haneul", { name: "밤의 등대" }),
  tasteRecommendation: () => publish("nari", { name: "낮의 등대", tags: ["편지"] }),
  newFeed: () => call("haneul", "POST", "/tavio/feeds", { content: "오늘은 쉬어요" }),
  // The feed belongs to the first user, so the comment on it is an action towards them. Each run
  // writes a new feed.
  async feedNewComment() {
    const { feedId } = await call("jiu", "POST", "/tavio/feeds", { content: "처음 써요" });
    await comment("haneul", `feeds/${feedId}`, "환영해요");
  },
  // Unfollowing first makes each run a real new follow. The missing second alarm is then due to
  // `onceFor`, not to a request that changed nothing.
  async newFollow() {
    await call("haneul", "DELETE", "/tavio/profiles/profile-jiu/follow");
    await call("haneul", "POST", "/tavio/profiles/profile-jiu/follow");
  },
  async receiveLike() {
    // The like is removed first for the same reason as the follow above.
    const path = "/tavio/stories/snow-train/story-user-actions";
    await call("haneul", "DELETE", `${path}/like`);
    await call("haneul", "POST", path, { action: "like" });
  },
  newComment: () => comment("haneul", "stories/snow-train", "첫눈 같아요"),
  async newReply() {
    // The parent comment is the first user's own and adds no alarm, since users aren't notified
    // about themselves. Only the reply counts.
    const { _id: parentId } = await comment("jiu", "stories/winter-duke", "순무는요?");
    await comment("haneul", "stories/winter-duke", "무사합니다", { parentId });
  },
  async giftPebbit() {
    // Each run buys 300 before it gives 100, so the gift never depends on what an earlier run left
    // over.
    await call("nari", "POST", "/cash/cash/purchases", { productId: "pebbit_300" });
    await call("nari", "POST", "/tavio/profiles/support", {
      receiverUserId: "user-jiu",
      supportQuantity: 100,
    });
  },
};

test.each(Object.keys(ACTIONS))("%s adds an alarm unless its setting is off", async (name) => {
  const act = ACTIONS[name];
  // The limit is well above the number of alarms, so the whole list fits on one page and its
  // length can be compared.
  const list = async (): Promise<Alarm[]> =>
    (await call("jiu", "GET", "/tavio/alarm?page=1&limit=200")).alarms;
  const choose = (isOn: boolean) =>
    call("jiu", "PATCH", "/tavio/alarm/settings", { detail: { socialSettings: { [name]: isOn } } });

  const before = await list();
  // The action runs with the setting off first. `sendAlarm` returns before it stores anything
  // then, so `onceFor` doesn't block the next run.
  await choose(false);
  await act?.();
  expect(await list()).toHaveLength(before.length);
  await choose(true);
  await act?.();
  await act?.();
  // Repeated likes and follows add no second alarm.
  const isOnce = name === "newFollow" || name === "receiveLike";
  // Starting from 50 alarms, two comments lead to 52, but two likes only to 51.
  expect(await list()).toHaveLength(before.length + (isOnce ? 1 : 2));
});

test("subscribers are notified about new stories of a series, but not of blocked authors", async () => {
  // Kept to prove below that the top alarm is a new one.
  const [newest] = (await call("jiu", "GET", "/tavio/alarm?page=1&limit=1")).alarms;
  const { storyIds } = await call("haneul", "GET", "/tavio/story-series/late-letters");
  const { workId } = await publish("haneul", { name: "늦은 등대" });
  // The existing stories are sent along with the new one, which is added at the end.
  const change = { storyIds: [...storyIds, workId], isAgreedOriginal: true };
  await call("haneul", "PATCH", "/tavio/story-series/late-letters", change);
  // Publishing can add an alarm of its own, so the one about the series is expected on top of it.
  const { alarms } = await call("jiu", "GET", "/tavio/alarm?page=1&limit=2");
  expect(alarms[0].push).toEqual({ title: expect.stringContaining("시리즈"), body: "늦은 등대" });
  expect(alarms[0]._id).not.toBe(newest._id);

  // Blocking also has to end the follow, which the next request checks.
  await call("jiu", "POST", "/tavio/profiles/block", { blockedProfileId: "profile-haneul" });
  expect(await call("jiu", "GET", "/tavio/profiles/profile-haneul/following-status")).toMatchObject({
    isFollowing: false,
  });
  // The tag is the one used for recommendations above, so neither following nor taste may bring
  // this work to the user. The newest alarm must stay the same.
  await publish("haneul", { name: "못 들은 등대", tags: ["편지"] });
  expect((await call("jiu", "GET", "/tavio/alarm?page=1&limit=1")).alarms[0]._id).toBe(alarms[0]._id);
});
