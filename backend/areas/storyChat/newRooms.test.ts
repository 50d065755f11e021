/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { ChatMessagePage } from "@/features/storyChat/records";

/**
 * All tests share one backend and one account, so default settings changed in one test still hold
 * in the next, and the order of the tests matters.
 */
let backend: TestBackend;
let accessToken = "";
beforeAll(async () => {
  backend = await startBackend();
  ({ accessToken } = await backend.signIn());
});
afterAll(() => backend.stop());

/**
 * Unwraps `data` from the response. It is called `room` even where a path answers with something
 * else, such as a page of messages or a hint.
 */
async function send(method: string, path: string, body?: object, area = "/gen/v3/chats") {
  const response = await backend.request(method, `${area}${path}`, { body, token: accessToken });
  return { status: response.status, room: (await response.json()).data };
}

test("new rooms use the free model until the user chooses a model or the creator's recommendation", async () => {
  const storyId = "save-file-zero";
  expect((await send("POST", "", { storyId })).room.chatModelId).toBe("breeze");
  // Null stands for the creator's recommendation, which is "river" for this story.
  await send("POST", "/default-chat-setting", { chatModelId: null });
  expect((await send("POST", "", { storyId })).room.chatModelId).toBe("river");
  // Puts the default back, because the next test expects its first room to use "breeze".
  await send("POST", "/default-chat-setting", { chatModelId: "breeze" });
});

test("new rooms use the user's default model and representative profile; existing rooms keep theirs", async () => {
  // Opened before the defaults change, to show later that the change doesn't reach it.
  const { room: before } = await send("POST", "", { storyId: "winter-duke" });
  expect(before).toMatchObject({ chatModelId: "breeze", chatProfileId: "persona-1" });
  await send("POST", "/default-chat-setting", { chatModelId: "aurora" });
  await send("PATCH", "/persona-2", { isRepresentative: true }, "/tavio/profiles/profile-jiu/chat-profiles");
  const { room } = await send("POST", "", { storyId: "winter-duke" });
  expect(room).toMatchObject({ chatModelId: "aurora", chatProfileId: "persona-2" });
  // The answer to a rename contains the whole room, so it also shows the model and profile that
  // were kept.
  const { room: still } = await send("PATCH", `/${before._id}`, { title: "먼저" });
  expect(still).toMatchObject({ chatModelId: "breeze", chatProfileId: "persona-1" });
});

test("new rooms use the user's default note; a long note stays extended", async () => {
  const userNote = { content: "나는 왼손잡이다.", isExtend: false };
  await send("POST", "/default-chat-setting", { userNote });
  const { room } = await send("POST", "", { storyId: "winter-duke" });
  expect(room.story.userNote).toEqual(userNote);

  // 1200 characters are too many for a usual note but fit an extended one, so only `isExtend`
  // decides between the two requests.
  const long = { content: "가".repeat(1200), isExtend: true };
  expect((await send("PATCH", `/${room._id}`, { userNote: { ...long, isExtend: false } })).status).toBe(400);
  expect((await send("PATCH", `/${room._id}`, { userNote: long })).room.story.userNote).toEqual(long);

  // 2500 characters exceed even the extended length until the flag below raises the maximum to
  // 3000; the same request then passes.
  const longer = { userNote: { ...long, content: "가".repeat(2500) } };
  expect((await send("PATCH", `/${room._id}`, longer)).status).toBe(400);
  const payload = { pebbitQuantity: 10, maxLength: 3000 };
  await backend.operate({ flags: { "contents-fe-usernote": { isOn: true, payload } } });
  expect((await send("PATCH", `/${room._id}`, longer)).status).toBe(200);
});

test("a room with an unknown starting set uses one of its story", async () => {
  const open = async (baseSetId: unknown) =>
    (await send("POST", "", { storyId: "winter-duke", baseSetId })).room.story;
  const first = await open(undefined);
  // An unknown name, a number and an object must each lead to the same set as no choice at all.
  for (const odd of ["nowhere", 7, {}]) expect((await open(odd)).baseSetId).toBe(first.baseSetId);
});

test("edited messages have the same maximum length as new ones; answers have a higher one", async () => {
  const path = "/chat-winter-duke/messages";
  const { messages } = (await send("GET", `${path}?limit=20`)).room as ChatMessagePage;
  // Edits the first message of the role on the page and gives back just the status.
  const edit = async (role: string, length: number) => {
    const message = messages.find((each) => each.role === role);
    return (await send("PATCH", `${path}/${message?._id}`, { message: "가".repeat(length) })).status;
  };
  // Tests both sides of the limit: 2000 is the longest text allowed for a user's message.
  expect([await edit("user", 2000), await edit("user", 2001)]).toEqual([200, 400]);
  // 5000 would be too long for a user's message, so this shows that the role chooses the limit.
  expect([await edit("assistant", 5000), await edit("assistant", 50_000)]).toEqual([200, 400]);
});

// The last answer of this seeded room has reached its ending.
test("there are no hints for reached endings", async () => {
  const { room } = await send("GET", "/chat-class-3-7/endings/hints/latest");
  expect(room).toBeNull();
});
