/** @jest-environment node */
import { randomUUID } from "node:crypto";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { CollectedEnding } from "@/features/collectedEndings/records";
import type { ChatMessage } from "@/features/storyChat/records";
import type { WorkText } from "./WorkText";

/**
 * Set in `beforeAll`, so only hooks and tests can use it. All tests share this backend, which is
 * why each of them publishes under a fresh random id.
 */
let backend: TestBackend;
/**
 * Access tokens by the short names below; `call` and `enter` look them up there.
 */
const tokens: Record<string, string> = {};
const AUTHOR = "jiu";
const READER = "haneul";

/**
 * Reads the JSON before it checks the status, so an endpoint must answer with JSON even when it
 * fails. An error status throws, so a call whose result is ignored still fails the test.
 */
async function call(who: string, method: string, path: string, body?: object) {
  const response = await backend.request(method, path, { body, token: tokens[who] });
  const { data } = await response.json();
  if (!response.ok) throw new Error(`${path}: ${response.status}`);
  return data;
}

type Draft = { id: string; type: "story" | "character" };

/** Changes the draft and publishes it. */
async function publish({ id, type }: Draft, change: Partial<WorkText>) {
  const path = `/tavio/builder/works/${id}`;
  // Starts from the current text, so a test names only the fields it changes. A given list
  // replaces the whole old one: `endings` with one entry removes the others.
  const { text } = await call(AUTHOR, "GET", `${path}?type=${type}`);
  const body = { type, text: { ...text, ...change } };
  await call(AUTHOR, "PUT", path, body);
  await call(AUTHOR, "POST", `${path}/publish`, { type });
  // Reads the text again instead of returning what was sent, so that the test gets it as the
  // server holds it. The first suite sends the endings from here back later.
  return (await call(AUTHOR, "GET", `${path}?type=${type}`)).text as WorkText;
}

/**
 * A single line for each person lets a test tell by the answer which version of the work is
 * speaking.
 */
const person = (name: string, line: string) => ({
  name,
  tone: "polite" as const,
  manner: "",
  lines: [line],
});

/**
 * Collected so that `afterAll` can close them.
 */
const sockets: Socket[] = [];
async function enter(namespace: string, chatId: string) {
  const options = {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: tokens[READER] },
  };
  // With `forceNew` each call has a connection of its own instead of sharing the client's cached
  // one for this address.
  const socket = io(`${backend.url}/${namespace}`, { ...options, forceNew: true });
  sockets.push(socket);
  // Hears only events that arrive after the call, and only the first, so call it before the action
  // that causes the event. It has no time limit of its own.
  const waitForEvent = (event: string) =>
    new Promise<{ data: ChatMessage }>((resolve) => socket.once(event, resolve));
  await waitForEvent("connectServer");
  await socket.emitWithAck("enter", { chatId });
  return {
    waitForEvent,
    // Returns only the server's acknowledgement, for messages that are expected to fail:
    // `sendAndWait` would wait for an answer that never comes.
    send: (message: string) => socket.emitWithAck("send", { chatId, message }),
    async sendAndWait(message: string) {
      // Listens before sending, or a quick answer could be missed.
      const answer = waitForEvent("characterMessageGenerated");
      await socket.emitWithAck("send", { chatId, message });
      return (await answer).data.content;
    },
  };
}

