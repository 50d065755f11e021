/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { EpiloguePage } from "@/features/collectedEndings/records";
import type { ChatMessage } from "@/features/storyChat/records";

const CHAT = "chat-ghost-greenhouse";
const SNAPSHOT = "/tavio/collected-endings/story-snapshots/winter-duke-snapshot-1";
const CARDS = "/gen/story-endings/stories/winter-duke/epilogues/epilogue-duke-1/ending-cards/custom";

let backend: TestBackend;
let accessToken: string;
let socket: Socket;

/**
 * A body makes the call a POST, otherwise it is a GET. Another token lets a test act as a
 * different user.
 */
async function call(path: string, body?: object, token = accessToken) {
  const response = await backend.request(body ? "POST" : "GET", path, { body, token });
  return { status: response.status, data: (await response.json()).data };
}
const getBalance = async () => (await call("/cash/cash")).data.quantity;
/**
 * Resolves with the next event of that name. Call it before the request that causes the event, or
 * a quick answer can be missed.
 */
const waitForEvent = (event: string) =>
  new Promise<{ data: ChatMessage }>((resolve) => socket.once(event, resolve));
const getNewest = async (): Promise<ChatMessage> =>
  (await call(`/gen/v3/chats/${CHAT}/messages?limit=1`)).data.messages[0];

// One backend and one socket serve all the tests here, so settings, balances and cards carry over
// from one test to the next.
beforeAll(async () => {
  backend = await startBackend();
  accessToken = (await backend.signIn()).accessToken ?? "";
  const options = { path: "/gateway/socket.io", transports: ["websocket"], auth: { token: accessToken } };
  socket = io(`${backend.url}/v3/chats`, options);
  await waitForEvent("connectServer");
  // The writer sends its events to a room, so the socket has to enter it first.
  await socket.emitWithAck("enter", { chatId: CHAT });
});
afterAll(async () => {
  socket.disconnect();
  await backend.stop();
});

test("the last scene starts an epilogue, and a failed one can be written again", async () => {
  // A value of 1 makes the write fail. The high speed keeps the test short: the 1500 ms of
  // thinking become 7.5.
  await backend.operate({ answers: { speed: 200, failedEpilogues: 1 } });
  const failed = waitForEvent("epilogueGenerationError");
  await socket.emitWithAck("send", { chatId: CHAT, message: "문을 연다" });
  await failed;
  // Reads the message back from the chat, which shows that the failure was stored and not only
  // sent as an event.
  const unwritten = await getNewest();
  expect(unwritten.endingInfo).toMatchObject({
    isReached: true,
    epilogue: { isEpilogueGenerationError: true, content: "" },
  });

  await backend.operate({ answers: { failedEpilogues: 0 } });
  // Each event carries the whole text so far, so the last one has to equal the finished content.
  const soFar: ChatMessage[] = [];
  socket.on("epilogueGenerating", ({ data }) => soFar.push(data));
  const written = waitForEvent("epilogueGenerated");
  await socket.emitWithAck("regenerateEpilogue", { chatId: CHAT, messageId: unwritten._id });
  const { endingInfo } = (await written).data;
  // The same id shows that the second attempt filled in the stored epilogue instead of creating
  // another.
  expect(endingInfo?.epilogue).toMatchObject({
    _id: unwritten.endingInfo?.epilogue?._id,
    isEpilogueGenerationError: false,
    content: soFar.at(-1)?.content,
  });
  // Follows from the successful attempt, since a failed one returns before the story is marked.
  expect((await call("/tavio/collected-endings/stories/ghost-greenhouse/has-new")).data).toBe(true);
});

