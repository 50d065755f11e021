/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { CharacterChat, CharacterChatMessage } from "@/features/characterChat/records";
import type { SocketAck } from "@/features/chat/records";

let backend: TestBackend;
let headers: Record<string, string>;
let socket: Socket;

/**
 * Resolves to the `data` of a successful response, or to an object holding just the status code,
 * so that a test can compare a refusal as a plain value. The body is parsed before the status is
 * checked, so a refusal has to carry JSON too.
 */
const call = async (method: string, path: string, body?: object) => {
  const response = await fetch(`${backend.url}/api${path}`, {
    method,
    headers: { ...headers, ...(body && { "Content-Type": "application/json" }) },
    body: body && JSON.stringify(body),
  });
  const content = await response.json();
  return response.ok ? content.data : { status: response.status };
};
const ask = (event: string, request: object): Promise<SocketAck> => socket.emitWithAck(event, request);
/**
 * Takes the next occurrence of the event and then stops listening. Call it before the request that
 * triggers the event, because one that fires earlier is lost and the promise stays pending.
 */
const hear = <Data>(event: string) =>
  new Promise<SocketAck & { data: Data }>((resolve) => socket.once(event, resolve));
const getMessages = async (chatId: string): Promise<CharacterChatMessage[]> =>
  (await call("GET", `/gen/character-chats/${chatId}/messages?limit=50`)).messages;
const getBalance = async () => (await call("GET", "/cash/cash")).quantity;

async function openRoom(characterId = "seoha"): Promise<CharacterChat> {
  const chat = await call("POST", "/gen/character-chats", { characterId, title: "" });
  await ask("enter", { chatId: chat._id });
  return chat;
}

/**
 * Sends a message and waits for the finished answer. The listener is set before the request, and
 * the ack is checked before the wait, so a refused message fails here at once and doesn't run into
 * the test's time limit.
 */
async function say(chatId: string, message: string, more?: object) {
  const answer = hear<CharacterChatMessage>("characterMessageGenerated");
  const ack = await ask("send", { chatId, message, ...more });
  expect(ack).toMatchObject({ result: "success" });
  return (await answer).data;
}

beforeAll(async () => {
  backend = await startBackend();
  const { accessToken = "" } = await backend.signIn();
  headers = { Authorization: `Bearer ${accessToken}` };
  socket = io(`${backend.url}/v1/character/chats`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: accessToken },
  });
  // The connection is made asynchronously, so a listener added straight after `io()` is still in
  // time for this greeting.
  await hear("connectServer");
});
afterAll(async () => {
  socket.disconnect();
  await backend.stop();
});
// Runs before each test so that a fault set in one doesn't reach the next. At speed 100 the
// thinking pause of 900 ms shrinks to 9 ms.
beforeEach(() => backend.operate({ answers: { speed: 100, faults: [] } }));

test("characters send contact messages in rooms that allow them", async () => {
  await call("POST", "/tavio/device/token", { deviceToken: "phone" });
  const getRooms = async (): Promise<CharacterChat[]> =>
    (await call("GET", "/gen/character-chats?limit=50")).characterChats;
  const writeFirst = () => backend.push({ tavio_data: { type: "contactCharacter" } });
  const { _id: chatId } = await openRoom();
  await say(chatId, "잘 자요");

  const count = (await getMessages(chatId)).length;
  expect(await writeFirst()).toBe(1);
  expect(await getMessages(chatId)).toHaveLength(count + 1);
  // Rooms are listed by pin and then by their latest message, so the room just written to is
  // expected in front.
  expect((await getRooms())[0]).toMatchObject({ _id: chatId, unreadMessageCount: 1 });

  // Switches off each listed room and not just the new one, since another room that still allows
  // contact could take the message and make the count nonzero.
  for (const room of await getRooms())
    await call("POST", "/gen/character-chats/contact-setting", { chatId: room._id, isEnabled: false });
  const before = await getRooms();
  expect(await writeFirst()).toBe(0);
  expect(await getRooms()).toEqual(before);
});

