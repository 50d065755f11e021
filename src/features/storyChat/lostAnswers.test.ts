/*
 * Runs real requests against a test backend that does the work but drops the response, and checks
 * what the server holds afterwards. One test covers saving a memory, the other ordering and
 * deleting pictures. Both read the result back through a new QueryClient, so no cached data can
 * hide the server's state.
 */
import { QueryClient } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { waitFor } from "@testing-library/react";

let backend: TestBackend;
const load = async () => ({
  ...(await import("./memory/api/putChatRoomSummaryV1")),
  ...(await import("@/features/storyRooms/chatInfiniteQuery")),
  ...(await import("@/features/storyRooms/chatQueryKeys")),
  ...(await import("@/features/chat/api/deleteSituationImage")),
  ...(await import("@/features/chat/api/postGenerateSituationImage")),
});
let app: Awaited<ReturnType<typeof load>>;

beforeAll(async () => {
  backend = await startBackend();
  // The address has to be set before `load` imports the app modules, because static imports would
  // be evaluated earlier, without it.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  app = await load();
  await signIn(backend);
}, 120_000);
afterAll(() => backend.stop());

/** The server does it, and nobody hears of it. */
async function loseAnswer(path: string, work: () => Promise<unknown>) {
  jest.spyOn(console, "error").mockImplementation(() => {});
  await backend.operate({ faults: [{ path, drop: "after" }] });
  await expect(work()).rejects.toThrow();
  await backend.operate({ faults: [] });
}

test("a memory that is saved again after another one stands there", async () => {
  const chatId = "chat-orbit-letters";
  const save = (summary: string) => app.putChatRoomSummaryV1({ chatId, summary });
  await loseAnswer("/summaries", () => save("편지를 함께 읽었다."));
  await save("편지를 태웠다.");
  // This text equals the first one, whose answer was lost. Were it taken for a repeat of that
  // save, the second text would still stand.
  await save("편지를 함께 읽었다.");
  const { summaries } = await new QueryClient().fetchQuery(app.chatQueryKeys.getChatSummariesV1(chatId));
  expect(summaries[0]?.summary).toBe("편지를 함께 읽었다.");
});

test("a picture whose answer was lost is drawn once; ordered after that one was deleted, it is another", async () => {
  await backend.operate({ storyteller: { speed: 1000, failedPictures: 0 } });
  const chatId = "chat-gate-janitor";
  const read = async () => {
    const query = app.chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: "desc" });
    const { pages } = await new QueryClient().fetchInfiniteQuery(query);
    const { _id: messageId = "", situationImages = [] } = pages[0]?.messages[0] ?? {};
    return { target: { chatId, messageId, type: "story" } as const, images: situationImages };
  };
  const { target } = await read();
  const path = "/situation-images/generate";
  const order = (seen?: string) => app.postGenerateSituationImage({ ...target, seen });

  await backend.operate({ faults: [{ path, drop: "after" }] });
  // The order isn't awaited yet, since it can't succeed while the fault drops its answers. More
  // than one recorded request shows that it was sent again, and only then is the fault lifted.
  const ordered = order();
  await waitFor(async () => expect((await backend.getRequests(path)).length).toBeGreaterThan(1), {
    timeout: 10_000,
  });
  await backend.operate({ faults: [] });
  await ordered;
  expect((await read()).images).toHaveLength(1);

  // A different `seen` value makes this a new order, so a second picture joins the first.
  await order("the first");
  await waitFor(async () =>
    expect((await read()).images.map(({ status }) => status)).toEqual(["completed", "completed"]),
  );
  for (const { imageId = "" } of (await read()).images)
    await app.deleteSituationImage({ ...target, imageId });
  // The arguments equal those of the previous order, but its picture is deleted by now, so a new
  // one has to appear.
  await order("the first");
  expect((await read()).images).toHaveLength(1);
});