beforeAll(async () => {
  backend = await startBackend();
  for (const who of [AUTHOR, READER]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => {
  // Clients go first, so that no connection is open when the backend stops.
  for (const socket of sockets) socket.disconnect();
  return backend.stop();
});

describe("changing a story that has open rooms", () => {
  const story: Draft = { id: randomUUID(), type: "story" };
  // These three are set in `beforeAll` and shared by both tests, which build on each other: the
  // second needs the room that the first has updated.
  let endings: WorkText["endings"];
  let playing: string;
  let finished: string;

  const getRoom = (id: string) => call(READER, "GET", `/gen/v3/chats/${id}`);
  // Takes the snapshot from the room itself, so the list follows the version that the room is on.
  async function getCollection(roomId: string): Promise<CollectedEnding[]> {
    const { snapshotId, baseSetId } = (await getRoom(roomId)).story;
    const path = `/tavio/collected-endings/story-snapshots/${snapshotId}/base-sets/${baseSetId}/endings`;
    return (await call(READER, "GET", path)).endings;
  }
  const listNames = async (roomId: string) =>
    (await getCollection(roomId)).map(({ name, isCollected }) => `${name}${isCollected ? " ✓" : ""}`);

  beforeAll(async () => {
    ({ endings } = await publish(story, {
      name: "막차가 끊긴 항구",
      teaser: "첫 배를 기다린다",
      situation: "범인은 오선주다.",
      opening: "항구에 불이 꺼졌다.",
      cast: [person("한무영", "표는 제가 가지고 있어요.")],
      endings: [{ id: "", name: "첫 배", text: "첫 배가 떠났다." }],
    }));
    // Two rooms on the first version: one plays on and gets updates, the other reaches the ending
    // and is never updated.
    for (let count = 0; count < 2; count += 1)
      await call(READER, "POST", "/gen/v3/chats", { storyId: story.id });
    const { chats } = await call(READER, "GET", "/gen/v3/chats");
    [playing, finished] = chats.map(({ _id }: { _id: string }) => _id);
    // Reach the ending in one answer.
    await backend.operate({ answers: { speed: 500, length: 50 } });
    const room = await enter("v3/chats", finished);
    // Waiting starts before the message is sent, since the epilogue may come together with the
    // answer.
    const epilogue = room.waitForEvent("epilogueGenerated");
    await room.sendAndWait("표를 달라고 한다");
    await epilogue;
    // Back to short answers, so that later messages don't run through the story at once.
    await backend.operate({ answers: { length: 1 } });
  });

  test("open rooms keep their version until the user updates them", async () => {
    const { sendAndWait } = await enter("v3/chats", playing);
    // Changes fields that rooms play with, so a new version is due. Spreading the old `endings`
    // keeps the id of the first one, by which it can be recognised later.
    await publish(story, {
      situation: "",
      cast: [person("박순례", "표는 내가 찢었소.")],
      endings: [{ id: "", name: "화재", text: "항구가 탔다." }, ...endings],
    });
    expect(await sendAndWait("한무영은 어디 있어?")).not.toContain("박순례");
    expect(await getRoom(playing)).toMatchObject({
      updateInfo: { fromVersion: 1, toVersion: 2, isForceRequired: false },
      story: { startingSet: { playGuide: "범인은 오선주다." } },
    });
    // The tick was earned in the other room: collected endings count for the reader, not for one
    // room. The new ending is absent until the update.
    expect(await listNames(playing)).toEqual(["첫 배 ✓"]);

    await call(READER, "POST", `/gen/v3/chats/${playing}/snapshot/apply`, {});
    expect(await sendAndWait("표는 어디 있어?")).toContain("박순례");
    const { updateInfo, story: played } = await getRoom(playing);
    expect(updateInfo.fromVersion).toBe(2);
    // An emptied situation is stored as undefined, not as an empty string.
    expect(played.startingSet.playGuide).toBeUndefined();
    expect(await listNames(playing)).toEqual(["화재", "첫 배 ✓"]);
  });

  test("collected endings stay the same when the ending is renamed or removed and the story closed or deleted", async () => {
    // This room stays on its old version, so its entry must remain exactly equal through all the
    // changes below.
    const [before] = await getCollection(finished);
    const other = { id: "", name: "안개", text: "안개가 걷혔다." };
    // Only the name changes; the id stays, so it is still the same ending.
    await publish(story, { endings: endings.map((ending) => ({ ...ending, name: "마지막 배" })) });
    expect(await getCollection(finished)).toEqual([before]);
    await publish(story, { endings: [other], teaser: "안개를 기다린다" });
    await call(READER, "POST", `/gen/v3/chats/${playing}/snapshot/apply`, {});
    // The collected ending stays in the updated room although the story no longer has it, and
    // under the name it had when reached. The one that was never collected is gone.
    expect(await listNames(playing)).toEqual(["안개", "첫 배 ✓"]);

    // For adults only, then deleted: messages fail without costs, and the collection stays.
    const { send } = await enter("v3/chats", playing);
    const { quantity } = await call(READER, "GET", "/cash/cash");
    // Functions rather than promises, so that the story is deleted only after the checks for the
    // first step are done.
    for (const close of [
      () => publish(story, { isAdult: true }),
      () => call(AUTHOR, "DELETE", `/tavio/content/story-${story.id}`),
    ]) {
      await close();
      expect(await send("안개 속으로 걷는다")).toMatchObject({ result: "fail" });
      expect((await call(READER, "GET", "/cash/cash")).quantity).toBe(quantity);
      expect(await getCollection(finished)).toEqual([before]);
    }
    const { snapshotId } = (await getRoom(finished)).story;
    const path = `/tavio/collected-endings/story-snapshots/${snapshotId}/base-endings/${before?.baseEndingId}/epilogues`;
    // The text of the epilogue can still be read after the deletion, with a mark that the ending
    // is gone.
    expect((await call(READER, "GET", path)).list).toMatchObject([
      { title: "첫 배", content: "첫 배가 떠났다.", isDeletedEnding: true },
    ]);
  });
});

test("an ending shows its rank and that it was removed, and only rooms that reached it show its name", async () => {
  const story: Draft = { id: randomUUID(), type: "story" };
  await publish(story, {
    name: "등대지기의 휴일",
    teaser: "하루만 쉬기로 했다",
    opening: "등대에 불이 꺼졌다.",
    cast: [person("한무영", "불은 제가 켤게요.")],
    endings: [{ id: "", name: "새벽", text: "날이 밝았다." }],
  });
  const room = await call(READER, "POST", "/gen/v3/chats", { storyId: story.id });
  // Kept to show that the next change, of tags and intro, creates no version: for stories both
  // fields belong to the page only.
  const { updateInfo } = await call(READER, "GET", `/tavio/stories/${story.id}`);
  await publish(story, { tags: ["등대"], intro: "하루만 쉬는 이야기예요." });
  expect((await call(READER, "GET", `/tavio/stories/${story.id}`)).updateInfo).toEqual(updateInfo);
  // Removes the ending before anyone has reached it. The room was opened earlier and can still get
  // there.
  await publish(story, { endings: [{ id: "", name: "안개", text: "안개가 걷혔다." }] });

  const { waitForEvent, sendAndWait } = await enter("v3/chats", room._id);
  // A short answer first, so that the room has messages from before the ending.
  await sendAndWait("계단을 오른다");
  await backend.operate({ answers: { length: 50 } });
  const epilogue = waitForEvent("epilogueGenerated");
  await sendAndWait("불을 켠다");
  const { endingInfo } = (await epilogue).data;
  await backend.operate({ answers: { length: 1 } });
  expect(endingInfo?.epilogue).toMatchObject({
    title: "새벽",
    isDeletedEnding: true,
    primaryEndingCard: { clearRanking: "FIRST" },
  });

  const path = `/gen/v3/chats/${room._id}`;
  const { messages } = await call(READER, "GET", `${path}/messages`);
  const ids = messages.map(({ _id }: ChatMessage) => _id);
  // Branches once from the newest message, after the ending, and once from the first, before it.
  // With the original that makes three rooms: two show the name and one doesn't.
  for (const messageId of [ids.at(-1), ids[0]]) await call(READER, "POST", `${path}/branch`, { messageId });
  const { chats } = await call(READER, "GET", "/gen/v3/chats?limit=3");
  const names = chats.map(({ endingName }: { endingName?: string }) => endingName ?? "");
  // Sorted because the order of the rooms isn't tested here; the empty name comes first.
  expect(names.sort()).toEqual(["", "새벽", "새벽"]);
});

test("a character's open room keeps its version until the user updates it", async () => {
  const character: Draft = { id: randomUUID(), type: "character" };
  await publish(character, {
    name: "윤슬",
    teaser: "늦으면 삐친다",
    target: "여성향",
    cover: "/cdn/people/jiu.webp",
    opening: "왔어요?",
    intro: "비밀은 등대에 있다.",
    cast: [{ ...person("윤슬", "등대는 제가 켰어요."), tone: "casual" }],
  });
  const room = await call(READER, "POST", "/gen/character-chats", { characterId: character.id });
  const change = {
    name: "한결",
    intro: "",
    cast: [person("한결", "등대는 꺼졌어요.")],
    note: "말투가 바뀌었어요.",
  };
  // A repeated request creates no second version.
  for (const _time of [1, 2]) await publish(character, change);
  // Version 2, not 3, shows that the second request changed nothing. The target chosen as `여성향`
  // comes out as `female`.
  const page = await call(READER, "GET", `/tavio/characters/${character.id}`);
  expect(page).toMatchObject({
    target: "female",
    updateInfo: { version: 2, releaseNote: "말투가 바뀌었어요." },
  });

  const path = `/gen/character-chats/${room._id}`;
  const offered = await call(READER, "GET", path);
  expect(offered).toMatchObject({
    title: "윤슬",
    character: { name: "윤슬" },
    updateInfo: { fromVersion: 1, toVersion: 2 },
  });
  const { sendAndWait } = await enter("v1/character/chats", room._id);
  // The old line proves that the room still speaks with its first version; the new line comes only
  // after the update.
  expect(await sendAndWait("등대는?")).toContain("등대는 제가 켰어요.");
  await call(READER, "POST", `${path}/snapshot/apply`, {});
  expect(await sendAndWait("등대는?")).toContain("등대는 꺼졌어요.");
  expect(await call(READER, "GET", path)).toMatchObject({ title: "한결", character: { name: "한결" } });

  // A title set by the reader stays when an update changes the character's name, while the default
  // title above followed the name.
  await call(READER, "PATCH", path, { title: "등대 사람" });
  await publish(character, { name: "윤슬" });
  await call(READER, "POST", `${path}/snapshot/apply`, {});
  expect(await call(READER, "GET", path)).toMatchObject({ title: "등대 사람", character: { name: "윤슬" } });
});
