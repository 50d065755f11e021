/*
 * Runs comment writing against a started test backend that loses requests or answers on purpose.
 * For each fault it sends the same gift twice, from separate controllers, and expects one stored
 * comment.
 */
import { QueryClient } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { CommentListPage } from "./records";

let backend: TestBackend;
// The backend URL must be set before the modules that the test imports dynamically are loaded;
// static imports of them would run earlier.
beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
}, 120_000);
afterAll(() => backend.stop());

test("a comment is sent until it is answered, and written once, whatever is deleted meanwhile", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { ApiInstance } = await import("@/services/http/ApiInstance");
  const { createCommentController } = await import("./createCommentController");
  // Each call gets a new controller and an empty query cache, so nothing carries over in either of
  // them.
  const open = () =>
    createCommentController(
      { targetType: "stories", targetId: "winter-duke" },
      { queryClient: new QueryClient(), toast: () => {}, handleError: () => {} },
    );
  const find = async (text: string) => {
    const { comments } = await ApiInstance.Tavio.get<CommentListPage>("/stories/winter-duke/comments");
    return comments.filter(({ content }) => content === text);
  };
  const countWrites = async () =>
    (await backend.getRequests("POST /api/tavio/stories/winter-duke/comments")).length;
  const other = await open().register({ content: "다른 댓글" });
  const gift = { content: "순무는 무사한가요", supportPebbitQuantity: 100 };

  // The request is lost before the backend handles it, the answer is lost after, or a 502 comes
  // back instead.
  for (const fault of [{ drop: "before" }, { drop: "after" }, { drop: "after", status: 502 }] as const) {
    await backend.operate({ faults: [{ path: "/comments", method: "POST", ...fault }] });
    const written = open().register(gift);
    const before = await countWrites();
    // Two more writes than at the start mean that at least one was a repeat, sent while the fault
    // still held.
    while ((await countWrites()) < before + 2) await new Promise((resolve) => setTimeout(resolve, 50));
    // Only in the first round, as the other comment can be deleted just once.
    if (fault.drop === "before") await open().delete(other._id);
    expect(open().findUnanswered()).toEqual({ draft: gift, isOpen: true });
    expect(open().findUnanswered(other._id)).toBeUndefined();
    await backend.operate({ faults: [] });
    // As another window or the next visit does it.
    const [first, second] = await Promise.all([written, open().register(gift)]);
    expect(second._id).toBe(first._id);
    expect(await find(gift.content)).toHaveLength(1);
    expect(open().findUnanswered()).toBeUndefined();
    // Then the same words are another comment.
    await open().delete(first._id);
  }
}, 30_000);
