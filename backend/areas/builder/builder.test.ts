/** @jest-environment node */
import { randomUUID } from "node:crypto";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io } from "socket.io-client";
import type { ChatMessage } from "@/features/storyChat/records";
import type { WorkText } from "./WorkText";

/**
 * One backend serves all tests here, so works pile up. Tests therefore use fresh ids, or compare a
 * list before and after.
 */
let backend: TestBackend;
const tokens: Record<string, string> = {};

/**
 * Sends a request as `who`, whose name picks the token and is taken out of the body. A GET drops
 * the remaining fields, so its parameters have to be in the path.
 */
async function call(method: string, path: string, { who = "jiu", ...body }: Record<string, unknown> = {}) {
  const hasBody = method !== "GET";
  const response = await fetch(`${backend.url}/api${path}`, {
    method,
    headers: {
      Authorization: `Bearer ${tokens[String(who)]}`,
      ...(hasBody && { "Content-Type": "application/json" }),
    },
    body: hasBody ? JSON.stringify(body) : undefined,
  });
  // Fields beside `data`, such as `userMessage`, move up next to the HTTP status. Refusals must
  // answer with JSON too, or this line throws.
  const { data, ...rest } = await response.json();
  return { status: response.status, data, ...rest };
}
const getPath = (id: string) => `/tavio/builder/works/${id}`;

const story: Partial<WorkText> = {
  name: "우주 여관 404호",
  teaser: "체크아웃을 거부하는 손님",
  genre: "sciFi",
  tags: ["여관"],
  visibility: "public",
  situation: "나는 폐업 직전의 여관을 물려받았다. 손님은 서진 한 명뿐이다.",
  opening: '<b>404호</b> 문이 열렸다. "체크아웃은 안 합니다." {lead}',
  cast: [
    { name: "서진", tone: "polite", manner: "무뚝뚝하다.", lines: ["열쇠는 못 드려요."] },
    { name: "나비", tone: "casual", manner: "말하는 고양이.", lines: ["야, 생선은?"] },
  ],
  events: ["빚쟁이의 우주선이 도킹했다. 나비가 드러누웠다."],
  endings: [{ id: "full", name: "만실", text: "여관은 처음으로 만실이 되었다." }],
};

type Save = {
  seriesId?: string;
  id?: string;
  type?: string;
  text?: object;
  who?: string;
};
/**
 * Without an id this begins a new work, with one it changes that work. `text` replaces the whole
 * sample story instead of being merged into it, so `{ teaser }` sends the teaser alone. An
 * undefined `seriesId` disappears in `JSON.stringify`.
 */
async function save({ id = randomUUID(), type = "story", text = story, who = "jiu", seriesId }: Save = {}) {
  return { id, ...(await call("PUT", getPath(id), { type, text, seriesId, who })) };
}
/**
 * Sends no text: what gets published is whatever was saved under this id before.
 */
const publish = (id: string, type = "story", who = "jiu") =>
  call("POST", `${getPath(id)}/publish`, { type, who });

