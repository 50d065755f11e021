/*
 * Follows an ending from the last answer of a chat through its epilogue to what can be done with
 * its card: saving it as an image, sharing it as a comment, and paying for a custom one. The tests
 * steer the backend while the page is open, setting its speed and the number of epilogues that
 * fail, so that failures and unfinished states appear on demand. Those that need a fresh ending
 * send the last message themselves; the others start from endings that the scenario already has.
 */
import type { Page } from "@playwright/test";
import { openEndingCard } from "./openEndingCard";
import { expect, test } from "./test";

const GREENHOUSE = "/episode-chat/ghost-greenhouse/chat-ghost-greenhouse";
/**
 * A string has to be the whole name, ignoring outer spaces, while a pattern may match a part: "등록"
 * doesn't find "미등록", but /보내기/ finds any name that contains it.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" });
const getDisplay = (page: Page) => page.getByRole("dialog", { name: "엔딩 분무기" });

/** This message gets the last answer of the story. */
async function sendLast(page: Page) {
  // The suggestion button becomes enabled when the room is ready for a message.
  await expect(button(page, "추천답변")).toBeEnabled();
  await page.getByRole("textbox").last().fill("화분을 난로에서 멀리 옮긴다");
  await button(page, /보내기/).click();
}

test("the last answer opens the epilogue with its card, which can be saved as an image", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 20 } });
  const page = await openSignedIn(GREENHOUSE);
  await sendLast(page);

  const display = getDisplay(page);
  // The card flips by itself after the animation.
  await expect(display.getByRole("button", { name: "카드 앞면 보기" })).toBeAttached({ timeout: 20_000 });
  await expect(display.getByText("꽃이 지기 전날")).toBeVisible();

  await button(page, "엔딩 공유").click();
  // The listener has to be there before the click that starts the download.
  const download = page.waitForEvent("download");
  await page.getByRole("menuitem", { name: "이미지 저장" }).click();
  expect((await download).suggestedFilename()).toBe("유령과 함께 쓰는 온실_분무기.png");
  await page.keyboard.press("Escape");
  await expect(display).toBeHidden();
  await expect(page.getByRole("textbox").last()).toBeEditable();
});

test("an ending is shared as a comment from the chat", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/episode-chat/class-3-7/chat-class-3-7");
  const card = "엔딩 카드 5월 1일 크게 보기";
  await openEndingCard(page, card);
  await button(page, "엔딩 공유").click();
  await page.getByRole("menuitem", { name: "작품 댓글 공유" }).click();
  const sheet = page.getByRole("dialog", { name: "작품 댓글 공유" });
  await sheet.getByRole("textbox").fill("장미가 피었대요");
  // The fault is limited to POST, so reading the comments still works.
  await backend.operate({ faults: [{ path: "/stories/class-3-7/comments", method: "POST", status: 500 }] });
  await sheet.getByRole("button", { name: "등록" }).click();
  await expect(page.getByText("댓글 등록에 실패했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  // Nothing is typed again: the sheet has stayed open with its text, and the second attempt sends
  // the same comment.
  await sheet.getByRole("button", { name: "등록" }).click();
  await expect(page.getByText("댓글이 등록되었어요")).toBeVisible();
  await page.goto("/info/class-3-7/comment");
  await expect(page.getByText("장미가 피었대요")).toBeVisible();
  await expect(button(page, card)).toBeVisible();
});

test("a failed epilogue can be written again", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 20, failedEpilogues: 1 } });
  const page = await openSignedIn(GREENHOUSE);
  await sendLast(page);
  const again = button(page, "에필로그 재생성");
  await expect(again).toBeVisible({ timeout: 15_000 });
  // A failed epilogue must not lock the chat.
  await expect(page.getByRole("textbox").last()).toBeEditable();
  await backend.operate({ answers: { failedEpilogues: 0 } });
  // The button may go away once a click has worked, so each round clicks only if it is still there
  // and then looks for the display. isVisible answers at once and doesn't wait.
  await expect(async () => {
    if (await again.isVisible()) await again.click({ timeout: 1000 });
    await expect(getDisplay(page)).toBeVisible({ timeout: 5000 });
  }).toPass();
});

