/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
/**
 * Access tokens by short user name, filled once before the tests.
 */
const tokens: Record<string, string> = {};

/**
 * Sends a POST if there is a body, otherwise a GET. A name without an entry in tokens, such as
 * "nobody", calls without a token.
 */
async function call(path: string, who = "jiu", body?: object) {
  const response = await backend.request(body ? "POST" : "GET", `/tavio/story-series${path}`, {
    body,
    token: tokens[who],
  });
  return { status: response.status, ...(await response.json()) };
}

// The tests share one backend, so a test that changed data would affect those after it.
beforeAll(async () => {
  backend = await startBackend();
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

test("a series has stories, fan fiction and add-ons", async () => {
  const { data: series } = await call("/late-letters");
  expect(series).toMatchObject({ isSubscribed: true, visibleStoryCount: 4, seriesFanficCount: 1 });
  const { data: fanfics } = await call("/late-letters/stories?type=fanfic&sort=likeCount.desc");
  expect(fanfics.stories).toMatchObject([{ _id: "winter-duke-spring" }]);

  const { data: world } = await call("/late-letters/addons/categories");
  // The first category holds the characters. They form one group, so its storyCount must equal the
  // addonCount of the category.
  const [{ name, addonCount }] = world.categories;
  const { data: groups } = await call(`/late-letters/addons/groups?categoryName=${encodeURIComponent(name)}`);
  expect(groups.groups[0]).toMatchObject({ storyCount: addonCount });

  const { data: found } = await call(`/search?keyword=${encodeURIComponent("늦게 도착")}&sort=score.desc`);
  expect(found.items).toMatchObject([{ _id: "late-letters", storyCount: 5 }]);
});

test("unpublished and adult series are only visible to authorised users", async () => {
  // The signed-in user jiu gets 404, the same as for a series that doesn't exist, while haneul can
  // open it.
  expect((await call("/untitled-fog")).status).toBe(404);
  expect((await call("/untitled-fog", "haneul")).status).toBe(200);
  // Lists don't contain the series, but its page explains the restriction.
  expect((await call("/red-night", "nobody")).data).toMatchObject({
    isAdultOnly: true,
    visibleStoryCount: 0,
  });
});

test("selectable stories contain their relation to the series", async () => {
  // The body has no seriesId, so a story that belongs to some series counts as being in another
  // one.
  const { data } = await call("/me/selectable-stories", "haneul", { storyIds: ["orbit-letters"] });
  expect(data.stories[0]).toMatchObject({ _id: "orbit-letters", isSelected: true, isInOtherSeries: true });
  // The second story isn't in storyIds, so it comes after the selected one.
  expect(data.stories[1]).toMatchObject({ isSelected: false });
});