test("twenty answers differ and arrive in bubbles; the next turn keeps one version", async () => {
  const { _id: chatId } = await openRoom();
  const answers: string[] = [];
  // The question stays the same for all twenty turns, so different questions can't be the reason
  // that the answers differ. The turns run one after another because each call waits for its
  // answer.
  for (let turn = 0; turn < 20; turn += 1) answers.push((await say(chatId, "뭐 하고 있어요?")).content);
  expect(new Set(answers).size).toBe(20);

  // Messages come newest first, so the first item is the latest answer.
  const [newest] = await getMessages(chatId);
  const again = hear<CharacterChatMessage>("characterMessageGenerated");
  await ask("reroll", { chatId });
  // Versions of one answer are tied together by a shared `parentMessageId`, which a reroll takes
  // over from the message it follows.
  expect((await again).data).toMatchObject({ parentMessageId: newest?.parentMessageId });
  // Naming the older version as `prevMessageId` chooses it over the reroll, which then has to
  // vanish from the list.
  await say(chatId, "그쪽이 좋아요", { prevMessageId: newest?._id });
  const versions = (await getMessages(chatId)).filter(
    ({ parentMessageId }) => parentMessageId === newest?.parentMessageId,
  );
  expect(versions.map(({ _id }) => _id)).toEqual([newest?._id]);
});

test("a deleted answer isn't repeated", async () => {
  const { _id: chatId } = await openRoom();
  const { _id, content } = await say(chatId, "뭐 하고 있어요?");
  await call("DELETE", `/gen/character-chats/${chatId}/messages/${_id}`);
  const next = hear<CharacterChatMessage>("characterMessageGenerated");
  await ask("autoPlay", { chatId });
  // The deleted text has left the message list, so avoiding it depends on the room remembering
  // what was discarded.
  expect((await next).data.content).not.toBe(content);
});

test("an answer that fails halfway is refunded and its message removed", async () => {
  const { _id: chatId } = await openRoom();
  await call("PATCH", `/gen/character-chats/${chatId}`, { chatModelId: "river" });
  // Both values are read after the model is changed and before the fault is set, so they describe
  // the state that the failure has to restore.
  const [before, balance] = [await getMessages(chatId), await getBalance()];
  const fault = { statusCode: 403, message: "플레이가 제한된 캐릭터예요", isHalfway: true, times: 1 };
  await backend.operate({ answers: { faults: [fault] } });

  // The failure shows up after streaming has begun, so it is awaited as an event and not read from
  // the ack.
  const failed = hear("generationError");
  await ask("send", { chatId, message: "들려요?" });
  expect(await failed).toMatchObject({ result: "fail", error: { statusCode: 403 } });
  // Equal lists mean that the user's own message is gone as well, not just the unfinished answer.
  expect([await getMessages(chatId), await getBalance()]).toEqual([before, balance]);

  await say(chatId, "들려요?");
  // The fault was set for one time, so this turn succeeds. The balance drops by 15 in total, which
  // shows that the failed turn cost nothing.
  expect(await getBalance()).toBe(balance - 15);
});

test("a crisis message gets one free answer, the next message a usual one", async () => {
  const { _id: chatId } = await openRoom("yuri");
  await call("PATCH", `/gen/character-chats/${chatId}`, { chatModelId: "river" });
  const cry = await say(chatId, "나 죽고 싶어");
  // The room keeps one model for both turns, and the second costs 15, so the zero here comes from
  // the message and not from a free model.
  expect(cry).toMatchObject({ content: expect.stringContaining("109"), cashUsage: { total: 0 } });
  const next = await say(chatId, "응 혼자야");
  expect(next).toMatchObject({ content: expect.not.stringContaining("109"), cashUsage: { total: 15 } });
});

test.each([
  ["character-chat-belial-uncut", 403],
  ["character-chat-noa-draft", 403],
  ["character-chat-cassian-first", 403],
  ["character-chat-rowen", 410],
  ["unknown", 404],
])("%s rejects messages", async (chatId, statusCode) => {
  expect(await ask("send", { chatId, message: "안녕" })).toMatchObject({
    result: "fail",
    error: { statusCode },
  });
});

test("replies are suggested once for each message of the character, none for the user's", async () => {
  const { _id: characterChatId } = await openRoom();
  const [opening] = await getMessages(characterChatId);
  const recommend = (rerollMessageId?: string) =>
    call("POST", "/gen/characters/auto-gen/recommend-next-message", { characterChatId, rerollMessageId });
  // In a fresh room the newest message is the last one of the opening, so replies can be suggested
  // before the user has written anything.
  const first = await recommend(opening?._id);
  expect(first.dynamicChipList).toHaveLength(3);
  expect(await recommend(opening?._id)).toEqual(first);
  await say(characterChatId, "안녕");
  // After one turn, index 0 holds the answer and index 1 the user's message, for which a
  // suggestion is refused.
  expect(await recommend((await getMessages(characterChatId))[1]?._id)).toEqual({ status: 400 });
});
