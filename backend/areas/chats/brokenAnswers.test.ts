/** @jest-environment node */
import { openSession } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { SocketAck } from "@/features/chat/records";
import type { ChatMessage } from "@/features/storyChat/records";
import { type Backend, createBackend } from "../../createBackend";
import { createEpilogues } from "../endings/epilogues";
import { createMember } from "../partyChat/parties";

// The backend runs in this process, so that its functions can be broken.
let backend: Backend;
/**
 * Filled by `enter`, so that a test's connections can be closed even if the test fails midway.
 */
const sockets: Socket[] = [];

/**
 * Signs a user in, connects to a namespace and enters a room, waiting for the server's greeting
 * before it asks to enter. The returned functions send an event with the room's fields added, or
 * wait for the next event of a name.
 */
async function enter(namespace: string, room: object, who = "jiu") {
  const { accessToken: token } = await openSession(backend.url, `user-${who}`);
  const path = "/gateway/socket.io";
  const socket = io(backend.url + namespace, { path, transports: ["websocket"], auth: { token } });
  sockets.push(socket);
  await new Promise((resolve) => socket.once("connectServer", resolve));
  await socket.emitWithAck("enter", room);
  return {
    ask: (event: string, message?: string, more?: object): Promise<SocketAck> =>
      socket.emitWithAck(event, { ...room, message, ...more }),
    // Starts listening when called, not when awaited, so call it before the action that triggers
    // the event, or the event can be missed.
    hear: (event: string) => new Promise<SocketAck>((resolve) => socket.once(event, resolve)),
  };
}
const getBalance = () => backend.world.wallets.balanceOf("user-jiu");
const FAILURE = { error: { statusCode: 500, message: "답변을 쓰지 못했어요" } };

beforeAll(async () => {
  backend = await createBackend();
  backend.world.operator.set({ partyCompanions: 0, answers: { speed: 200 } } as object);
});
beforeEach(() => void jest.spyOn(console, "error").mockImplementation(() => {}));
afterEach(() => {
  // `splice(0)` empties the list while handing it over, so the next test starts with no old
  // sockets.
  for (const socket of sockets.splice(0)) socket.disconnect();
  jest.restoreAllMocks();
});
afterAll(() => backend.close());

/**
 * Makes the operator's fault check throw when it is asked halfway through an answer; other calls
 * reach the real function. The original is taken beforehand, since calling it through `operator`
 * inside the mock would recurse endlessly. It is called detached, so it must not depend on `this`.
 */
function breakAnswers() {
  const { operator } = backend.world;
  const take = operator.takeGenerationFault;
  return jest.spyOn(operator, "takeGenerationFault").mockImplementation((when) => {
    if (when?.isHalfway) throw new Error("Broken on purpose");
    return take(when);
  });
}

// The rooms are given as functions because this table is read while the tests are being defined,
// before `beforeAll` has created the backend.
test.each([
  ["/v3/chats", () => "chat-winter-duke"],
  [
    "/v1/character/chats",
    () => {
      const { characterChats, catalogue } = backend.world;
      const character = catalogue.characters.get("seoha");
      return character
        ? characterChats.open({ userId: "user-jiu", character, chatModelId: "aurora" })._id
        : "";
    },
  ],
])("a broken answer in %s is reported and refunded, and the next one succeeds", async (namespace, open) => {
  const room = await enter(namespace, { chatId: open() });
  const balance = getBalance();
  const breaking = breakAnswers();
  const failed = room.hear("generationError");
  await room.ask("send", "문을 연다");
  expect(await failed).toMatchObject(FAILURE);
  // Equal to the balance before sending, so whatever the message cost has been given back.
  expect(getBalance()).toEqual(balance);

  // Restores only the fault check; `console.error` stays silent until the test ends.
  breaking.mockRestore();
  const answered = room.hear("characterMessageGenerated");
  expect(await room.ask("send", "문을 연다")).toEqual({ result: "success" });
  await answered;
  // Shows that a successful answer does cost something, without which the refund check above would
  // prove nothing.
  expect(getBalance()).not.toEqual(balance);
});

test("a party with a broken answer is refunded and can retry for free", async () => {
  const { catalogue, parties } = backend.world;
  const story = catalogue.stories.get("lighthouse-42");
  if (!story) throw new Error("No such story");
  const { _id: partyChatId } = parties.add({
    story,
    title: "등대",
    visibility: "public",
    maxMemberCount: 2,
    chatModelId: "megatalk",
    status: "playing",
    members: [
      createMember({
        userId: "user-jiu",
        role: "manager",
        profile: { nickname: "지우", profileImageUrl: "" },
      }),
      createMember({ userId: "user-haneul", profile: { nickname: "하늘", profileImageUrl: "" } }),
    ],
  });
  const host = await enter("/party-chats", { partyChatId });
  const guest = await enter("/party-chats", { partyChatId }, "haneul");
  const balance = getBalance();
  const breaking = breakAnswers();
  // The guest listens although the host's balance is checked, which shows that the failure reaches
  // the other member as well.
  const failed = guest.hear("generationError");
  await host.ask("sendPlayingMessage", "불을 켠다");
  // The host has already paid at this point, before the guest writes, so the equal balance below
  // can only come from a refund.
  expect(getBalance()).not.toEqual(balance);
  await guest.ask("sendPlayingMessage", "문을 연다");
  expect(await failed).toMatchObject(FAILURE);
  expect(getBalance()).toEqual(balance);

  breaking.mockRestore();
  const answered = guest.hear("playingCharacterMessageGenerated");
  expect(await host.ask("retry")).toEqual({ result: "success" });
  await answered;
  // The retry was answered, yet the balance still equals the one before the first message.
  expect(getBalance()).toEqual(balance);
});

test("a broken epilogue is reported and can be retried", async () => {
  const chatId = "chat-ghost-greenhouse";
  const room = await enter("/v3/chats", { chatId });
  // Breaks the step that stores the epilogue, not the answer itself. The spy works because `part`
  // hands the test the same object that the backend uses.
  const breaking = jest.spyOn(backend.world.part(createEpilogues), "add").mockImplementation(() => {
    throw new Error("Broken on purpose");
  });
  const failed = room.hear("epilogueGenerationError");
  await room.ask("send", "문을 연다");
  const { data } = await failed;
  // The failure carries the message that reached the ending, and its id is what the retry below
  // has to name.
  expect(data).toMatchObject({ endingInfo: { isReached: true } });

  breaking.mockRestore();
  const written = room.hear("epilogueGenerated");
  await room.ask("regenerateEpilogue", undefined, { messageId: (data as ChatMessage)._id });
  expect(await written).toMatchObject({ result: "success" });
});
