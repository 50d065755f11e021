/*
 * Checks the choices around an answer: comparing its versions, reaching its buttons below the
 * floating ones, and switching to another chat model. backend.operate speeds answers up or makes
 * them fail before the click that asks for them, and expectReady marks where the room takes input
 * again. In "답변 비교 1/2" the first number is the version shown, the second how many exist.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const ROOM = "/episode-chat/winter-duke/chat-winter-duke";
const MINE = "촛대를 들고 탑으로 올라간다";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getInput = (page: Page) => page.getByLabel("메시지", { exact: true });
const expectReady = (page: Page) =>
  expect(page.getByRole("button", { name: /^(보내기|이어서 진행)$/ })).toBeEnabled();

test("the newest version of an answer is shown until another is selected", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 20 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await button(page, "다른 답변 받기").click();
  await page.getByText("답변 비교 2/2").click();
  await page.getByText("답변 1", { exact: true }).click();
  await expect(page.getByText("답변 비교 1/2")).toBeVisible();

  // The failed attempt adds no version, but the display moves from the selected 1/2 to the newest,
  // 2/2. The fault is then used up, so the next attempt gives 3/3.
  await backend.operate({ answers: { faults: [{ statusCode: 500, message: "쉬는 중", times: 1 }] } });
  await button(page, "다른 답변 받기").click();
  await expect(page.getByText("쉬는 중")).toBeVisible();
  await expect(page.getByText("답변 비교 2/2")).toBeVisible();
  await button(page, "다른 답변 받기").click();
  await expect(page.getByText("답변 비교 3/3")).toBeVisible();
});

test("floating buttons don't cover the buttons of the newest answer", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 20 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await button(page, "추천답변").click();
  for (const text of ["걷는다", "창가에 앉는다"]) {
    await getInput(page).fill(text);
    await button(page, "보내기").click();
    // Waits for the answer to begin, since expectReady could otherwise pass on the state before
    // it.
    await expect(button(page, "생성 중단")).toBeVisible();
    await expectReady(page);
  }
  const reroll = button(page, "다른 답변 받기");
  await expect(async () => {
    // elementFromPoint returns the topmost element at the button's centre: the button itself or
    // its child if it is free, something else if it is covered, and null outside the viewport,
    // which also fails.
    const isFree = await reroll.evaluate((icon) => {
      const { left, top, width, height } = icon.getBoundingClientRect();
      return icon.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    });
    expect(isFree).toBe(true);
  }).toPass({ timeout: 5000 });
});

test("another chat model is used after the current one was withdrawn", async ({ openSignedIn }) => {
  const page = await openSignedIn("/episode-chat/midnight-convenience/chat-midnight-convenience");
  await expectReady(page);
  await getInput(page).fill(MINE);
  await button(page, "보내기").click();
  await expect(page.getByText("채팅 모드 일시 이용 불가")).toBeVisible();
  await button(page, "확인").click();
  await page.getByText("가볍고 빠르게 이어지는 이야기").click();
  // The refused message has to stay in the input, so that it can be sent again with the new model.
  await expect(getInput(page)).toHaveValue(MINE);
  await button(page, "보내기").click();
  await expect(getInput(page)).toHaveValue("");
  await expectReady(page);
  await expect(page.getByText(MINE)).toBeVisible();
});
