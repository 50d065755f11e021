import type { Page } from "@playwright/test";
import { expect, test } from "./test";

type Point = { x: number; y: number };

/** A finger that moves in steps of 16 ms, however long they take to send. */
async function swipe(page: Page, from: Point, dy: number, { steps = 8, hold = 0 } = {}) {
  const session = await page.context().newCDPSession(page);
  const startedAt = Date.now() / 1000;
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", step: number, hasFinger = true) =>
    session.send("Input.dispatchTouchEvent", {
      type,
      timestamp: startedAt + step * 0.016,
      touchPoints: hasFinger ? [{ x: from.x, y: from.y + (dy * step) / steps }] : [],
    });
  await touch("touchStart", 0);
  for (let step = 1; step <= steps; step++) {
    await touch("touchMove", step);
  }
  await page.waitForTimeout(hold);
  await touch("touchEnd", steps + hold / 16, false);
  await session.detach();
}

const getBox = async (page: Page, testId: string) => {
  const box = await page.getByTestId(testId).last().boundingBox();
  if (!box) throw new Error(`${testId} is not on the screen`);
  return box;
};
const getMiddle = async (page: Page, testId: string): Promise<Point> => {
  const { x, y, width, height } = await getBox(page, testId);
  return { x: x + width / 2, y: y + Math.min(height / 2, 200) };
};

/** Where the sheet's upper edge stands once it rests. */
async function getTop(page: Page) {
  const read = async () => (await page.getByRole("dialog").last().boundingBox())?.y ?? Number.NaN;
  let top = await read();
  await expect
    .poll(async () => {
      const before = top;
      await page.waitForTimeout(60);
      top = await read();
      return Math.abs(top - before);
    })
    .toBeLessThan(0.5);
  return Math.round(top);
}

const open = async (page: Page, name: string) => {
  await page.getByRole("button", { name, exact: true }).click();
  return getTop(page);
};

test("a sheet takes the focus and restores it, and reports each way of closing once", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue/sheets");
  const opener = page.getByRole("button", { name: "메모 시트" });
  const log = page.getByTestId("log");
  const ways: [string, () => Promise<void>][] = [
    [
      "Escape, twice",
      async () => {
        await page.keyboard.press("Escape");
        await page.keyboard.press("Escape");
      },
    ],
    ["its own button", () => page.getByRole("button", { name: "닫기" }).click()],
    ["a tap beside it", () => page.touchscreen.tap(200, 60)],
    ["a pull at the handle", async () => swipe(page, await getMiddle(page, "sheet-handle"), 300)],
    ["a flick on the content", async () => swipe(page, { x: 200, y: 660 }, 90, { steps: 3 })],
  ];
  for (const [index, [way, close]] of ways.entries()) {
    await test.step(way, async () => {
      await open(page, "메모 시트");
      await expect(page.getByRole("dialog")).toBeFocused();
      for (let press = 0; press < 5; press++) {
        await page.keyboard.press("Tab");
        await expect(opener).not.toBeFocused();
      }
      await close();
      await expect(page.getByRole("dialog")).toHaveCount(0);
      await expect(log).toHaveText(
        Array(index + 1)
          .fill("메모 닫힘")
          .join(", "),
      );
      await expect(opener).toBeFocused();
    });
  }
});

