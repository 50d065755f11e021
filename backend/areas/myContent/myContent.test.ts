/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { MyContentItem } from "@/features/myContent/records";

/**
 * One backend serves all tests here, so changes stay in place for the tests that follow. The order
 * matters: winter-duke-spring is refused as fan fiction while still unpublished, and a later test
 * makes it public.
 */
let backend: TestBackend;
const tokens: Record<string, string> = {};

/**
 * Sends the request with the token stored for `who` and puts the JSON body's fields next to the
 * status, so tests can read `status` and `data` from one object. The response must hold JSON, also
 * after a DELETE, or parsing it throws.
 */
async function call(
  method: string,
  path: string,
  { body, who = "jiu" }: { body?: object; who?: string } = {},
) {
  const response = await backend.request(method, path, { body, token: tokens[who] });
  return { status: response.status, ...(await response.json()) };
}
/**
 * Asks for up to 100 works, so that a filtered list can be compared with the whole list without a
 * small page cutting either of them.
 */
const listOwn = async (query = "", who = "jiu"): Promise<MyContentItem[]> =>
  (await call("GET", `/tavio/content/me?limit=100&${query}`, { who })).data.contents;

beforeAll(async () => {
  backend = await startBackend({ scenario: "creator" });
  // Tokens are kept under the short name, while the sign-in needs the `user-` prefix. `call` looks
  // them up by the same short name.
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

test("authors can list their own works with filters and pages", async () => {
  const all = await listOwn();
  expect(all.every(({ creator }) => creator?.zorliUid === "jiu")).toBe(true);
  expect(all.find(({ sourceId }) => sourceId === "ghost-greenhouse")).toMatchObject({
    moderationInfo: { moderationStatus: "grace_period" },
  });
  for (const [query, fits] of [
    ["type=character", ({ type }: MyContentItem) => type === "character"],
    ["visibility=private", ({ visibility }: MyContentItem) => visibility === "private"],
  ] as const) {
    const some = await listOwn(query);
    // The server must return the same works in the same order as filtering the full list locally.
    expect(some.map(({ _id }) => _id)).toEqual(all.filter(fits).map(({ _id }) => _id));
    // Two empty lists would also be equal, so this makes sure that the filter was tried on real
    // matches.
    expect(some.length).toBeGreaterThan(0);
  }
  const { data } = await call("GET", "/tavio/content/me?limit=5");
  // The total covers all works although the page holds five, so the count has to be taken before
  // paging.
  expect(data).toMatchObject({ totalCount: all.length, nextCursor: "5" });
});

test("hidden and deleted works can't be found, but existing chats stay", async () => {
  // Searches as a reader who isn't the author, since authors may see more of their own works. The
  // Korean title has to be encoded to fit into a query string.
  const isFound = async () =>
    (await call("GET", `/tavio/content/search?query=${encodeURIComponent("눈의 종착역")}`, { who: "haneul" }))
      .data.contents.length > 0;
  const countRooms = async () =>
    (await call("GET", "/gen/v3/chats?limit=40", { who: "haneul" })).data.chats.length;
  expect(await isFound()).toBe(true);
  await call("POST", "/gen/v3/chats", { body: { storyId: "snow-train" }, who: "haneul" });
  // Counted after the new chat was opened, so that the comparison at the end would notice the loss
  // of this chat too.
  const rooms = await countRooms();

  const path = "/tavio/stories/snow-train/v2";
  // A stranger gets 403 and an unknown visibility gets 400. The search that follows shows that
  // neither refused request changed the work.
  expect((await call("PATCH", path, { body: { visibility: "private" }, who: "haneul" })).status).toBe(403);
  expect((await call("PATCH", path, { body: { visibility: "secret" } })).status).toBe(400);
  expect(await isFound()).toBe(true);
  await call("PATCH", path, { body: { visibility: "private" } });
  expect(await isFound()).toBe(false);
  await call("PATCH", path, { body: { visibility: "public" } });
  expect(await isFound()).toBe(true);

  // The entry id has to be read before the deletion, because deleted works drop out of this list.
  // It is the list's own `_id`, which differs from the work's id in `sourceId`.
  const entry = (await listOwn()).find(({ sourceId }) => sourceId === "snow-train")?._id;
  expect((await call("DELETE", `/tavio/content/${entry}`, { who: "haneul" })).status).toBe(403);
  expect((await call("DELETE", `/tavio/content/${entry}`)).status).toBe(200);
  expect(await isFound()).toBe(false);
  expect((await listOwn()).some(({ _id }) => _id === entry)).toBe(false);
  // The work was deleted.
  expect((await call("PATCH", path, { body: { visibility: "public" } })).status).toBe(404);
  // A deleted story must not be offered for a series, nor be accepted when its id is sent
  // directly. Searching the serialised answer finds the id in whichever field it might appear.
  const choice = await call("POST", "/tavio/story-series/me/selectable-stories", { body: { limit: 100 } });
  expect(JSON.stringify(choice.data)).not.toContain("snow-train");
  const series = { name: "겨울", initialStoryIds: ["snow-train"] };
  expect((await call("POST", "/tavio/story-series", { body: series })).status).toBe(400);
  expect(await countRooms()).toBe(rooms);
});

test("only the author sees a work's review status", async () => {
  const getOriginal = async (who: string) =>
    (await call("GET", "/tavio/stories/witch-apartment", { who })).data.original;
  expect(await getOriginal("jiu")).toMatchObject({ submissionStatus: "reviewing" });
  // `toEqual` allows no further fields, so a submission status shown to another reader would fail
  // here.
  expect(await getOriginal("haneul")).toEqual({ isOriginal: false });

  const application = "/tavio/originals/submissions/submission-witch-apartment";
  // Another user's application is answered with 404 rather than 403, which doesn't reveal that it
  // exists.
  expect((await call("DELETE", application, { who: "haneul" })).status).toBe(404);
  // Withdrawing twice succeeds both times, so a client may repeat the request.
  for (const _time of [1, 2]) expect((await call("DELETE", application)).status).toBe(200);
  expect(await getOriginal("jiu")).toMatchObject({ canSubmit: true });
});

test("fan fiction and deleted works can't apply to the originals programme", async () => {
  const apply = (id: string) =>
    call("POST", "/tavio/originals/submissions", {
      body: { contentId: `story-${id}`, email: "a@reader.example", phoneNumber: "01012345678" },
    });
  expect((await apply("winter-duke-spring")).status).toBe(409);
  // An entry id is the type, a hyphen and the work's id. The submissions route takes the same form
  // as `contentId`.
  await call("DELETE", "/tavio/content/story-mars-farm");
  expect((await apply("mars-farm")).status).toBe(409);
});

test("publishing fan fiction of a series needs the author's consent", async () => {
  const path = "/tavio/stories/winter-duke-spring/v2";
  // The same change of visibility fails without the consent and succeeds with it, so the refusal
  // comes from the missing consent and not from the work or its author.
  expect((await call("PATCH", path, { body: { visibility: "public" } })).status).toBe(403);
  const fanfic = { consented: true, isFanfic: true, sourceSeriesId: "late-letters" };
  expect((await call("PATCH", path, { body: { visibility: "public", fanfic } })).status).toBe(200);
  const story = (await listOwn()).find(({ sourceId }) => sourceId === "winter-duke-spring");
  expect(story).toMatchObject({ visibility: "public", fanfic: { consentedAt: expect.any(String) } });
});

test("authors can't change works that were converted to adult content", async () => {
  const path = "/tavio/builder/works/velvet-contract";
  const { text } = (await call("GET", `${path}?type=story`)).data;
  // The draft tries to remove the adult flag. Publishing it must fail, and the story that readers
  // get must still be marked as adult.
  await call("PUT", path, {
    body: { type: "story", text: { ...text, isAdult: false } },
  });
  expect((await call("POST", `${path}/publish`, { body: { type: "story" } })).status).toBe(400);
  expect((await call("GET", "/tavio/stories/velvet-contract")).data.isAdult).toBe(true);
});

test("only the author can list and delete drafts", async () => {
  // An undefined `who` falls back to "jiu", because the default in `call` also applies to a
  // property that is present but undefined.
  const listDrafts = async (who?: string) => {
    const { tempStories } = (await call("GET", "/tavio/temp-stories", { who })).data;
    const { characterDrafts } = (await call("GET", "/tavio/characters/drafts", { who })).data;
    return [...tempStories, ...characterDrafts];
  };
  // Story drafts come before character drafts in the joined list, and this destructuring relies on
  // that order. The second story draft has no name yet.
  const [named, nameless, character] = await listDrafts();
  expect([named.name, nameless.name, character.name]).toEqual([
    "첫눈이 오면 전화하기로 했는데",
    undefined,
    "뱃사공 오월",
  ]);
  expect(await listDrafts("haneul")).toEqual([]);
  const path = `/tavio/temp-stories/${nameless._id}`;
  expect((await call("DELETE", path, { who: "haneul" })).status).toBe(404);
  // The second request is a repetition.
  for (const _time of [1, 2]) expect((await call("DELETE", path)).status).toBe(200);
  // A character's draft is addressed by `characterId`, a story's by `_id`. Only the named story
  // draft may be left afterwards.
  await call("DELETE", `/tavio/characters/${character.characterId}/drafts`);
  expect((await listDrafts()).map(({ _id }) => _id)).toEqual([named._id]);
});
