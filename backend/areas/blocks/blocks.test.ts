/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
const tokens: Record<string, string> = {};

/**
 * Shortcut for the `tavio` service. `ask` is used directly for `gen`, `cash` and `auth`.
 */
const call = (method: string, path: string, body?: object, who?: string) =>
  ask("tavio", method, path, body, who);
async function ask(service: string, method: string, path: string, body?: object, who = "jiu") {
  const response = await backend.request(method, `/${service}${path}`, { body, token: tokens[who] });
  return { status: response.status, ...(await response.json()) };
}
const findBlocked = async (type: string, who?: string) =>
  (await call("GET", `/block?type=${type}`, undefined, who)).data.blocks;
const getStories = async (who?: string): Promise<{ tags: string[]; creator: { zorliUid: string } }[]> =>
  (await call("GET", "/stories?limit=100", undefined, who)).data.stories;

beforeAll(async () => {
  // One backend serves all tests here, so each test has to clear the blocks it adds, or works and
  // comments would stay hidden in the next.
  backend = await startBackend();
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

const getWriters = async () =>
  (await call("GET", "/stories/winter-duke/comments?limit=100")).data.comments.map(
    ({ writer }: { writer: { _id: string } }) => writer._id,
  );

test("comments of blocked users are hidden", async () => {
  const before: string[] = await getWriters();
  // Needs a writer other than the two signed-in users, as the caller can't block their own
  // profile.
  const blocked = before.find((id) => id !== "profile-jiu" && id !== "profile-haneul") ?? "";
  await call("POST", "/profiles/block", { blockedProfileId: blocked });
  expect(await getWriters()).toEqual(before.filter((id) => id !== blocked));
  // Clearing takes the `blockId` from the list, not the profile id that was sent for blocking.
  const [{ blockId }] = await findBlocked("profile");
  await call("POST", "/block/clear", { type: "profile", blockIds: [blockId] });
  expect(await getWriters()).toEqual(before);
});

test("works of blocked authors and with blocked hashtags are hidden", async () => {
  const before = await getStories();
  const tag = before[0]?.tags[0] ?? "";
  // The same hashtag with and without # ends up as one entry, as the list below shows.
  await call("POST", "/block/tag", { tags: [`#${tag}`, tag] });
  await call("POST", "/profiles/block", { blockedProfileId: "profile-taeo" });
  expect(await findBlocked("tag")).toEqual([{ blockId: tag, name: tag }]);
  expect(await findBlocked("profile")).toMatchObject([{ blockId: "taeo" }]);

  const isHidden = (story: (typeof before)[0]) =>
    story.tags.includes(tag) || story.creator.zorliUid === "taeo";
  expect((await getStories()).filter(isHidden)).toEqual([]);
  // The same works are still there for another user, so the empty result above comes from the
  // blocks and not from a lack of matches.
  expect((await getStories("haneul")).filter(isHidden)).not.toEqual([]);
  expect(await findBlocked("tag", "haneul")).toEqual([]);

  await call("POST", "/block/clear", { type: "tag", blockIds: [tag] });
  await call("POST", "/block/clear", { type: "profile", blockIds: ["taeo"] });
  expect(await getStories()).toHaveLength(before.length);
  expect((await call("POST", "/profiles/block", { blockedProfileId: "profile-jiu" })).status).toBe(400);
  // `constructor` is inherited by plain objects, so a lookup that didn't ask for own keys would
  // accept it as a kind.
  expect((await call("GET", "/block?type=constructor")).status).toBe(400);
});

test("a story with a blocked hashtag can't be played", async () => {
  // Even a story the user has already chatted in can't be started anew while its hashtag is
  // blocked.
  const [{ story }] = (await ask("gen", "GET", "/v3/chats?limit=1")).data.chats;
  const getPage = async () => (await call("GET", `/stories/${story._id}`)).data;
  const [tag] = (await getPage()).tags;
  await call("POST", "/block/tag", { tags: [tag] });
  // This `status` is the story's field in `data`, while the 403 below is the HTTP status.
  expect((await getPage()).status).toBe("blocked");
  expect((await ask("gen", "POST", "/v3/chats", { storyId: story._id })).status).toBe(403);
  await call("POST", "/block/clear", { type: "tag", blockIds: [tag] });
  expect((await getPage()).status).toBe("active");
});

test("blocked users can't send gifts or be followed, and stay blocked after deleting their account", async () => {
  await call("POST", "/profiles/block", { blockedProfileId: "profile-nari" });
  expect((await call("POST", "/profiles/profile-nari/follow")).status).toBe(403);

  tokens.nari = (await backend.signIn("user-nari")).accessToken ?? "";
  const getPaid = async () => (await ask("cash", "GET", "/cash/balance", undefined, "nari")).data.paid;
  const paid = await getPaid();
  // The blocked user is the sender, and the user who blocked them is the receiver. The unchanged
  // balance shows that the refused gift cost nothing.
  const gift = { receiverUserId: "user-jiu", supportQuantity: 100 };
  expect((await call("POST", "/profiles/support", gift, "nari")).status).toBe(403);
  expect(await getPaid()).toBe(paid);

  const isNaris = ({ creator }: { creator: { zorliUid: string } }) => creator.zorliUid === "nari";
  await ask("auth", "DELETE", "/v2/user", undefined, "nari");
  // Deleting the account leaves its works in place: they stay hidden by the block and appear once
  // it's cleared.
  expect((await getStories()).filter(isNaris)).toEqual([]);
  // The block outlives the account, and a general name for departed authors replaces the nickname.
  expect(await findBlocked("profile")).toMatchObject([{ blockId: "nari", name: "탈퇴한 작가" }]);
  await call("POST", "/block/clear", { type: "profile", blockIds: ["nari"] });
  expect((await getStories()).filter(isNaris)).not.toEqual([]);
});