test("a repeated epilogue streams into the display even after further messages", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 20, failedEpilogues: 1 } });
  const page = await openSignedIn(GREENHOUSE);
  await sendLast(page);
  const again = button(page, "에필로그 재생성");
  await expect(again).toBeVisible({ timeout: 15_000 });
  // A further exchange moves the ending away from the end of the chat, so the repeated epilogue
  // can't rely on being the last message.
  await page.getByRole("textbox").last().fill("계속 걷는다");
  await button(page, /보내기/).click();
  await expect(button(page, "다른 답변 받기")).toBeVisible({ timeout: 15_000 });

  // Slowed down from 20 to 0.3, so that the unfinished state lasts long enough to be seen.
  await backend.operate({ answers: { speed: 0.3, failedEpilogues: 0 } });
  await again.click();
  await expect(page.getByText("엔딩 에필로그 생성중..")).toBeVisible();
});

test("a custom card is paid once and becomes the ending's primary card", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 8, failedPictures: 0 } });
  const page = await openSignedIn("/episode-chat/class-3-7/chat-class-3-7");
  const label = "엔딩 카드 5월 1일 크게 보기";
  const card = button(page, label);
  await (await openEndingCard(page, label)).click();
  await expect(page.getByText("200개 차감")).toBeVisible();
  await button(page, "생성").click();
  await expect(button(page, /^이미지 재생성/)).toBeEnabled({ timeout: 15_000 });
  await page.goBack();
  await expect(card.getByLabel("카드 2장")).toBeVisible();

  // Set up before going forward, so the answer can't slip by. Awaiting it makes sure the screen
  // has read the epilogue again before the orders are counted.
  const read = page.waitForResponse(/epilogues\/epilogue-class-1$/);
  await page.goForward();
  await read;
  await expect(page.getByText("나만의 엔딩 카드", { exact: true })).toBeVisible();
  await page.goBack();
  await expect(card.getByLabel("카드 2장")).toBeVisible();
  // Other requests to this address are allowed, such as those asking for the card's status; one of
  // them must be the POST that orders it.
  expect(await backend.getRequests("/ending-cards/custom")).toEqual(
    expect.arrayContaining([expect.stringMatching(/^POST .*epilogue-class-1\/ending-cards\/custom$/)]),
  );
  // Going back and forward again must not start a second order, since each one costs 200.
  const orders = await backend.getRequests("POST /api/gen/story-endings");
  expect(orders).toHaveLength(1);
});

test("an ending is attached to a comment with its text hidden", async ({ openSignedIn }) => {
  const page = await openSignedIn("/info/winter-duke/comment");
  await button(page, "엔딩 카드").click();
  const sheet = page.getByRole("dialog", { name: "엔딩 카드 고르기" });
  await sheet.getByText("나만의 엔딩 카드").click();
  await expect(sheet.getByText("2", { exact: true }).first()).toBeVisible();
  await sheet.getByRole("radio").first().click();
  await sheet.getByRole("checkbox", { name: "에필로그 비공개" }).click();
  await sheet.getByRole("button", { name: "선택" }).click();
  await expect(sheet).toBeHidden();
  await page.getByRole("textbox", { name: "댓글 쓰기" }).fill("끝은 비밀이에요");
  await button(page, "등록").click();
  await expect(page.getByText("끝은 비밀이에요")).toBeVisible();
  // The label contains a part that differs from card to card, hence the pattern; the last match is
  // taken as the card of the new comment.
  const card = button(page, /^엔딩 카드 .* 크게 보기$/).last();
  await card.click();
  await button(page, /에필로그 보기$/).click();
  // An image stands in place of the epilogue's text, which was hidden when the comment was
  // written.
  await expect(page.getByRole("img", { name: "비공개 에필로그" })).toBeVisible();
});
