/*
 * Checks where text stands while a room opens and while answers arrive. `watchText` records moves
 * of text, and viewport checks show whether messages and suggestions are visible as a whole. Tests
 * wait for the continue button and for three suggestions before they judge the final layout, since
 * both change it.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./test";
import { watchText } from "./watchText";

const ROOM = "/episode-chat/winter-duke/chat-winter-duke";
/** Maximum distance of a sent message from the top; the previous answer ends above it. */
const MAX_OWN_TOP = 120;
/**
 * The second message is longer, so the input grows more before it is sent.
 */
const MESSAGES = [
  "촛대를 들고 탑으로 올라간다",
  "조용히 문을 닫고 돌아서서, 아까부터 하고 싶었던 말을 꺼낸다.",
];

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
/** One per suggestion. */
const getPencils = (page: Page) => page.getByRole("button", { name: /입력창에서 고치기$/ });
const getList = (page: Page) => page.getByRole("region", { name: "대화" });
/**
 * A missing element gives NaN, which fails a comparison such as `toBeLessThan` instead of passing
 * as 0.
 */
const getTop = async (locator: Locator) => (await locator.boundingBox())?.y ?? Number.NaN;
const expectReady = (page: Page) => expect(button(page, "이어서 진행")).toBeEnabled();
const expectSuggestions = (page: Page) => expect(getPencils(page)).toHaveCount(3);

for (const [width, height] of [
  [390, 844],
  [360, 740],
] as const) {
  test.describe(`at ${width} × ${height}`, () => {
    test.use({ viewport: { width, height } });

    test("text doesn't move while a room opens, at first and again", async ({ page, openSignedIn }) => {
      // Has to be installed before the room opens, or the first moves would be missed.
      const watch = await watchText(page);
      await openSignedIn(ROOM);
      // The reload at the end of a round starts the opening that the next round checks.
      for (const _opening of [1, 2]) {
        await expectReady(page);
        await expectSuggestions(page);
        // Gives late layout changes a second to show up, since a check for no moves would
        // otherwise pass too early.
        await page.waitForTimeout(1000);
        expect(await watch.getMoves()).toEqual([]);
        await page.reload();
      }
    });

    test("the end of an answer moves no text, and the message above is completely visible", async ({
      page,
      openSignedIn,
      backend,
    }) => {
      const watch = await watchText(page);
      await openSignedIn(ROOM);
      await expectReady(page);
      for (const [turn, message] of MESSAGES.entries()) {
        // The second answer is longer than the screen.
        await backend.operate({ answers: { speed: 2, length: turn === 0 ? 1 : 3 } });
        await page.getByLabel("메시지", { exact: true }).fill(message);
        // The input grows with its text.
        await page.waitForTimeout(700);
        // Recording starts here, so the growth of the input isn't counted as a move.
        await watch.start();
        await button(page, "보내기").click();
        await expect(button(page, "생성 중단")).toBeVisible();
        if (turn === 0) {
          await expect(getList(page).getByText(message)).toBeInViewport({ ratio: 1 });
        }
        await expectReady(page);
        await expectSuggestions(page);
        await page.waitForTimeout(1000);
        // Moves while the answer is being written are expected; the ones that remain belong to
        // sending and to the end.
        const moves = (await watch.getMoves()).filter(({ isWriting }) => !isWriting);
        // After the long answer nothing may move. After the short one, moves from 0 to 50 are
        // accepted: 30 passes, while -5 and 60 fail.
        if (turn === 1) {
          expect(moves).toEqual([]);
        } else {
          // The space reserved for the answer is removed once.
          expect(moves.filter(({ by }) => by < 0 || by > 50)).toEqual([]);
          const own = getList(page).getByText(message);
          await expect(own).toBeInViewport({ ratio: 1 });
          // Measured from the top of the list and not of the window, so a header above the list
          // doesn't count.
          expect((await getTop(own)) - (await getTop(getList(page)))).toBeLessThan(MAX_OWN_TOP);
        }
      }
    });
  });
}

test("an answer without streaming is scrolled into view", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 50 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  for (const message of [...MESSAGES, "눈을 감고 열까지 센다"]) {
    await page.getByLabel("메시지", { exact: true }).fill(message);
    await button(page, "보내기").click();
    await expect(getList(page).getByText(message)).toBeInViewport({ ratio: 1 });
    await expectReady(page);
    await expectSuggestions(page);
    // The same check as before the answer: the answer and its suggestions must not push the
    // message out of view.
    await expect(getList(page).getByText(message)).toBeInViewport({ ratio: 1 });
  }
});

test("a quick answer is scrolled into view below its message, also after scrolling up", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await expectSuggestions(page);
  // `turn` runs from 0 to 3, so the messages are numbered 2 to 5. They have to differ, because the
  // exact text locates each message below.
  for (const [turn, speed] of [8, 8, 3, 3].entries()) {
    await backend.operate({ answers: { speed } });
    // The wheel acts on what is under the pointer, so the pointer has to be over the list first.
    await getList(page).hover();
    await page.mouse.wheel(0, -900);
    await page.waitForTimeout(500);
    const message = `문을 ${turn + 2}번 두드린다`;
    await page.getByLabel("메시지", { exact: true }).fill(message);
    await button(page, "보내기").click();
    const own = getList(page).getByText(message, { exact: true });
    await expect(own).toBeInViewport({ ratio: 1 });
    await expectReady(page);
    await expectSuggestions(page);
    // Scrolling may go on after the suggestions appear; the position is judged once it has
    // settled.
    await page.waitForTimeout(1000);
    await expect(own).toBeInViewport({ ratio: 1 });
    expect((await getTop(own)) - (await getTop(getList(page)))).toBeLessThan(MAX_OWN_TOP);
  }
});

test("a room opens at its end, also when the window shrinks meanwhile", async ({ page, openSignedIn }) => {
  // Like an address bar or a notice that appears.
  await page.addInitScript(() => {
    // An init script runs before the page's own scripts, when there is no list yet, so wait for it
    // to be inserted.
    const observer = new MutationObserver(() => {
      const list = document.querySelector<HTMLElement>("[role=region][aria-label=대화]");
      if (!list) return;
      // Later changes to the document must not trigger the margin again.
      observer.disconnect();
      // Waiting for the next frame shrinks the list just after it was inserted, while the room is
      // still opening.
      requestAnimationFrame(() => {
        list.style.marginTop = "40px";
      });
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  await openSignedIn(ROOM);
  await expectSuggestions(page);
  // The suggestions stand at the end of the room, so seeing all of them completely means that it
  // opened there.
  for (const suggestion of await getPencils(page).all())
    await expect(suggestion).toBeInViewport({ ratio: 1 });

  // Scrolling up by keyboard isn't reverted.
  await getPencils(page).first().focus();
  await page.keyboard.press("PageUp");
  await page.waitForTimeout(1000);
  // After a second the last suggestion must still be out of view; a late scroll to the end would
  // bring it back.
  await expect(getPencils(page).last()).not.toBeInViewport();
});
