import { QueryClient } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { CommentListPage } from "./records";

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
}, 120_000);
afterAll(() => backend.stop());

test("a comment whose answer was lost is written once; after it was deleted, the same words are another one", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { ApiInstance } = await import("@/services/http/ApiInstance");
  const { createCommentController } = await import("./createCommentController");
  const open = () =>
    createCommentController(
      { targetType: "stories", targetId: "winter-duke" },
      { queryClient: new QueryClient(), toast: () => {}, handleError: () => {} },
    );
  const find = async () => {
    const { comments } = await ApiInstance.Tavio.get<CommentListPage>("/stories/winter-duke/comments");
    return comments.filter(({ content }) => content === "순무는 무사한가요");
  };
  const write = () => open().register({ content: "순무는 무사한가요" });

  await backend.operate({ faults: [{ path: "/comments", method: "POST", drop: "after" }] });
  await expect(write()).rejects.toThrow();
  await backend.operate({ faults: [] });
  await write();
  expect(await find()).toHaveLength(1);

  await backend.operate({ faults: [{ path: "/comments", method: "POST", drop: "after" }] });
  await expect(
    open().register({ content: "순무는 무사한가요", supportPebbitQuantity: 100 }),
  ).rejects.toThrow();
  await backend.operate({ faults: [] });
  for (const { _id } of await find()) await open().delete(_id);
  await open().register({ content: "순무는 무사한가요", supportPebbitQuantity: 100 });
  expect(await find()).toHaveLength(1);
});
