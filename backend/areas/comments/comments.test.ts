/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { CommentDTO } from "@/features/comments/records";

const THREAD = "/tavio/stories/winter-duke/comments";
/**
 * All tests here share one backend, so comments and balances changed by one test are still changed
 * in the next. Compare with values read beforehand instead of fixed totals.
 */
let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

/**
 * Returns a function that sends requests as the given user. Without an id no token is sent, so the
 * caller is a guest.
 */
async function enter(userId?: string) {
  const { accessToken } = userId ? await backend.signIn(userId) : {};
  return async (method: string, path: string, body?: object, key?: string) => {
    const headers = {
      ...(body && { "Content-Type": "application/json" }),
      ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
      ...(key && { "Idempotency-Key": key }),
    };
    const response = await fetch(`${backend.url}/api${path}`, {
      method,
      headers,
      body: body && JSON.stringify(body),
    });
    // The body is parsed for refusals as well, so every route called through this helper has to
    // answer with JSON.
    return { status: response.status, data: (await response.json()).data };
  };
}

test("writers can edit their comments, and authors can pin and delete them", async () => {
  const [guest, user, stranger, maker] = await Promise.all(
    [undefined, "user-jiu", "user-nari", "user-haneul"].map(enter),
  );
  if (!guest || !user || !stranger || !maker) throw new Error("Users are missing");
  expect((await guest("POST", THREAD, { content: "안녕" })).status).toBe(401);
  const { data } = await user("POST", THREAD, { content: "안녕" });
  const own = `${THREAD}/${data._id}`;
  const reply = await stranger("POST", THREAD, { content: "답", parentId: data._id });

  // The attempts run in order against the same comment, and only the last one succeeds. The text
  // of 1001 letters is one over the limit for new comments, and a reply to a reply gets 404
  // because only top-level comments can be parents.
  const attempts: [typeof user, string, string, number, object?][] = [
    [stranger, "PATCH", own, 403, { content: "남의 말" }],
    [stranger, "DELETE", own, 403],
    [user, "POST", `${own}/pin`, 403],
    [maker, "PATCH", own, 403, { content: "남의 말" }],
    [maker, "POST", `${THREAD}/${reply.data._id}/pin`, 400],
    [user, "POST", `${own}/report`, 403, { type: "etc" }],
    [stranger, "POST", `${own}/report`, 400, { type: "because" }],
    [stranger, "POST", THREAD, 422, { content: "가".repeat(1001) }],
    [stranger, "POST", THREAD, 404, { content: "답의 답", parentId: reply.data._id }],
    [maker, "POST", `${own}/pin`, 200],
  ];
  // The method and path are compared along with the status, so that a failure shows which attempt
  // it was.
  for (const [who, method, path, status, body] of attempts)
    expect([method, path, (await who(method, path, body)).status]).toEqual([method, path, status]);

  const { comments } = (await guest("GET", THREAD)).data as { comments: CommentDTO[] };
  // Exactly one pinned comment may be listed, since a new pin has to lift any other in the thread.
  expect(comments.filter(({ pinnedAt }) => pinnedAt).map(({ _id }) => _id)).toEqual([data._id]);
  expect((await maker("DELETE", own)).status).toBe(200);
  // The reply was never deleted by itself: it has to go together with its parent.
  expect((await guest("GET", `${THREAD}/${reply.data._id}`)).status).toBe(404);
});

test("a gift is charged once from bought pebbits and credited without the fee", async () => {
  const [user, maker] = [await enter("user-jiu"), await enter("user-haneul")];
  const getPaid = async (who: typeof user) => (await who("GET", "/cash/cash/balance")).data.paid;
  const before = [await getPaid(user), await getPaid(maker)];
  const gift = { content: "순무값", supportPebbitQuantity: 300 };
  // Both requests carry the same key. The second is sent after the first has been answered, and
  // must return the same comment instead of a new one.
  const [first, again] = [await user("POST", THREAD, gift, "k"), await user("POST", THREAD, gift, "k")];
  expect(again.data._id).toBe(first.data._id);
  // The giver pays the full 300 once, and the author receives 270, which is 300 less a tenth. A
  // second charge would show here as 600.
  expect([await getPaid(user), await getPaid(maker)]).toEqual([before[0] - 300, before[1] + 270]);
  expect((await user("GET", "/cash/cash/history?type=supported")).data).toHaveLength(1);

  // Free pebbits can't be used for gifts.
  expect((await user("POST", THREAD, { ...gift, supportPebbitQuantity: 800 })).status).toBe(402);
  // 50 is a whole number but below the smallest gift of 100, so the answer is 400 for the field
  // and not 402 for the balance.
  expect((await user("POST", THREAD, { ...gift, supportPebbitQuantity: 50 })).status).toBe(400);
  expect((await maker("POST", THREAD, gift)).status).toBe(403);
  for (const left of ["stories/grandma-sniper", "feeds/post-siwoo-1"])
    expect((await user("POST", `/tavio/${left}/comments`, gift)).status).toBe(403);
  const endingCard = { epilogueId: "deleted", endingCardId: "deleted", imageUrl: "/cdn/deleted.webp" };
  // The amount is fine here and only the ending is unknown. The balance below shows that this
  // check comes before the payment.
  expect((await user("POST", THREAD, { ...gift, endingCard })).status).toBe(404);
  expect(await getPaid(user)).toBe(before[0] - 300);
});

test("works that can't be opened have no comments", async () => {
  const user = await enter("user-nari");
  // This story joins the list below only through the user's own block, so the block has to be set
  // before the loop.
  await user("POST", "/tavio/stories/snow-train/story-user-actions", { action: "block" });
  for (const id of ["demon-lawyer-uncut", "winter-duke-first", "orbit-letters-draft", "snow-train"]) {
    const path = `/tavio/stories/${id}/comments`;
    // Reading and writing must both answer 404, and the id in the comparison tells which work
    // failed.
    expect([id, (await user("GET", path)).status]).toEqual([id, 404]);
    expect([id, (await user("POST", path, { content: "몰래" })).status]).toEqual([id, 404]);
  }
});
