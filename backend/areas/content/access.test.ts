/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

/** An adult story, the only one in its series. */
const STORY = "blood-moon-count";
const SERIES = "red-night";

/**
 * Both tests share this backend, and the first one leaves a changed setting and a blocked author
 * behind. A new test has to allow for that.
 */
let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

async function enter(userId?: string) {
  const { accessToken } = userId ? await backend.signIn(userId) : {};
  return async (method: string, path: string, body?: object) => {
    const response = await backend.request(method, path, { body, token: accessToken });
    return { status: response.status, data: (await response.json())?.data };
  };
}
type Call = Awaited<ReturnType<typeof enter>>;

/**
 * Some lists give the story's id as sourceId next to an id of their own. Where there is no
 * sourceId, _id is compared instead.
 */
const contains = (works: { _id: string; sourceId?: string }[]) =>
  works.some(({ _id, sourceId = _id }) => sourceId === STORY);

/** All ways that lead to a story. */
const WAYS: Record<string, (call: Call) => Promise<boolean>> = {
  // The large limit matters: on a short page, a missing story could simply be on the next one.
  home: async (call) =>
    contains((await call("GET", "/tavio/home/stories?limit=200&target=all&order=newest")).data.stories),
  search: async (call) =>
    contains(
      (await call("GET", `/tavio/content/search?limit=200&query=${encodeURIComponent("붉은 달")}`)).data
        .contents,
    ),
  // A refused series comes without data, which counts as not finding the story.
  series: async (call) =>
    contains((await call("GET", `/tavio/story-series/${SERIES}/stories`)).data?.stories ?? []),
  // The status isn't used here. The page has to come with data even for viewers who are kept out,
  // and an empty list of starting sets is what shows that.
  page: async (call) => (await call("GET", `/tavio/stories/${STORY}`)).data.startingSets.length > 0,
  comments: async (call) => (await call("GET", `/tavio/stories/${STORY}/comments`)).status === 200,
  // Unlike the other ways this one sends a POST, so a successful look also starts a chat.
  room: async (call) => (await call("POST", "/gen/v3/chats", { storyId: STORY })).status === 200,
};
/**
 * Names are found in the order of WAYS and compared in that order, so a new way must be added at
 * the matching place here.
 */
const LISTS = ["home", "search", "series"];
const OPEN = ["page", "comments", "room"];

test("adult stories are only accessible to verified adults", async () => {
  const [guest, unproved, expired, user] = await Promise.all(
    [undefined, "user-nari", "user-haneul", "user-jiu"].map(enter),
  );
  // Tries the ways one after another and returns the names of those that reached the story. An
  // empty array means that it was found nowhere.
  const look = async (call?: Call) => {
    const found: string[] = [];
    for (const [name, way] of Object.entries(WAYS)) if (call && (await way(call))) found.push(name);
    return found;
  };
  expect([await look(guest), await look(unproved), await look(expired)]).toEqual([[], [], []]);
  // Of age, but without the wish to see such works among the others: a link is a wish, too.
  expect(await look(user)).toEqual(OPEN);
  // Only this setting changes between the two looks, so the three lists that now show the story
  // depend on it.
  await user?.("PATCH", "/tavio/profiles/profile-jiu", { isAllowSensitiveContents: true });
  expect(await look(user)).toEqual([...LISTS, ...OPEN]);

  // The setting above is still on, so this shows that the request's own filter wins over it.
  const safe = await user?.("GET", "/tavio/story-recommendations/user-based?limit=200&isSafetyOnly=true");
  expect(safe?.data.stories.some(({ isAdult }: { isAdult: boolean }) => isAdult)).toBe(false);

  const { zorliUid } = (await user?.("GET", `/tavio/stories/${STORY}`))?.data ?? {};
  // The user is still a verified adult with the setting on, so the empty result below comes from
  // the block alone, and it has to close all six ways.
  await user?.("POST", "/tavio/profiles/block", { blockedProfileId: `profile-${zorliUid}` });
  expect(await look(user)).toEqual([]);
});

test("works of deleted accounts stay without name, follows and gifts", async () => {
  const [leaver, user] = [await enter("user-nari"), await enter("user-jiu")];
  // Taken before the account is deleted, to compare the number of followers afterwards.
  const { data: own } = await user("GET", "/tavio/profiles");
  const { contents } = (await user("GET", "/tavio/content/user-nari?type=story")).data;
  const path = `/tavio/stories/${contents[0].sourceId}`;
  // The new name must appear on the story's page at once. This shows that the page takes it from
  // the profile, and the name after deletion differs from a known one.
  await leaver("PATCH", "/tavio/profiles/profile-nari", { nickname: "나리꽃" });
  expect((await user("GET", path)).data.creator).toMatchObject({
    nickname: "나리꽃",
    isWithdrawn: false,
  });

  await leaver("DELETE", "/auth/v2/user");
  expect((await user("GET", "/tavio/profiles/nari")).status).toBe(404);
  // The story keeps its path and can still be read, and only its author is replaced.
  expect((await user("GET", path)).data.creator).toMatchObject({
    nickname: "탈퇴한 작가",
    isWithdrawn: true,
  });
  // The deleted account followed this user, so exactly one follower has to go.
  expect((await user("GET", "/tavio/profiles")).data.followerCount).toBe(own.followerCount - 1);

  const { paid } = (await user("GET", "/cash/cash/balance")).data;
  const gift = { content: "잘 읽었어요", supportPebbitQuantity: 100 };
  // 100 is the smallest valid gift, so the 403 is about the receiver and not the amount, which
  // would give 400.
  expect((await user("POST", `${path}/comments`, gift)).status).toBe(403);
  // A refused gift must leave the paid balance as it was.
  expect((await user("GET", "/cash/cash/balance")).data.paid).toBe(paid);
});
