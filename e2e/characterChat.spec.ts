/*
 * Drives character chat rooms in a browser and checks that drafts, answers and stored messages
 * survive suggestions, edits, reloads, refused sends and a lost connection. A typical test sets
 * the backend's answer speed or faults, opens a room as a signed-in user, waits with expectReady
 * and then acts. MINE is both the message that most tests send and the mark at which getAnswer
 * cuts the list's text, so both uses have to keep the same string. Elements are found by their
 * Korean labels, which ties the tests to the app's wording.
 */
import type { Page } from "@playwright/test";
import { addConnectionFaults } from "./connectionFaults";
import { expect, test } from "./test";

const ROOM = "/single-character-chat/cassian/character-chat-cassian";
const MINE = "창문을 열어 둘까요?";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getInput = (page: Page) => page.getByLabel("메시지", { exact: true });
const getList = (page: Page) => page.getByRole("region", { name: "대화" });
/**
 * The continue button doubles as the sign that a room is idle: tests wait for it after opening a
 * room and again after an answer.
 */
const expectReady = (page: Page) => expect(button(page, "이어서 진행")).toBeEnabled();

async function send(page: Page, text: string) {
  await getInput(page).fill(text);
  await button(page, "보내기").click();
}

/** An early press counts as a double tap and is ignored, so press until it works. */
const sendAgain = (page: Page) =>
  expect(async () => {
    // Both steps have short limits of their own, so a failed attempt ends quickly and toPass can
    // start the next one. An empty input is the proof that the press was accepted.
    await button(page, "보내기").click({ timeout: 2000 });
    await expect(getInput(page)).toHaveValue("", { timeout: 1000 });
  }).toPass();

/** The text below the user's message. */
const getAnswer = async (page: Page) => (await getList(page).innerText()).split(MINE)[1]?.trim() ?? "";

test("starts a chat from a character's page, sends a suggestion and requests another answer", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 4 } });
  const page = await openSignedIn("/single-character/seoha");
  await button(page, "대화 나누기").click();
  await expectReady(page);
  await expect(page).toHaveURL(/\/single-character-chat\/seoha\/.+/);

  // The wait is registered before the click; a response that arrived earlier would be missed. The
  // same order is used wherever a response is awaited.
  const answer = page.waitForResponse(/recommend-next-message/);
  await button(page, "추천답변").click();
  const [suggestion]: string[] = (await (await answer).json()).data.dynamicChipList;
  // A second press on the same suggestion must not replace another draft.
  await button(page, `${suggestion} 입력창에서 고치기`).dblclick();
  await expect(getInput(page)).toHaveValue(suggestion ?? "");
  // Unlike the edit button beside it, the suggestion's own button sends the text at once, so the
  // input empties and the text shows up in the list.
  await button(page, suggestion ?? "").click();
  await expect(getInput(page)).toHaveValue("");
  await expect(getList(page).getByText(suggestion ?? "")).toBeInViewport();
  // A second answer is kept next to the first: the counter reads 2/2, and one step back gives 1/2.
  // Once the chat continues from the chosen answer, the counter has to go.
  await button(page, "다른 답변 받기").click();
  await expect(page.getByText("2/2")).toBeVisible();
  await button(page, "이전 답변").click();
  await expect(page.getByText("1/2")).toBeVisible();
  await button(page, "이어서 진행").click();
  await expect(page.getByText("1/2")).toBeHidden();
  await expectReady(page);
  // The search text can also match longer paths below the same address. Counting those that end
  // there leaves the creation of rooms, which must have happened once.
  const requests = await backend.getRequests("POST /api/gen/character-chats");
  expect(requests.filter((request) => request.endsWith("/character-chats"))).toHaveLength(1);
});

test("suggestions closed while loading stay closed and are shown on the next request", async ({
  openSignedIn,
  backend,
}) => {
  // The delay of 1.5 seconds leaves time to open and close the suggestions before they arrive.
  await backend.operate({ faults: [{ path: "/recommend-next-message", delayMs: 1500 }] });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  const answer = page.waitForResponse(/recommend-next-message/);
  await button(page, "추천답변").click();
  await button(page, "추천답변 닫기").click();
  const [suggestion]: string[] = (await (await answer).json()).data.dynamicChipList;
  await button(page, "추천답변").click();
  await expect(button(page, suggestion ?? "")).toBeVisible();
  // The second opening has to show what the first request brought, without asking the backend
  // again.
  expect(await backend.getRequests("recommend-next-message")).toHaveLength(1);
});

