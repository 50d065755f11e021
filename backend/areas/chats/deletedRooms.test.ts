/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { SocketAck } from "@/features/chat/records";

/**
 * One backend and one signed-in account serve all the tests, so spending carries over from one to
 * the next. Each test therefore compares with a balance that it has read itself.
 */
let backend: TestBackend;
let token: string;
let socket: Socket;

/**
 * Unwraps the `data` of the answer without checking the status: `fetch` doesn't reject on an error
 * status, so a refused request doesn't throw by itself.
 */
async function call(method: string, path: string, body?: object) {
  const answer = await fetch(`${backend.url}/api${path}`, {
    method,
    headers: { Authorization: `Bearer ${token}`, ...(body && { "Content-Type": "application/json" }) },
    body: body && JSON.stringify(body),
  });
  return (await answer.json()).data;
}
const getBalance = async () => (await call("GET", "/cash/cash")).quantity;
const setSpeed = (speed: number) => backend.operate({ storyteller: { speed } });
/**
 * Listens from the moment it is called, so the promise must be made before the request that
 * triggers the event; a later listener would miss it.
 */
const hear = (event: string) => new Promise<SocketAck>((resolve) => socket.once(event, resolve));
/**
 * Replaces the shared socket that `hear` and the cleanup after each test use, so it has to run
 * before either.
 */
const connect = (namespace: string) => {
  socket = io(backend.url + namespace, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token },
  });
};

beforeAll(async () => {
  backend = await startBackend();
  token = (await backend.signIn()).accessToken ?? "";
});
afterEach(() => socket.disconnect());
afterAll(() => backend.stop());

const STORIES = "/gen/v3/chats";
const CHARACTERS = "/gen/character-chats";

// The last column is a function because the deleting request needs the chat's id, which is known
// only once the test has created the chat.
test.each<[string, string, object, (chatId: string) => [method: string, path: string, body?: object]]>([
  ["/v3/chats", STORIES, { storyId: "class-3-7" }, (id) => ["DELETE", `${STORIES}/${id}`]],
  ["/v3/chats", STORIES, { storyId: "class-3-7" }, (id) => ["POST", `${STORIES}/delete`, { chatIds: [id] }]],
  ["/v1/character/chats", CHARACTERS, { characterId: "seoha" }, (id) => ["DELETE", `${CHARACTERS}/${id}`]],
])(
  "what is being made in a room of %s ends with it and is given back; what was answered stays paid",
  async (namespace, path, work, remove) => {
    const { _id: chatId } = await call("POST", path, work);
    await call("PATCH", `${path}/${chatId}`, { chatModelId: "river" });
    connect(namespace);
    await hear("connectServer");
    await socket.emitWithAck("enter", { chatId });
    const balance = await getBalance();
    await setSpeed(200);
    const answered = hear("characterMessageGenerated");
    await socket.emitWithAck("send", { chatId, message: "문을 연다" });
    const { _id: messageId } = (await answered).data as { _id: string };

    // Slow from here on, so that the picture and the second answer are still unfinished when the
    // room is deleted.
    await setSpeed(1);
    const type = path === STORIES ? "story" : "character";
    await call("POST", "/gen/situation-images/generate", { type, chatId, messageId });
    const begun = hear("characterMessageGenerating");
    await socket.emitWithAck("send", { chatId, message: "창문을 연다" });
    await begun;
    // The finished answer, the picture and the running answer are all paid by now: 15 + 90 + 15 =
    // 120.
    expect(await getBalance()).toBe(balance - 15 - 90 - 15);

    const stopped = hear("generationError");
    await call(...remove(chatId));
    expect(await getBalance()).toBe(balance - 15);
    expect(await stopped).toMatchObject({ error: { statusCode: 409 } });
    // Read again after the stopped answer has reported its end: a second refund at that point
    // would raise the balance above this.
    expect(await getBalance()).toBe(balance - 15);
  },
);

test("a game's turn ends with its character, and whoever plays elsewhere hears of it", async () => {
  const characterCardId = "card-danbi";
  connect("/games");
  await socket.emitWithAck("enter", { characterCardId });
  const balance = await getBalance();
  await socket.emitWithAck("watch", { characterCardId });
  expect(await getBalance()).toBe(balance - 55);
  const told = hear("roomChanged");
  await call("DELETE", `/tavio/games/starlight-chronicle/character-cards/${characterCardId}`);
  await told;
  expect(await getBalance()).toBe(balance);
});