beforeAll(async () => {
  backend = await startBackend();
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

// Haneul gets 404 for reading, saving and publishing alike, the same answer as for a work that
// doesn't exist.
test("only the author reads and changes a draft, and pictures of other hosts are dropped", async () => {
  const { id, data } = await save({ text: { ...story, cover: "https://elsewhere.example/a.png" } });
  expect(data.text).toMatchObject({ name: story.name, cover: "" });
  expect((await call("GET", `${getPath(id)}?type=story`, { who: "haneul" })).status).toBe(404);
  expect((await save({ id, who: "haneul" })).status).toBe(404);
  expect((await call("POST", `${getPath(id)}/publish`, { type: "story", who: "haneul" })).status).toBe(404);
  // Here jiu is the one refused: the id isn't one that jiu may write to.
  expect((await save({ id: "winter-duke" })).status).toBe(404);
  const { data: list } = await call("GET", "/tavio/temp-stories");
  expect(list.tempStories.map(({ _id }: { _id: string }) => _id)).toContain(id);
});

// The draft says "public" and the later PATCH says "private", so publishing gives "private",
// although the teaser was saved in between. Then the draft is the latest to name a visibility, and
// "linkonly" wins.
test("the latest change of visibility counts, in the draft or in the list of works", async () => {
  const { id } = await save({ text: { ...story, visibility: "public" } });
  await publish(id);
  await save({ id, text: { teaser: "고친 소개" } });
  await call("PATCH", `/tavio/stories/${id}/v2`, { visibility: "private" });
  expect((await publish(id)).data.visibility).toBe("private");
  await save({ id, text: { visibility: "linkonly" } });
  expect((await publish(id)).data.visibility).toBe("linkonly");
});

test("a deleted work can't be edited", async () => {
  const { id } = await save();
  await publish(id);
  await call("DELETE", `/tavio/content/story-${id}`);
  // `save` passes on the top-level fields of the answer, which is how `userMessage` can be checked
  // here.
  expect(await save({ id })).toMatchObject({
    status: 404,
    userMessage: expect.stringContaining("삭제된 작품"),
  });
});

test("a new story without changes leaves no draft", async () => {
  const listDrafts = async () => (await call("GET", "/tavio/temp-stories")).data.tempStories;
  const before = await listDrafts();
  // Six requests run at once. Each must succeed, and the list must still equal the one read before
  // them.
  const begun = await Promise.all(Array.from({ length: 6 }, () => call("POST", "/tavio/temp-stories")));
  expect(begun.map(({ status }) => status)).toEqual(Array(6).fill(200));
  expect(await listDrafts()).toEqual(before);
});

// Jiu's story and haneul's character would share one id. The second save is refused, and the last
// line checks that it left the story's name alone.
test("a draft can't take the id of another user's work of the other type", async () => {
  const { id } = await save();
  await publish(id);
  expect((await save({ id, type: "character", who: "haneul" })).status).toBe(404);
  expect((await call("GET", `${getPath(id)}?type=story`)).data.text.name).toBe(story.name);
});

test.each(["story", "character"])("each generated cover of a %s is different", async (type) => {
  const text = { ...story, name: "금발 기사와 등대" };
  const draw = async () => {
    const { url } = (await call("POST", "/tavio/builder/covers", { type, text })).data;
    // The address ends in ".webp"; the size goes before that ending, as in "x_w200.webp". The
    // picture is drawn for this request, so a failed drawing shows up here.
    const response = await fetch(url.replace(".webp", "_w200.webp"));
    expect(response.headers.get("content-type")).toMatch(/^image/);
    // Base64 text, because a `Set` compares strings by content but buffers by identity: three
    // equal pictures would count as three.
    return Buffer.from(await response.arrayBuffer()).toString("base64");
  };
  expect(new Set([await draw(), await draw(), await draw()]).size).toBe(3);
});

test("publishing an empty form asks for the title", async () => {
  // Nothing was saved under this id. Publishing still answers 400 and names the field, not 404.
  expect(await publish(randomUUID())).toMatchObject({ status: 400, data: { field: "name" } });
});

test("drafts keep every line; limits are checked when publishing", async () => {
  // Rows 1, 3, 5 and so on are empty, the other twenty repeat their sentence twenty times: row 0
  // has 7 × 20 = 140 characters, with a space at the end that must survive as well.
  const events = Array.from({ length: 40 }, (_, index) => (index % 2 ? "" : `${index}번째 밤. `.repeat(20)));
  const lines = ["하나", "", "둘", "", "셋", "", "넷", "", "다섯", "", "여섯", "일곱"];
  const replies = ["가", "나", "다", "라"];
  const text = { ...story, events, replies, cast: [{ name: "서진", tone: "polite", manner: "", lines }] };
  const { id, data } = await save({ text });
  // Spreading `data.text` makes the other fields equal to themselves, so only these three are
  // really compared.
  expect(data.text).toEqual({ ...data.text, events, replies, cast: text.cast });
  // The same draft that was saved without complaint is refused now, and the four replies are what
  // the answer points at.
  expect(await publish(id)).toMatchObject({ status: 400, data: { field: "replies" } });
});

// Each row holds the words for the test's title, the text to save and the field that the answer
// must name. The name " " shows that blanks don't count as a title. The two events form a Markdown
// reference, picture in one row and address in the next, so looking for an address inside a single
// `![](…)` wouldn't find it.
test.each([
  ["without a name", { ...story, name: " " }, "name"],
  ["without characters", { ...story, cast: [{ name: "" }] }, "cast"],
  [
    "with lines of a character without a name",
    { ...story, cast: [...(story.cast ?? []), { lines: ["누구게?"] }] },
    "cast",
  ],
  ["with an ending without a name", { ...story, endings: [{ text: "불이 꺼졌다." }] }, "endings"],
  ["with another host's picture", { ...story, opening: "문![](https://elsewhere.example/a.png)" }, "opening"],
  [
    "with a picture address in another field",
    { ...story, events: ["![a]", "[a]: https://elsewhere.example/a.png"] },
    "events",
  ],
  ["for adults, by an unverified author", { ...story, isAdult: true }, "isAdult"],
])("a story %s isn't published, and the answer names the field", async (_why, text, field) => {
  const { id } = await save({ text, who: "haneul" });
  expect(await publish(id, "story", "haneul")).toMatchObject({ status: 400, data: { field } });
  // A refusal must not leave a half-published story behind: its page doesn't exist even for its
  // author.
  expect((await call("GET", `/tavio/stories/${id}`)).status).toBe(404);
  // The number of drafts is limited.
  await call("DELETE", `/tavio/temp-stories/${id}`, { who: "haneul" });
});

test("other users find a published story and play it to its written ending", async () => {
  const { id } = await save();
  // `toEqual` allows no further fields in the answer.
  expect((await publish(id)).data).toEqual({ workId: id, visibility: "public", status: "active" });
  // A repeated request succeeds.
  expect((await publish(id)).status).toBe(200);
  const { data: home } = await call("GET", "/tavio/home/stories?order=newest", { who: "haneul" });
  expect(JSON.stringify(home)).toContain(id);
  const { data: room } = await call("POST", "/gen/v3/chats", { storyId: id, who: "haneul" });

  await backend.operate({ answers: { speed: 500 } });
  const socket = io(`${backend.url}/v3/chats`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: tokens.haneul },
  });
  // Listens for one event only. Call it before the step that causes the event: a socket doesn't
  // repeat what arrived while nobody listened.
  const waitForEvent = (event: string) =>
    new Promise<{ data: ChatMessage }>((resolve) => socket.once(event, resolve));
  // The server's greeting comes first; the room is entered after it.
  await waitForEvent("connectServer");
  await socket.emitWithAck("enter", { chatId: room._id });
  // Registered before the first message, since the epilogue may arrive while the loop is still
  // running.
  const epilogue = waitForEvent("epilogueGenerated");
  const answers: ChatMessage[] = [];
  // Ends with the answer that reaches the ending, or after twelve answers, so that a story that
  // never ends can't loop for ever.
  while (!answers.at(-1)?.endingInfo?.isReached && answers.length < 12) {
    // The promise is made before sending and awaited after it, so an answer that comes before the
    // acknowledgement isn't lost.
    const answer = waitForEvent("characterMessageGenerated");
    await socket.emitWithAck("send", { chatId: room._id, message: "여관 열쇠를 달라고 한다" });
    answers.push((await answer).data);
  }
  // The parts of the text may turn up in any of the answers, so they are looked for in all of them
  // together.
  const told = answers.map(({ content }) => content).join("\n");
  expect(told).toContain("빚쟁이의 우주선이 도킹했다");
  expect(told).toContain("열쇠는 못 드려요.");
  // The line must be followed by the name of its own speaker, 나비, and not of the other member of
  // the cast.
  expect(told).toMatch(/야, 생선은\?" 나비가/);
  // A brace would mean that a placeholder reached the reader unfilled.
  expect(told).not.toMatch(/[{}]/);
  expect((await epilogue).data.endingInfo?.epilogue).toMatchObject({
    title: "만실",
    content: story.endings?.[0]?.text,
  });
  socket.disconnect();
});

test("changes of a published work stay in its draft until they are published", async () => {
  const { id } = await save({ type: "character", text: { ...story, cover: "/cdn/people/jiu.webp" } });
  expect((await publish(id, "character")).status).toBe(200);
  // Reads as haneul, so it sees the published work and not jiu's draft.
  const getName = async () => (await call("GET", `/tavio/characters/${id}`, { who: "haneul" })).data.name;
  const opened = await call("GET", `${getPath(id)}?type=character`);
  expect(opened.data).toMatchObject({
    isRegistered: true,
    isPageOnly: false,
    text: { events: story.events },
  });
  // Fields that aren't sent keep their value.
  const changed = await save({ id, type: "character", text: { name: "서진" } });
  expect(changed.data.text).toMatchObject({ name: "서진", opening: story.opening, events: story.events });
  // The draft is already called "서진", while readers still see the old name.
  expect(await getName()).toBe(story.name);
  await call("PATCH", `/tavio/characters/${id}/visibility`, { visibility: "linkonly" });
  // The draft still says "public" from the first save. The later PATCH counts, as it does for
  // stories.
  expect((await publish(id, "character")).data.visibility).toBe("linkonly");
  expect(await getName()).toBe("서진");
});

test("a work that becomes public later is announced once", async () => {
  const { id } = await save({ text: { ...story, name: "늦게 여는 여관", visibility: "private" } });
  await publish(id);
  // Counts how often the name occurs in the whole list: splitting at it gives one piece more than
  // there are occurrences. This needs a name that no other test uses.
  const countAlarms = async () =>
    JSON.stringify((await call("GET", "/tavio/alarm", { who: "haneul" })).data).split("늦게 여는 여관")
      .length - 1;
  // Publishing as private announces nothing.
  expect(await countAlarms()).toBe(0);
  // Of these four steps the second is the first time in public. The fourth is public again and
  // must add no alarm.
  for (const visibility of ["linkonly", "public", "private", "public"])
    await call("PATCH", `/tavio/stories/${id}/v2`, { visibility });
  expect(await countAlarms()).toBe(1);
});

test("only certified creators apply to the originals programme, with works that have never been public", async () => {
  const application = { email: "a@reader.example", phoneNumber: "01012345678" };
  // Returns what the story's page promises and what the application then answers, so that a button
  // and its request can't disagree: `[false, 409]` or `[true, 200]`.
  const apply = async (id: string, who: string) => {
    const { original } = (await call("GET", `/tavio/stories/${id}`, { who })).data;
    const contentId = `story-${id}`;
    const { status } = await call("POST", "/tavio/originals/submissions", { ...application, contentId, who });
    return [original.canSubmit, status];
  };
  const write = async (who: string) => {
    const { id } = await save({ text: { ...story, visibility: "private" }, who });
    await publish(id, "story", who);
    return id;
  };
  // Jiu's story has never been public either, so the refusal is due to the author.
  expect(await apply(await write("jiu"), "jiu")).toEqual([false, 409]);
  const shown = await write("haneul");
  // Private again when haneul applies, but having been public once is enough for a refusal. The
  // last line is the counterpart: same author, never public.
  for (const visibility of ["public", "private"])
    await call("PATCH", `/tavio/stories/${shown}/v2`, { visibility, who: "haneul" });
  expect(await apply(shown, "haneul")).toEqual([false, 409]);
  expect(await apply(await write("haneul"), "haneul")).toEqual([true, 200]);
});
