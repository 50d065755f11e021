/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { FeedPost } from "@/features/feeds/records";

/**
 * One backend serves all tests here, so what a test changes is still there for the next.
 */
let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

/**
 * Gives a function that sends requests as one user. Without an id nobody signs in, the token stays
 * undefined and the requests are those of a guest.
 */
async function enter(userId?: string) {
  const { accessToken } = userId ? await backend.signIn(userId) : {};
  return async (method: string, path: string, body?: object) => {
    const response = await backend.request(method, `/tavio${path}`, { body, token: accessToken });
    return { status: response.status, data: (await response.json()).data };
  };
}

test("only the writer can edit a post; others can like and report it", async () => {
  const [guest, writer, user] = await Promise.all([undefined, "user-jiu", "user-nari"].map(enter));
  // Rules out undefined for the type checker, which can't tell how many items the mapped array
  // has.
  if (!guest || !writer || !user) throw new Error("Users are missing");
  const { data } = await writer("POST", "/feeds", { content: "첫 글" });
  const path = `/feeds/${data.feedId}`;

  // Each row holds the caller, method, path, expected status and body. The order matters: the rows
  // run one after another on the same post, and the checks below rely on the sum of their effects.
  const attempts: [typeof guest, string, string, number, object?][] = [
    [guest, "POST", "/feeds", 401, { content: "안녕" }],
    [guest, "POST", `${path}/like`, 401],
    [user, "PUT", path, 403, { content: "남의 말" }],
    [user, "DELETE", path, 403],
    [writer, "PUT", path, 422, { content: "가".repeat(2001) }],
    [writer, "PUT", path, 400, { content: "![](https://elsewhere.example/a.png)" }],
    [writer, "PUT", path, 200, { content: "[출처]: https://elsewhere.example/a" }],
    [writer, "POST", `${path}/report`, 400, { reportData: { reportType: "sexual" } }],
    [user, "POST", `${path}/report`, 400, { reportData: { reportType: "because" } }],
    [user, "POST", `${path}/report`, 200, { reportData: { reportType: "sexual" } }],
    [user, "POST", `${path}/like`, 200],
    [user, "POST", `${path}/like`, 200],
    [user, "POST", `${path}/comments`, 200, { content: "축하해요" }],
    [writer, "PUT", path, 200, { content: "고친 글" }],
  ];
  // Method and path are compared along with the status, so that a failure shows which attempt it
  // was.
  for (const [who, method, to, status, body] of attempts)
    expect([method, to, (await who(method, to, body)).status]).toEqual([method, to, status]);

  const seen = (await guest("GET", path)).data as FeedPost;
  // The second like by the same user also succeeded but isn't counted twice, and the text is that
  // of the last accepted edit.
  expect(seen).toMatchObject({ content: "고친 글", isChanged: true, likeCount: 1, commentCount: 1 });
  expect((await guest("GET", "/feeds?userId=user-jiu")).data).toMatchObject({ totalCount: 1 });
  expect((await writer("DELETE", path)).status).toBe(200);
  // Deleting a post takes its comments out of reach, too.
  expect((await guest("GET", `${path}/comments`)).status).toBe(404);
});

test("posts of blocked authors can't be opened or get gifts", async () => {
  const user = await enter("user-jiu");
  const path = "/feeds/post-haneul-1";
  // Written as a function so that the same four requests can run while the author is blocked and
  // again after the block is lifted.
  const reach = async () => [
    (await user("GET", path)).status,
    (await user("GET", `${path}/comments`)).status,
    (await user("POST", `${path}/comments`, { content: "응원해요", supportPebbitQuantity: 100 })).status,
    (await user("POST", "/profiles/support", { receiverUserId: "user-haneul", supportQuantity: 100 })).status,
  ];
  await user("POST", "/profiles/block", { blockedProfileId: "profile-haneul" });
  expect(await reach()).toEqual([403, 403, 403, 403]);
  // Blocking takes the id "profile-haneul", while clearing takes the bare "haneul".
  await user("POST", "/block/clear", { type: "profile", blockIds: ["haneul"] });
  // The comment with a gift and the direct support go through now, which shows that the block
  // alone had stopped them.
  expect(await reach()).toEqual([200, 200, 200, 200]);
});

test("only the writer sees a hidden post's text; deleted accounts have no name", async () => {
  const [writer, user] = [await enter("user-minjae"), await enter("user-jiu")];
  const { feeds } = (await user("GET", "/feeds?userId=user-minjae")).data as { feeds: FeedPost[] };
  const hidden = feeds.find(({ isBlind }) => isBlind);
  // If the list had no hidden post, this would compare undefined with an empty string and fail, so
  // the test can't pass without one.
  expect(hidden?.content).toBe("");
  // The writer opens the same post by its id and still gets the text.
  expect((await writer("GET", `/feeds/${hidden?._id}`)).data.content).not.toBe("");
  expect((await user("GET", "/feeds/post-siwoo-1")).data.writer.zorliUid).toBe("none");
});
