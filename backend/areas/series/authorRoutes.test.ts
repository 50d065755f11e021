/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
const tokens: Record<string, string> = {};

/**
 * An empty path addresses the collection itself, as for creating a series. `area` switches to
 * other routes of the service, such as `stories` or `content`.
 */
async function call(method: string, path: string, body?: object, who = "jiu", area = "story-series") {
  const response = await backend.request(method, `/tavio/${area}${path}`, { body, token: tokens[who] });
  return { status: response.status, ...(await response.json()) };
}

beforeAll(async () => {
  backend = await startBackend({ scenario: "creator" });
  for (const who of ["jiu", "haneul", "eunjae"])
    tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

const COVER = "/cdn/stories/mars-farm/portrait.webp";

test("drafts are private; publishing needs a cover and a story", async () => {
  const { data: draft } = await call("POST", "", { name: "붉은 밭", initialStoryIds: [] });
  const path = `/${draft._id}`;
  expect(draft).toMatchObject({ visibility: "private", portraitImage: null });
  // Others get 404 instead of 403, as if the draft didn't exist.
  expect((await call("GET", path, undefined, "haneul")).status).toBe(404);
  expect((await call("PATCH", path, { name: "남의 밭" }, "haneul")).status).toBe(404);

  // The cover is checked before the stories, so a draft that lacks both hears about the cover
  // first.
  expect((await call("POST", `${path}/publish`)).userMessage).toContain("커버");
  await call("PATCH", path, { portraitImageUrl: backend.url + COVER });
  expect((await call("POST", `${path}/publish`)).userMessage).toContain("작품");
  // Other users can't read it.
  await call("PATCH", path, { storyIds: ["mars-farm"] });
  // Publishing doesn't require a story that others can find, but the series stays hidden from them
  // until it has one.
  expect((await call("POST", `${path}/publish`)).status).toBe(200);
  expect((await call("GET", path, undefined, "haneul")).status).toBe(404);
  // One story that haneul can find is enough to make the whole series readable.
  await call("PATCH", path, { storyIds: ["mars-farm", "radio-rain"] });
  const { data: seen } = await call("GET", path, undefined, "haneul");
  // Only the first dot is replaced, before the host is added: `portrait.webp` becomes
  // `portrait_w200.webp`. No smaller file is expected for `w600`, which equals the origin.
  const [origin, w200] = [COVER, COVER.replace(".", "_w200.")].map((path) => backend.url + path);
  expect(seen).toMatchObject({ name: "붉은 밭", portraitImage: { origin, w600: origin, w200 } });

  await call("DELETE", path);
  expect((await call("GET", path)).status).toBe(404);
});

// Each row has a path, a body and the expected status; an empty path creates a series, others are
// edited. `force` in the third row gets past the 409 for stories of another series and reaches the
// 403 for originals.
test.each([
  ["another author's story", "", { initialStoryIds: ["winter-duke"] }, 400],
  ["a story of another series", "", { initialStoryIds: ["dungeon-chef"] }, 409],
  ["a story of an original", "", { initialStoryIds: ["forest-clinic"], force: true }, 403],
  ["an external picture", "", { portraitImageUrl: "https://elsewhere.example/a.webp" }, 400],
  ["a name of spaces", "", { name: "  " }, 400],
  ["removing a story from an original", "/forest-hours", { storyIds: [] }, 403],
  [
    "an original that grows without consent",
    "/forest-hours",
    { storyIds: ["forest-clinic", "mars-farm"] },
    400,
  ],
])("rejects %s", async (_what, path, body, status) => {
  // The valid name comes first, so a row can replace it with its own.
  const answer = await call(path ? "PATCH" : "POST", path, { name: "새 시리즈", ...body });
  expect(answer).toMatchObject({ status, userMessage: expect.any(String) });
});

test("originals can't be deleted; stories move to another series with `force`", async () => {
  expect((await call("POST", "/forest-hours/unpublish")).status).toBe(403);
  expect((await call("DELETE", "/forest-hours")).status).toBe(403);
  // `force` moves `dungeon-chef` here. Saving a series takes its stories out of the others, so it
  // must vanish from its former one.
  await call("PATCH", "/back-row", { storyIds: ["class-3-7", "dungeon-chef"], force: true });
  const { data: left } = await call("GET", "/after-the-quest");
  expect(left.storyIds).not.toContain("dungeon-chef");

  // Takes both stories of `back-row` and so leaves that series without any.
  const shelf = { name: "새 책장", initialStoryIds: ["class-3-7", "dungeon-chef"], force: true };
  await call("POST", "", shelf);
  // It would be empty.
  expect((await call("GET", "/back-row")).data).toMatchObject({ storyIds: [], visibility: "private" });
});

test("a series with an original becomes one when it is published", async () => {
  const storyIds = ["heavenly-demon-tutor", "last-tea-master"];
  const asAuthor = (method: string, path: string, body?: object) => call(method, path, body, "eunjae");
  const portraitImageUrl = `${backend.url}/cdn/stories/last-tea-master/portrait.webp`;
  const { data: draft } = await asAuthor("POST", "", { name: "차와 검", portraitImageUrl });
  const path = `/${draft._id}`;
  // While unpublished, the draft may lose and regain stories freely, and an original among them
  // doesn't make the series one yet.
  for (const chosen of [storyIds, ["last-tea-master"], storyIds])
    expect((await asAuthor("PATCH", path, { storyIds: chosen })).data).toMatchObject({
      storyIds: chosen,
      original: { isOriginal: false },
    });

  // Publishing makes the series an original and then marks its public stories, so both must come
  // back as originals.
  expect((await asAuthor("POST", `${path}/publish`)).status).toBe(200);
  const { data } = await asAuthor("GET", `${path}/stories`);
  expect(data.stories).toMatchObject(storyIds.map((_id) => ({ _id, original: { isOriginal: true } })));
  // From now on the rules for originals hold: no story can be taken out.
  expect((await asAuthor("PATCH", path, { storyIds: ["last-tea-master"] })).status).toBe(403);
  expect((await asAuthor("DELETE", path)).status).toBe(403);
});

test("a repeated subscription counts once", async () => {
  const { data: before } = await call("GET", "/slow-lines", undefined, "haneul");
  const follow = (method: string) => call(method, "/slow-lines/subscription", undefined, "haneul");
  await follow("POST");
  // Two POSTs raise the count by one, and a single DELETE brings it back to the start.
  expect((await follow("POST")).data.subscriberCount).toBe(before.subscriberCount + 1);
  expect((await follow("DELETE")).data).toEqual({
    isSubscribed: false,
    subscriberCount: before.subscriberCount,
  });
});

test("public stories in a published original become originals", async () => {
  // `forest-clinic` stays in the list because an original can't lose stories; adding others to it
  // needs `isAgreedOriginal`.
  const storyIds = ["forest-clinic", "velvet-contract", "winter-duke-spring"];
  await call("PATCH", "/forest-hours", { storyIds, isAgreedOriginal: true });
  const { data } = await call("GET", "/forest-hours/stories");
  // `winter-duke-spring` isn't public yet, so it alone isn't marked.
  expect(data.stories).toMatchObject(
    [true, true, false].map((isOriginal, index) => ({ _id: storyIds[index], original: { isOriginal } })),
  );
  const published = { visibility: "public", fanfic: { consented: true } };
  // Publishing the story itself, through another route, must mark it without saving the series
  // again.
  await call("PATCH", "/winter-duke-spring/v2", published, "jiu", "stories");
  const { data: shown } = await call("GET", "/forest-hours/stories");
  expect(shown.stories[2]).toMatchObject({ original: { isOriginal: true } });
  // Deleting it would take a story out of a published original.
  expect((await call("DELETE", "/story-forest-clinic", undefined, "jiu", "content")).status).toBe(403);
});
