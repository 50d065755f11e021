/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io } from "socket.io-client";
import type { ChatMessage, ChatSummaryV2Page } from "@/features/storyChat/records";

const DUKE = "/gen/v3/chats/chat-winter-duke";
const LIST = `${DUKE}/summaries`;

/**
 * One backend serves all tests in order, so rooms, memories and payments changed by one test are
 * still changed in the next.
 */
let backend: TestBackend;
let accessToken = "";
beforeAll(async () => {
  backend = await startBackend();
  await backend.operate({ answers: { speed: 900 } });
  accessToken = (await backend.signIn()).accessToken ?? "";
});
afterAll(() => backend.stop());

async function call(method: string, path: string, body?: object) {
  const response = await backend.request(method, path, { body, token: accessToken });
  // The body is spread next to the status, so tests can read `status` and `data` from one object.
  return { status: response.status, ...(await response.json()) };
}
const list = async (query: string): Promise<ChatSummaryV2Page> =>
  (await call("GET", `${LIST}?type=longTerm&filter=all&limit=20&${query}`)).data;

/**
 * Plays one turn over a socket of its own and resolves with the finished answer.
 */
async function play(chatId: string, message: string): Promise<ChatMessage> {
  const socket = io(`${backend.url}/v3/chats`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: accessToken },
    forceNew: true,
  });
  // The room is entered only after the server has announced the connection.
  await new Promise((resolve) => socket.once("connectServer", resolve));
  await socket.emitWithAck("enter", { chatId });
  // The listener is set before the message is sent, so an answer that arrives quickly isn't
  // missed.
  const answer = new Promise<{ data: ChatMessage }>((resolve) =>
    socket.once("characterMessageGenerated", resolve),
  );
  await socket.emitWithAck("send", { chatId, message });
  const { data } = await answer;
  socket.disconnect();
  return data;
}

test("pages stay complete and without duplicates when memories are added and deleted", async () => {
  // The first page must be full and more must follow it, or there would be no cursor to test.
  const first = await list("orderBy=newest");
  expect(first.summaries).toHaveLength(20);
  const lastTwo = first.summaries.slice(-2).map(({ _id }) => _id);
  await call("DELETE", LIST, { summaryIds: lastTwo });
  await call("POST", LIST, { title: "새 기억", summary: "창가에 화분이 있다.", orderBy: "newest" });
  // The cursor dates from before the changes. Two deletions and one addition on the first page
  // leave the rest alone: of 25 memories, the second page still holds 5, while the total falls to
  // 24.
  const second = await list(`orderBy=newest&cursor=${first.nextCursor}`);
  expect(second.summaries).toHaveLength(first.totalCount - 20);
  expect(second.totalCount).toBe(first.totalCount - 1);
});

// The number is the new memory's index minus that of its reference, so -1 means directly above it
// in either order.
test.each([
  ["newest", "above", -1],
  ["newest", "below", 1],
  ["oldest", "above", -1],
  ["oldest", "below", 1],
])("with the %s first, %s refers to the order on screen", async (orderBy, placement, step) => {
  // The fourth memory has neighbours on both sides, so a wrong placement shows up as a different
  // step.
  const reference = (await list(`orderBy=${orderBy}`)).summaries[3]?._id;
  const position = { placement, referenceSummaryId: reference };
  const { data } = await call("POST", LIST, { title: "곁", summary: "곁에 둔다.", orderBy, position });
  const ids = (await list(`orderBy=${orderBy}`)).summaries.map(({ _id }) => _id);
  expect(ids.indexOf(data._id) - ids.indexOf(reference ?? "")).toBe(step);
});

test("the next answer mentions a corrected memory, once", async () => {
  const summary = "지우는 사실 오른손잡이다.";
  // Takes the last memory on the first page, not the newest, so that it is the correction that
  // brings it into the answer.
  const id = (await list("orderBy=newest")).summaries.at(-1)?._id;
  // An empty summary is refused, and the valid correction after it must still work.
  expect((await call("PATCH", `${LIST}/${id}`, { title: "손", summary: "" })).status).toBe(400);
  await call("PATCH", `${LIST}/${id}`, { title: "손", summary });
  expect((await play("chat-winter-duke", "일지를 편다")).content).toContain(summary);
  // The second turn proves that the correction is used up by the first answer instead of returning
  // in each one.
  expect((await play("chat-winter-duke", "한 줄을 더 쓴다")).content).not.toContain(summary);
});

