import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./test";

const getBox = async (locator: Locator) => {
  await expect(locator).toBeVisible();
  // Where it stands once the spring has come to rest.
  await locator.evaluate((element) =>
    Promise.all(element.getAnimations({ subtree: true }).map((each) => each.finished)),
  );
  const box = await locator.boundingBox();
  if (!box) throw new Error("Nothing to measure");
  return box;
};

async function holdFinger(page: Page, { x, y }: { x: number; y: number }, milliseconds: number) {
  const client = await page.context().newCDPSession(page);
  await client.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x, y }] });
  await page.waitForTimeout(milliseconds);
  await client.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

test("a menu opens by touch, mouse and keyboard, and gives the focus back", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  const menu = page.getByRole("menu");
  const trigger = page.getByRole("button", { name: "더보기" });

  await trigger.tap();
  await page.getByRole("menuitem", { name: "편집" }).tap();
  await expect(page.getByText("횟수 1")).toBeVisible();

  await trigger.click();
  await expect(menu).toBeVisible();
  await page.mouse.click(200, 700);
  await expect(menu).toHaveCount(0);

  await trigger.press("Enter");
  await expect(page.getByRole("menuitem", { name: "편집" })).toBeFocused();
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("Enter");
  await expect(page.getByText("횟수 11")).toBeVisible();
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("Enter");
  await expect(page.getByText("횟수 12")).toBeVisible();
  await expect(trigger).toBeFocused();
});

test("a long press opens its menu and presses nothing else", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  const trigger = page.getByText("길게 누르기");
  const { x, y } = await getBox(trigger);
  await trigger.tap();
  await expect(page.getByText("횟수 1")).toBeVisible();

  await holdFinger(page, { x: x + 10, y: y + 10 }, 500);
  const menu = await getBox(page.getByRole("menu"));
  expect(menu.height).toBe(300);
  await page.getByRole("menuitem", { name: "12화" }).tap();
  await expect(page.getByText("횟수 1")).toBeVisible();
});

test("a menu that its owner opens stands at its trigger, and its row closes it", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  const trigger = await getBox(page.getByText("밖에서 여는 메뉴"));
  await page.getByRole("button", { name: "밖에서 열기" }).tap();
  await expect(page.getByRole("menuitem", { name: "닫기" })).toBeFocused();
  const menu = await getBox(page.getByRole("menu"));
  expect(menu.x + menu.width / 2).toBeCloseTo(trigger.x + trigger.width / 2, 0);
  await page.getByRole("menuitem", { name: "닫기" }).tap();
  await expect(page.getByRole("menu")).toHaveCount(0);
});

test("a select's list opens where there is room, and chips go one by one", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  const field = page.getByRole("button", { name: "로맨스, 판타지" });
  const list = page.getByRole("menu");

  const wide = await getBox(field);
  await field.tap();
  expect((await getBox(list)).y).toBeCloseTo(wide.y + wide.height + 9, 0);
  await page.keyboard.press("Escape");

  await page.setViewportSize({ width: 360, height: 560 });
  const low = await getBox(field);
  await field.tap();
  const above = await getBox(list);
  expect(above.y).toBeGreaterThanOrEqual(16);
  expect(above.y + above.height).toBeLessThan(low.y);
  await page.getByRole("menuitemcheckbox", { name: "SF" }).tap();
  await page.keyboard.press("Escape");

  await page.getByRole("button", { name: "로맨스 지우기" }).tap();
  await page.getByRole("button", { name: "SF 지우기" }).tap();
  await expect(page.getByRole("button", { name: "판타지", exact: true })).toBeVisible();
  await expect(list).toHaveCount(0);
});

test("a popover's choice closes it", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  await page.getByRole("button", { name: "최신순" }).press("Enter");
  await expect(page.getByRole("button", { name: "최신순" }).last()).toBeFocused();
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("Enter");
  await expect(page.getByRole("button", { name: "인기순" })).toBeFocused();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("a held finger opens a row's actions: one runs once, and the row isn't pressed", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue/menus");
  const row = page.getByRole("button", { name: "비 오는 날의 대화방" });
  const log = page.getByTestId("log");
  await row.scrollIntoViewIfNeeded();
  const { x, y } = await getBox(row);

  await holdFinger(page, { x: x + 30, y: y + 20 }, 600);
  await page.getByRole("menuitem", { name: "삭제" }).dblclick();
  await expect(page.getByRole("menu")).toHaveCount(0);
  await expect(log).toHaveText("열림, 닫힘, 삭제");

  await row.click({ button: "right" });
  await page.keyboard.press("Escape");
  await row.tap();
  await expect(log).toHaveText("열림, 닫힘, 삭제, 열림, 닫힘, 대화방");
});

test("a row's own button opens its menu without pressing the row", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  const trigger = page.getByRole("button", { name: "단축어 메뉴" });
  await trigger.evaluate((element) => element.scrollIntoView({ block: "end" }));
  await trigger.tap();
  const [button, menu] = [await getBox(trigger), await getBox(page.getByRole("menu"))];
  expect(menu.y + menu.height).toBeLessThan(button.y);
  expect(menu.x + menu.width).toBeCloseTo(button.x + button.width, 0);
  // The second click of the two would land on the row beneath.
  await page.getByRole("menuitem", { name: "삭제" }).dblclick();
  await trigger.press("Enter");
  await expect(page.getByRole("menuitem", { name: "수정" })).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(page.getByTestId("log")).toHaveText("단축어 삭제, 수정");
});

test("Escape and a press beside close the list, and not the dialog beneath it", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  await page.getByRole("button", { name: "대화상자에서 고르기" }).click();
  const dialog = page.getByRole("dialog", { name: "언어를 골라 주세요" });
  const list = page.getByRole("menu");
  const field = page.getByRole("button", { name: "언어", exact: true });

  await field.last().press("Enter");
  await expect(list).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(list).toHaveCount(0);
  await field.last().tap();
  await expect(list).toBeVisible();
  await page.touchscreen.tap(20, 20);
  await expect(list).toHaveCount(0);
  await expect(dialog).toBeVisible();

  await field.last().tap();
  await page.getByRole("menuitemradio", { name: "영어" }).tap();
  await expect(dialog.getByRole("button", { name: "영어" })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(dialog).toHaveCount(0);
});