test("a message that follows a hint leads to its ending", async () => {
  const { data: room } = await call("/gen/v3/chats", { storyId: "winter-duke" });
  await socket.emitWithAck("enter", { chatId: room._id });
  // Reach the ending in one answer.
  await backend.operate({ answers: { length: 100 } });
  const reached = waitForEvent("epilogueGenerated");
  // The message matches the pattern of this ending's hint, so the choice isn't left to chance and
  // the title can be checked.
  await socket.emitWithAck("send", { chatId: room._id, message: "꿈속의 그를 따라가 삽을 든다" });
  expect((await reached).data.endingInfo?.epilogue).toMatchObject({ title: "삽 두 자루" });
  // Puts the length back for the tests that follow.
  await backend.operate({ answers: { length: 1 } });
});

test("a custom card is paid once and becomes the primary one; a failed card is refunded", async () => {
  const order = () => call(CARDS, {});
  // Asks again until the job is no longer RUNNING. At a speed of 20 a card takes 600 ms.
  const wait = async (requestId: string): Promise<string> => {
    const path = `/gen/story-endings/epilogues/epilogue-duke-1/ending-cards/custom/${requestId}`;
    const { status } = (await call(path)).data;
    return status === "RUNNING" ? wait(requestId) : status;
  };
  const balance = await getBalance();
  await backend.operate({ answers: { speed: 20, failedPictures: 0 } });
  // Both orders are sent together, and either may be handled first. Sorting the statuses makes the
  // check independent of that.
  const [first, second] = await Promise.all([order(), order()]);
  expect([first.status, second.status].sort()).toEqual([200, 409]);
  // Only the accepted order is charged. The user has no free card left here, or the price would be
  // 0.
  expect(await getBalance()).toBe(balance - 200);
  // The refused order brings no job, so the request id comes from whichever order was accepted.
  expect(await wait((first.data ?? second.data).requestId)).toBe("COMPLETED");
  const { data: epilogue } = await call(`${SNAPSHOT}/epilogues/epilogue-duke-1`);
  expect(epilogue).toMatchObject({ endingCardCount: 4, primaryEndingCard: { isCustom: true } });
  // The mark has to be gone, or the next order would get a 409.
  expect(epilogue.requestId).toBeUndefined();

  await backend.operate({ answers: { failedPictures: 1 } });
  expect(await wait((await order()).data.requestId)).toBe("FAILED");
  // The balance still shows a single payment. The refund runs in the same callback that sets
  // FAILED, so it is complete once that status can be read.
  expect(await getBalance()).toBe(balance - 200);
});

test("lists filter custom cards, and users can't delete or share epilogues of others", async () => {
  const list = async (path: string): Promise<EpiloguePage> => (await call(`${SNAPSHOT}${path}`)).data;
  expect((await list("/user-custom-endings")).totalCount).toBe(3);
  expect((await list("/user-custom-endings?exceptError=true")).totalCount).toBe(2);

  const cards = "/tavio/collected-endings/epilogues/epilogue-duke-1/ending-cards/batch-delete";
  expect((await call(cards, { customEndingCardIds: ["epilogue-duke-1-card"] })).status).toBe(400);
  const { accessToken: otherUser } = await backend.signIn("user-nari");
  // To another user the epilogue looks as if it didn't exist: the answer is 404, not 403.
  expect((await call(cards, { customEndingCardIds: ["duke-window"] }, otherUser)).status).toBe(404);

  const thread = "/tavio/stories/winter-duke/comments";
  const endingCard = { epilogueId: "epilogue-duke-1", endingCardId: "duke-window", isContentHidden: true };
  // The same card is refused for another user and accepted below for its owner, so ownership alone
  // makes the difference.
  expect((await call(thread, { content: "보세요", endingCard }, otherUser)).status).toBe(404);
  const { data: comment } = await call(thread, { content: "보세요", endingCard });
  expect(comment.endingCard).toMatchObject({ isContentHidden: true, endingCardCount: expect.any(Number) });
  // A hidden content is left out of the answer altogether, so the client never receives the text
  // it should hide.
  expect(comment.endingCard.content).toBeUndefined();

  // The owner can delete a custom card through the same route, so the refusals above come from the
  // card id and the user.
  expect((await call(cards, { customEndingCardIds: ["duke-garden"] })).status).toBe(200);
});