test("editing a memory of version 1 is charged, and the next answer mentions the new text", async () => {
  const path = "/gen/v3/chats/chat-orbit-letters/summaries";
  const { summaries } = (await call("GET", path)).data;
  expect(summaries).toHaveLength(5);
  // The old text stays in front, and the answer is expected to quote only the sentence that was
  // added.
  const summary = `${summaries[0].summary}\n\n지우는 봉투를 열지 않기로 했다.`;
  await call("PUT", path, { summary });
  const [row] = (await call("GET", "/cash/cash/history")).data;
  // The first row of the history is taken to be the latest payment, so nothing else may be charged
  // between the edit and this request.
  expect(row).toMatchObject({ title: "요약 메모리 수정", balance: { total: 100 } });
  const { content } = await play("chat-orbit-letters", "창밖을 본다");
  expect(content).toContain("‘지우는 봉투를 열지 않기로 했다.’");
  // A room with a version 1 memory has one text to replace, so adding a separate memory is
  // answered with 404.
  expect((await call("POST", path, { title: "새", summary })).status).toBe(404);
});

test("titles end after a whole word, and quotations get the right particle", async () => {
  // A new room has no earlier user messages that could end up in the relationship instead of the
  // quotation played here.
  const { _id } = (await call("POST", "/gen/v3/chats", { storyId: "winter-duke" })).data;
  const read = async (type: string): Promise<ChatSummaryV2Page> =>
    (await call("GET", `/gen/v3/chats/${_id}/summaries?type=${type}&filter=all&limit=20&orderBy=newest`))
      .data;
  // The turns are played one after another, because the title is expected from the second message
  // and the quotation from the first.
  for (const message of ['"봄이 오면 산책"', "창문을 아주 천천히 열고 눈 덮인 마당을 내다본다"])
    await play(_id, message);
  // The title stops after 덮인, at 18 characters, because 마당을 would run to 22. The quotation below
  // ends in a consonant, which calls for 이라는 rather than 라는.
  expect((await read("shortTerm")).summaries[0]?.title).toBe("창문을 아주 천천히 열고 눈 덮인…");
  expect((await read("relationship")).summaries[0]?.summary).toContain("“봄이 오면 산책”이라는 말을");
});

test("an extended note adds its price to each answer and to the payment", async () => {
  await call("PATCH", DUKE, { userNote: { content: "가".repeat(600), isExtend: true } });
  const { cashUsage } = await play("chat-winter-duke", "문을 닫는다");
  // The total is 15 for the answer, the same base as in the next test, plus 10 for the extended
  // note.
  expect(cashUsage?.total).toBe(25);
  const [row] = (await call("GET", "/cash/cash/history")).data;
  expect(row).toMatchObject({ title: "스토리 채팅 · 여울 + 유저 노트 확장", balance: { total: 25 } });
});

test("longer answers cost more for the additional length", async () => {
  // A room of its own keeps the extended note of the test above out of the price.
  const room = (await call("POST", "/gen/v3/chats", { storyId: "gate-janitor" })).data;
  const change = (maxOutputMultiplier: string) =>
    call("PATCH", `/gen/v3/chats/${room._id}`, {
      chatModelId: "river",
      maxOutputSettings: [{ chatModelId: "river", maxOutputMultiplier }],
    });
  // A multiplier that doesn't exist must be refused before the valid one is set.
  expect((await change("9x")).status).toBe(400);
  await change("5x");
  const { cashUsage, content } = await play(room._id, "빗자루를 든다");
  // Without this check, an answer within the usual 800 letters would pass with no surcharge at
  // all.
  expect(content.length).toBeGreaterThan(800);
  // Each begun hundred letters beyond 800 costs 3: an answer of 1,050 letters has three such
  // bands, so it costs 15 + 9 = 24.
  expect(cashUsage?.total).toBe(15 + Math.ceil((content.length - 800) / 100) * 3);
});
