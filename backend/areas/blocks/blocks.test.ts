/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
const tokens: Record<string, string> = {};

async function call(method: string, path: string, body?: object, who = "jiu") {
  const answer = await fetch(`${backend.url}/api/tavio${path}`, {
    method,
    headers: {
      Authorization: `Bearer ${tokens[who]}`,
      ...(body && { "Content-Type": "application/json" }),
    },
    body: body && JSON.stringify(body),
  });
  return { status: answer.status, ...(await answer.json()) };
}
const findBlocked = async (type: string, who?: string) =>
  (await call("GET", `/block?type=${type}`, undefined, who)).data.blocks;
const getStories = async (who?: string): Promise<{ tags: string[]; creator: { zorliUid: string } }[]> =>
  (await call("GET", "/stories?limit=100", undefined, who)).data.stories;

beforeAll(async () => {
  backend = await startBackend();
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

const getWriters = async () =>
  (await call("GET", "/stories/winter-duke/comments?limit=100")).data.comments.map(
    ({ writer }: { writer: { _id: string } }) => writer._id,
  );

test("the comments of a blocked person are gone until they are let back", async () => {
  const before: string[] = await getWriters();
  const blocked = before.find((id) => id !== "profile-jiu" && id !== "profile-haneul");
  await call("POST", "/profiles/block", { blockedProfileId: blocked });
  expect(await getWriters()).toEqual(before.filter((id) => id !== blocked));
  await call("POST", "/block/clear", { type: "profile", blockIds: [blocked] });
  expect(await getWriters()).toEqual(before);
});

test("a blocked author and hashtag are seen nowhere by who blocked them, until they are let back", async () => {
  const before = await getStories();
  const tag = before[0]?.tags[0] ?? "";
  await call("POST", "/block/tag", { tags: [`#${tag}`, tag] });
  await call("POST", "/profiles/block", { blockedProfileId: "profile-taeo" });
  expect(await findBlocked("tag")).toEqual([{ blockId: tag, name: tag }]);
  expect(await findBlocked("profile")).toMatchObject([{ blockId: "profile-taeo" }]);

  const isHidden = (story: (typeof before)[0]) =>
    story.tags.includes(tag) || story.creator.zorliUid === "taeo";
  expect((await getStories()).filter(isHidden)).toEqual([]);
  expect((await getStories("haneul")).filter(isHidden)).not.toEqual([]);
  expect(await findBlocked("tag", "haneul")).toEqual([]);

  await call("POST", "/block/clear", { type: "tag", blockIds: [tag] });
  await call("POST", "/block/clear", { type: "profile", blockIds: ["profile-taeo"] });
  expect(await getStories()).toHaveLength(before.length);
  expect((await call("POST", "/profiles/block", { blockedProfileId: "profile-jiu" })).status).toBe(400);
  expect((await call("GET", "/block?type=constructor")).status).toBe(400);
});