test("sent, edited and deleted messages persist after a restart", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 4 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await send(page, MINE);
  await expect(page.getByText(MINE)).toBeInViewport();
  // On phones the keyboard stays open for the next message.
  await expect(getInput(page)).toBeFocused();
  await expect(button(page, "답변 수정")).toBeVisible();

  // The edit below uses the same input as new messages. This unfinished draft must be set aside
  // meanwhile, come back after saving and survive the reload.
  await getInput(page).fill("쓰다 만 말");
  await button(page, "답변 수정").click();
  // The unbroken run of 60 letters makes the answer long, and the edit button must still be
  // entirely in view afterwards (ratio 1).
  await getInput(page).fill(`열어 두시오. ${"ㅋ".repeat(60)}`);
  await button(page, "수정 완료").click();
  // getAnswer reads the list just once, hence the polling. For a list "A, MINE, B" it returns "B",
  // and it returns "" while MINE is not there.
  await expect.poll(() => getAnswer(page)).toContain("열어 두시오.");
  await expect(button(page, "답변 수정")).toBeInViewport({ ratio: 1 });
  await expect(getInput(page)).toHaveValue("쓰다 만 말");

  await page.reload();
  await expect(page.getByText("열어 두시오.")).toBeInViewport();
  await expect(getInput(page)).toHaveValue("쓰다 만 말");
  await button(page, "답변 삭제").click();
  await button(page, "메시지 삭제").click();
  await expect(page.getByText("열어 두시오.")).toBeHidden();
  await expect(page.getByText(MINE)).toBeVisible();
});

// With "as const" each row is a tuple, so fault and notice keep separate types; as plain arrays,
// both would be typed as object or string.
for (const [fault, notice] of [
  [{ statusCode: 402, message: "페빗가 부족해요" }, "페빗가 부족해요"],
  [{ statusCode: 403, message: "플레이가 제한된 캐릭터예요", isHalfway: true }, "플레이가 제한된 캐릭터예요"],
] as const)
  test(`a message that fails with ${fault.statusCode} returns to the input and can be sent again`, async ({
    openSignedIn,
    backend,
  }) => {
    // One failure is set up, so the same message can succeed on the second attempt.
    await backend.operate({ answers: { speed: 4, faults: [{ ...fault, times: 1 }] } });
    const page = await openSignedIn(ROOM);
    await expectReady(page);
    await send(page, MINE);
    await expect(page.getByText(notice)).toBeVisible();
    // The refused text may be in one place at a time: back in the input and gone from the list,
    // then exactly once in the list after sending again.
    await expect(getInput(page)).toHaveValue(MINE);
    await expect(getList(page).getByText(MINE)).toHaveCount(0);

    await sendAgain(page);
    await expect(getList(page).getByText(MINE)).toHaveCount(1);
    await expectReady(page);
    await expect.poll(() => getAnswer(page)).not.toBe("");
  });

test("losing the connection during an answer loses nothing and sends nothing twice", async ({
  openSignedIn,
  context,
}) => {
  const connection = await addConnectionFaults(context);
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  // Set after the room is ready, so that the fault hits the sending and not the loading of the
  // room.
  connection.next = "midway";
  await send(page, MINE);
  await expect(getList(page).getByText(MINE)).toHaveCount(1);
  await expectReady(page);
  await expect(getInput(page)).toHaveValue("");
  await expect.poll(() => getAnswer(page)).not.toBe("");
});

test("a blocked character shows the reason, and a required update is applied before the chat opens", async ({
  openSignedIn,
  page,
}) => {
  // The returned page is not used: the test continues with the page fixture and so relies on
  // openSignedIn working in that same page.
  await openSignedIn("/single-character-chat/belial-uncut/character-chat-belial-uncut");
  await expect(page.getByText("플레이가 제한된 캐릭터예요.")).toBeVisible();
  await page.goto("/single-character-chat/belial/character-chat-belial");
  await button(page, "확인").click();
  await expectReady(page);
});

test("messages that fail to load can be retried", async ({ openSignedIn, backend }) => {
  // Without a times limit the request fails until the faults are cleared below, so an automatic
  // retry cannot remove the notice before the button is pressed.
  const fault = { path: "/character-chat-cassian/messages", method: "GET", status: 500 };
  await backend.operate({ answers: { speed: 4 }, faults: [fault] });
  const page = await openSignedIn(ROOM);
  await expect(page.getByText("메시지를 불러오지 못했어요")).toBeVisible({ timeout: 15_000 });
  await backend.operate({ faults: [] });
  await button(page, "다시 시도").click();
  await send(page, MINE);
  await expect.poll(() => getAnswer(page), { timeout: 15_000 }).not.toBe("");
});

test("another chat model is used after the current one was withdrawn", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 4 } });
  const page = await openSignedIn("/single-character-chat/rowen/character-chat-rowen");
  await expectReady(page);
  await send(page, MINE);
  await expect(page.getByText("대화 모드가 종료되었어요")).toBeVisible();
  await expect(getInput(page)).toHaveValue(MINE);
  await button(page, "산들").click();
  // The button just pressed bears the same name, so the last match is taken to reach the entry in
  // what it opened.
  await page.getByText("산들", { exact: true }).last().click();
  await sendAgain(page);
  await expect.poll(() => getAnswer(page)).not.toBe("");
});
