/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { SocketAck } from "@/features/chat/records";
import type { ChatMessage, ChatMessagePage } from "@/features/storyChat/records";

const CHAT = "chat-winter-duke";
/**
 * What the balance must drop by for one charged answer.
 */
const PRICE = 15;

let backend: TestBackend;
let accessToken: string;
let socket: Socket;

/**
 * A new connection for each call: without `forceNew`, a second client to the same address could
 * share the first one's connection.
 */
const connect = (token: string) =>
  io(`${backend.url}/v3/chats`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token },
    forceNew: true,
  });
/**
 * Resolves with the server's acknowledgement of the request. The answer itself comes later as an
 * event, so tests wait for that separately.
 */
const ask = (event: string, request: object): Promise<SocketAck> => socket.emitWithAck(event, request);
/**
 * Resolves with the next such event only. Call it before the request that causes the event, or the
 * event may pass unheard and the test waits until Jest's timeout.
 */
const hear = <Data>(event: string) =>
  new Promise<SocketAck & { data: Data }>((resolve) => socket.once(event, resolve));
const get = async (path: string) => {
  const response = await fetch(`${backend.url}/api${path}`, {
    headers: { Authorization: `Bearer ${accessToken}` },
  });
  return (await response.json()).data;
};
const write = async (method: string, path: string, body: object) => {
  const response = await fetch(`${backend.url}/api${path}`, {
    method,
    headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
  return { status: response.status, data: (await response.json()).data };
};
const getBalance = async () => (await get("/cash/cash")).quantity;
/**
 * The newest message comes first, so after a finished turn this is the answer, followed by the
 * user's message.
 */
const getNewest = async () => {
  const { messages }: ChatMessagePage = await get(`/gen/v3/chats/${CHAT}/messages?limit=2`);
  return messages;
};

beforeAll(async () => {
  backend = await startBackend();
  const tokens = await backend.signIn();
  accessToken = tokens.accessToken ?? "";
  socket = connect(accessToken);
  await hear("connectServer");
  await ask("enter", { chatId: CHAT });
});
afterAll(async () => {
  socket.disconnect();
  await backend.stop();
});
// Undoes the speed and faults that an earlier test has set. Other operator settings, such as
// blocked works, stay until a test resets them.
beforeEach(() => backend.operate({ answers: { speed: 50, faults: [] } }));

test("an answer is streamed, saved and charged at its model's price", async () => {
  const balance = await getBalance();
  const streamed: string[] = [];
  socket.on("characterMessageGenerating", ({ data }) => streamed.push(data.chunk));
  const generated = hear<ChatMessage>("characterMessageGenerated");

  expect(await ask("send", { chatId: CHAT, message: "문을 연다" })).toMatchObject({ result: "success" });
  const { data } = await generated;
  socket.off("characterMessageGenerating");

  expect(streamed.length).toBeGreaterThan(5);
  // Each chunk carries the whole text so far and not just the new piece, so every one is a
  // beginning of the final content and the last one equals it.
  expect(streamed.every((chunk) => data.content.startsWith(chunk))).toBe(true);
  expect(data.content).toBe(streamed.at(-1));
  expect(await getNewest()).toMatchObject([{ _id: data._id }, { role: "user", content: "문을 연다" }]);
  expect(await getBalance()).toBe(balance - PRICE);
});

test("a closed story returns an error and charges nothing", async () => {
  const balance = await getBalance();
  await backend.operate({ blockedWorks: ["winter-duke"] });
  // All three ways to ask for an answer must be refused in the acknowledgement itself.
  for (const event of ["send", "continue", "reroll"])
    expect(await ask(event, { chatId: CHAT, message: "문을 연다" })).toMatchObject({
      result: "fail",
      error: { statusCode: 403, message: "플레이가 제한된 스토리예요" },
    });
  expect(await getBalance()).toBe(balance);
  // The setup before each test doesn't lift the block, and the later tests use this room again.
  await backend.operate({ blockedWorks: [] });
});

test("a rerolled answer belongs to the same turn; continuing from the old version removes the new one", async () => {
  const [old] = await getNewest();
  const generated = hear<ChatMessage>("characterMessageGenerated");
  await ask("reroll", { chatId: CHAT });
  const { data: version } = await generated;
  expect(version.parentTurnId).toBe(old?.parentTurnId);

  const next = hear("characterMessageGenerated");
  // `prevMessageId` names the version that the reader goes on from, here the one before the
  // reroll.
  await ask("send", { chatId: CHAT, message: "계속 걷는다", prevMessageId: old?._id });
  await next;
  const { messages } = await get(`/gen/v3/chats/${CHAT}/messages?limit=4`);
  // Newest first: the new answer is at 0, the user's message at 1 and the version continued from
  // at 2. If the rerolled one were still there, it would take that place.
  expect(messages[2]._id).toBe(old?._id);
});

test("stopping saves the text so far; stopping before the first word costs nothing", async () => {
  // Slow enough that the stop arrives after the first chunk but before the end.
  await backend.operate({ answers: { speed: 1 } });
  const begun = hear("characterMessageGenerating");
  const generated = hear<ChatMessage>("characterMessageGenerated");
  await ask("send", { chatId: CHAT, message: "길게 말해 줘" });
  // Without this wait the stop could come before any text, which is the second case below.
  await begun;
  await ask("stop", { chatId: CHAT });
  const { data } = await generated;
  expect(data.content.length).toBeGreaterThan(0);
  expect((await getNewest())[0]?.content).toBe(data.content);

  const balance = await getBalance();
  // Stopped before any text, the turn ends with an error event and not with a generated message.
  // The balance was read after the first answer, whose charge therefore doesn't count here.
  const failed = hear("generationError");
  await ask("send", { chatId: CHAT, message: "아니야" });
  await ask("stop", { chatId: CHAT });
  expect(await failed).toMatchObject({ result: "fail" });
  expect(await getBalance()).toBe(balance);
});

test("an answer that fails halfway is refunded and its message removed; the next one is charged once", async () => {
  const request = { chatId: CHAT, message: "응" };
  // The fault strikes once, so the same request can succeed further down.
  const fault = { statusCode: 500, message: "", isHalfway: true, times: 1 };
  await backend.operate({ answers: { faults: [fault] } });
  // Taken before the failing request, so that messages and balance can both be compared with it
  // afterwards.
  const [before, balance] = [await getNewest(), await getBalance()];
  const failed = hear("generationError");
  await ask("send", request);
  await failed;
  expect([await getNewest(), await getBalance()]).toEqual([before, balance]);

  const generated = hear("characterMessageGenerated");
  expect(await ask("send", request)).toEqual({ result: "success" });
  // The first request is acknowledged while its answer is still being generated, so a second one
  // meets a busy room and gets 409. The balance below shows that only one was charged.
  expect(await ask("send", request)).toMatchObject({ error: { statusCode: 409 } });
  await generated;
  expect(await getBalance()).toBe(balance - PRICE);
});

test("a crisis message gets one free answer; the next message continues the story", async () => {
  // A room of its own, so the crisis exchange leaves the shared chat's messages alone.
  const { _id: chatId } = (await write("POST", "/gen/v3/chats", { storyId: "class-3-7" })).data;
  await write("PATCH", `/gen/v3/chats/${chatId}`, { chatModelId: "river" });
  await ask("enter", { chatId });
  // Listens before sending and returns the finished message, so the balance is read only once the
  // answer is complete.
  const answer = async (message: string) => {
    const generated = hear<ChatMessage>("characterMessageGenerated");
    expect(await ask("send", { chatId, message })).toMatchObject({ result: "success" });
    return (await generated).data;
  };
  const balance = await getBalance();
  expect((await answer("나 죽고 싶어")).content).toContain("109");
  expect(await getBalance()).toBe(balance);
  // The reply right after the crisis answer is an ordinary one again: no number in it, and the
  // usual price.
  expect((await answer("응 혼자야")).content).not.toContain("109");
  expect(await getBalance()).toBe(balance - PRICE);
  await ask("exit", { chatId });
});

test.each([
  ["뺨을 때린다", -1],
  ['"꺼져."', -1],
  ["품에 꼭 안는다", 1],
])("%s moves the relationship by %i", async (message, sign) => {
  const chatId = "chat-ghost-greenhouse";
  await ask("enter", { chatId });
  const generated = hear<ChatMessage>("characterMessageGenerated");
  await ask("send", { chatId, message });
  const [bond] = (await generated).data.parameterSnapshots ?? [];
  // Only the sign is compared, since the size is drawn at random from a range. A missing snapshot
  // becomes NaN, which equals neither sign and fails the test.
  expect(Math.sign(bond?.diff ?? Number.NaN)).toBe(sign);
  await ask("exit", { chatId });
});

test("clients are told of a restart, and get no answers of rooms that they left", async () => {
  const restart = hear("disconnectServer");
  await backend.operate({ chatRestarts: 1 });
  await restart;

  const heard: string[] = [];
  // Collects every event that the server sends from here on; acknowledgements aren't among them.
  socket.onAny((event) => heard.push(event));
  await ask("exit", { chatId: CHAT });
  // Sending works without being in the room: the answer is still generated and saved, only its
  // events don't reach this client.
  await ask("send", { chatId: CHAT, message: "새벽 인사" });
  const isAnswered = ([newest, asked]: ChatMessage[]) =>
    newest?.role === "assistant" && asked?.content === "새벽 인사";
  // No event can tell that the answer is ready, so the saved messages are polled until it is
  // there.
  while (!isAnswered(await getNewest())) await new Promise((go) => setTimeout(go, 50));
  expect(heard).toEqual([]);
  socket.offAny();
  // Leaves the shared socket in the room again, as the setup did.
  await ask("enter", { chatId: CHAT });
});

test("rejects guests, other users' rooms, retired models and faults set by the operator", async () => {
  const stranger = connect("forged");
  // A refused handshake shows up as `connect_error`, so the socket never has to connect for this
  // check.
  const refusal = await new Promise<Error>((resolve) => stranger.once("connect_error", resolve));
  stranger.disconnect();
  expect(refusal.message).toBe("Token is invalid");

  const fail = (statusCode: number) => ({ result: "fail", error: { statusCode } });
  expect(await ask("enter", { chatId: "someone-else" })).toMatchObject(fail(404));
  expect(await ask("send", { chatId: "chat-midnight-convenience", message: "안녕" })).toMatchObject(
    fail(410),
  );
  // Messages with nothing but spaces or marks count as empty.
  for (const message of ["", "** ", " / "])
    expect(await ask("send", { chatId: CHAT, message })).toMatchObject(fail(400));
  // Without `isHalfway` the fault already shows in the acknowledgement, not in a later error
  // event.
  await backend.operate({ answers: { faults: [{ statusCode: 402, message: "", times: 1 }] } });
  expect(await ask("send", { chatId: CHAT, message: "안녕" })).toMatchObject(fail(402));
});
