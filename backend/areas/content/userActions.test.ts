/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
let token: string;

/**
 * Requests made after beforeAll carry the token of the one signed-in user.
 */
async function call(method: string, path: string, body?: object) {
  const response = await backend.request(method, path, { body, token });
  return { status: response.status, ...(await response.json()) };
}
const getStory = async (id: string) => (await call("GET", `/tavio/stories/${id}`)).data;
const act = (id: string, body: object) => call("POST", `/tavio/stories/${id}/story-user-actions`, body);

beforeAll(async () => {
  backend = await startBackend();
  token = (await backend.signIn()).accessToken ?? "";
});
afterAll(() => backend.stop());

test("a like counts once, and a dislike removes it", async () => {
  // The seeded number is read first, because the test checks the change and not a fixed count.
  const { likeCount } = await getStory("winter-duke");
  await act("winter-duke", { action: "like" });
  await act("winter-duke", { action: "like" });
  expect(await getStory("winter-duke")).toMatchObject({ isLiked: true, likeCount: likeCount + 1 });
  await act("winter-duke", { action: "dislike" });
  // likeCount has to be back at its first value: the two likes added one, and the dislike takes
  // away that one only.
  expect(await getStory("winter-duke")).toMatchObject({ isLiked: false, isDisliked: true, likeCount });
});

test("blocking a story deletes its chats; works of others can't be changed", async () => {
  const getPlayed = async () =>
    (await call("GET", "/gen/v3/chats?limit=40")).data.chats.map(
      ({ story }: { story: { _id: string } }) => story._id,
    );
  // Shows that there was a chat to delete; otherwise the check after the block would prove
  // nothing.
  expect(await getPlayed()).toContain("gate-janitor");
  await act("gate-janitor", { action: "block" });
  expect(await getPlayed()).not.toContain("gate-janitor");
  // This is the status field of the story, not the HTTP status, as getStory returns only the data.
  expect((await getStory("gate-janitor")).status).toBe("blocked");

  expect((await call("PATCH", "/tavio/stories/winter-duke/v2", { isCommentBlocked: true })).status).toBe(403);
  // The action and the reportType are both accepted values, so the 400 comes from reading the rest
  // of the report.
  const report = { action: "report", reportType: "etc", reportImages: ["https://elsewhere.example/a.png"] };
  expect((await act("winter-duke", report)).status).toBe(400);
  // A private work of another author is answered as not found.
  expect((await act("orbit-letters-draft", { action: "like" })).status).toBe(404);
});