test("a sheet stays open after a short pull, when not dismissible, and during text composition", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue/sheets");
  const top = await open(page, "메모 시트");
  await swipe(page, await getMiddle(page, "sheet-handle"), 60, { hold: 120 });
  expect(await getTop(page)).toBe(top);
  await page.getByLabel("메모", { exact: true }).focus();
  await page.evaluate(() => {
    const composing = { key: "Escape", bubbles: true, isComposing: true };
    document.activeElement?.dispatchEvent(new KeyboardEvent("keydown", composing));
  });
  await page.waitForTimeout(300);
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toHaveCount(0);

  const must = await open(page, "닫을 수 없는 시트");
  await page.keyboard.press("Escape");
  await page.touchscreen.tap(200, 60);
  await swipe(page, await getMiddle(page, "sheet-handle"), 300);
  expect(await getTop(page)).toBe(must);
  await page.getByRole("button", { name: "닫기" }).click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("dragging up expands a sheet before its list scrolls; dragging down at the list's top moves it", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue/sheets");
  const low = await open(page, "목록 시트");
  expect(low).toBe(422);
  const getScroll = () => page.getByTestId("list").evaluate((list) => list.scrollTop);
  const button = page.getByRole("button", { name: "고르기" });
  await expect(button).toBeInViewport({ ratio: 1 });

  await swipe(page, { x: 200, y: 650 }, -250);
  expect(await getTop(page)).toBe(84);
  expect(await getScroll()).toBe(0);
  await expect(button).toBeInViewport({ ratio: 1 });

  await swipe(page, { x: 200, y: 650 }, -300);
  await expect.poll(getScroll).toBeGreaterThan(200);
  expect(await getTop(page)).toBe(84);

  await swipe(page, { x: 200, y: 300 }, 100, { hold: 200 });
  expect(await getTop(page)).toBe(84);
  await page.getByTestId("list").evaluate((list) => {
    list.scrollTop = 0;
  });

  await swipe(page, { x: 200, y: 300 }, 300, { hold: 200 });
  expect(await getTop(page)).toBe(422);
  await swipe(page, { x: 200, y: 500 }, 300);
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("a new sheet replaces the open one and starts without its text", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/sheets");
  const log = page.getByTestId("log");
  const top = await open(page, "메모 시트");
  const memo = page.getByLabel("메모", { exact: true });
  await memo.fill("비밀 정원의 열쇠");
  await page.getByRole("button", { name: "다음" }).click();
  await expect(memo).toHaveValue("");
  await expect(log).toHaveText("메모 닫힘");
  await expect(page.getByRole("dialog")).toHaveCount(1);
  await expect(page.getByRole("dialog")).toBeFocused();
  expect(await getTop(page)).toBe(top);

  await memo.fill("두 번째");
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(log).toHaveText("메모 닫힘");
  await open(page, "메모 시트");
  await expect(memo).toHaveValue("");
});

test("a dialog opens above its sheet and closes without it", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/sheets");
  await open(page, "메모 시트");
  const memo = page.getByLabel("메모", { exact: true });
  await memo.fill("비밀 정원의 열쇠");
  const clear = page.getByRole("button", { name: "비우기" });
  await clear.click();
  await expect(page.getByRole("dialog", { name: "모두 지울까요?" })).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toHaveCount(1);
  await expect(clear).toBeFocused();
  await expect(memo).toHaveValue("비밀 정원의 열쇠");

  await clear.click();
  await page.getByRole("button", { name: "지우기" }).click();
  await expect(memo).toHaveValue("");
});

test("code outside of React can await a sheet's result", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/sheets");
  const log = page.getByTestId("log");
  await open(page, "답을 기다리는 시트");
  await page.getByRole("button", { name: "켜기" }).click();
  await expect(log).toHaveText("답: confirmed");
  await open(page, "답을 기다리는 시트");
  await page.touchscreen.tap(200, 60);
  await expect(log).toHaveText("답: confirmed, 답: dismissed");
});

test("a screen's sheet follows the screen's state and the keyboard", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/sheets");
  const top = await open(page, "화면에 딸린 시트");
  const name = page.getByLabel("이름", { exact: true });
  await name.pressSequentially("서윤", { delay: 20 });
  await page.keyboard.press("ArrowLeft");
  await name.pressSequentially("아", { delay: 20 });
  await expect(name).toHaveValue("서아윤");
  await expect(page.getByText("서아윤 님, 안녕하세요")).toBeVisible();

  const setKeyboard = (height: number) =>
    page.evaluate((covered) => {
      Object.defineProperty(window.visualViewport, "height", { value: 844 - covered, configurable: true });
      window.visualViewport?.dispatchEvent(new Event("resize"));
    }, height);
  await setKeyboard(300);
  expect(await getTop(page)).toBe(top - 300);
  await page.touchscreen.tap(200, 60);
  await expect(name).not.toBeFocused();
  await setKeyboard(0);
  expect(await getTop(page)).toBe(top);
  await page.touchscreen.tap(200, 60);
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await open(page, "화면에 딸린 시트");
});
