/*
 * Exercises menus, selects and a popover on the catalogue pages by touch, mouse and keyboard.
 * Positions are compared as boxes taken after animations have ended, and long presses are sent as
 * raw touch events. On the page of the row tests a log element records what was pressed, opened or
 * closed, so its text shows both the order of events and whether something ran twice. Several
 * tests scroll before they measure, since a later scroll would make the box stale.
 */
import type { Locator, Page } from "@playwright/test";
import { getExample } from "./getExample";
import { expect, test } from "./test";

const getBox = async (locator: Locator) => {
  // An invisible element has no box, so visibility is awaited before anything is measured.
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
  // A tap can't be held, so the touch is sent through the browser's debugging protocol, which
  // works in Chromium alone.
  await client.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x, y }] });
  await page.waitForTimeout(milliseconds);
  await client.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

test("a menu opens by touch, mouse and keyboard, and restores the focus", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/ContextMenu");
  const menu = page.getByRole("menu");
  const counter = getExample(page, "6. Close On Press Control");
  const trigger = counter.getByRole("button", { name: "메뉴 열기" });
  const add = page.getByRole("menuitem", { name: "+1" });

  await trigger.tap();
  await add.tap();
  await expect(counter.getByText("Count: 1")).toBeVisible();
  // Adding leaves the menu open; the click beside it is what closes it.
  await page.mouse.click(200, 130);
  await expect(menu).toHaveCount(0);

  await trigger.click();
  await expect(menu).toBeVisible();
  await page.getByRole("menuitem", { name: "리셋" }).click();
  await expect(menu).toHaveCount(0);
  await expect(counter.getByText("Count: 0")).toBeVisible();

  await trigger.press("Enter");
  await expect(add).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(counter.getByText("Count: 1")).toBeVisible();
  // The menu is still open with "+1" focused, and two steps down reach the row that resets the
  // count.
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("Enter");
  await expect(counter.getByText("Count: 0")).toBeVisible();
  await expect(trigger).toBeFocused();

  const other = getExample(page, "4. Disabled Items").getByRole("button", { name: "메뉴 열기" });
  await other.press("Enter");
  await expect(page.getByRole("menuitem", { name: "편집" })).toBeFocused();
  await page.keyboard.press("ArrowDown");
  await expect(page.getByRole("menuitem", { name: "삭제" }), "what is off is passed over").toBeFocused();
});

test("a long press opens the menu without pressing the element", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  const trigger = page.getByText("길게 누르기");
  const { x, y } = await getBox(trigger);
  await trigger.tap();
  await expect(page.getByTestId("log")).toHaveText("눌림");

  await holdFinger(page, { x: x + 10, y: y + 10 }, 500);
  const menu = await getBox(page.getByRole("menu"));
  expect(menu.height).toBe(300);
  await page.getByRole("menuitem", { name: "12화" }).tap();
  // The log gathers its entries with commas, so a press caused by the long hold would show as a
  // second one.
  await expect(page.getByTestId("log")).toHaveText("눌림");
});

test("a controlled menu opens at its trigger and closes by its row", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/ContextMenu");
  const example = getExample(page, "5. Controlled State");
  const owner = example.getByRole("button", { name: "Open", exact: true });
  // Scrolled before measuring, because the tap could otherwise scroll the page and shift the
  // trigger.
  await owner.scrollIntoViewIfNeeded();
  const trigger = await getBox(example.getByRole("button", { name: "Controlled Menu" }));
  await owner.tap();
  const row = page.getByRole("menuitem", { name: "Action 1" });
  await expect(row).toBeFocused();
  const menu = await getBox(page.getByRole("menu"));
  // With no decimals asked for, the tops may differ by less than half a pixel.
  expect(menu.y).toBeCloseTo(trigger.y, 0);
  expect(menu.x).toBeGreaterThanOrEqual(trigger.x + trigger.width);
  await row.tap();
  await expect(page.getByRole("menu")).toHaveCount(0);
  await expect(example.getByText("Current: Closed")).toBeVisible();

  const centred = getExample(page, "Position").getByRole("button", { name: "center" });
  await centred.tap();
  await expect(page.getByRole("menu")).toBeInViewport();
  const [button, below] = [await getBox(centred), await getBox(page.getByRole("menu"))];
  // The middles must agree: a button at 100 with width 80 and a menu at 40 with width 200 both
  // give 140.
  expect(below.x + below.width / 2).toBeCloseTo(button.x + button.width / 2, 0);
});

test("a select's list opens where it fits, and chips are removed one by one", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/Select");
  const example = getExample(page, "3. Multiple Select");
  const field = example.getByRole("button", { name: "Setting 1, Setting 2" });
  const list = page.getByRole("menu");
  // Counted from the field's corner; a tap here opens the list without hitting a chip's remove
  // button.
  const besideChips = { position: { x: 300, y: 20 } };

  await field.evaluate((element) => element.scrollIntoView({ block: "center" }));
  const wide = await getBox(field);
  await field.tap(besideChips);
  // The list begins 9 pixels under the field: a field at 300 that is 50 high puts it at 359.
  expect((await getBox(list)).y).toBeCloseTo(wide.y + wide.height + 9, 0);
  await page.keyboard.press("Escape");

  // In a window this low, with the field at its lower end, the list has to open upwards.
  await page.setViewportSize({ width: 360, height: 260 });
  await field.evaluate((element) => element.scrollIntoView({ block: "end" }));
  const low = await getBox(field);
  await field.tap(besideChips);
  const above = await getBox(list);
  expect(above.y).toBeGreaterThanOrEqual(16);
  expect(above.y + above.height).toBeLessThan(low.y);
  await page.getByRole("menuitemcheckbox", { name: "Setting 4" }).tap();
  await page.keyboard.press("Escape");

  await example.getByRole("button", { name: "Setting 1 지우기" }).tap();
  // Small as it is, it can be hit beside its edge.
  const remove = await getBox(example.getByRole("button", { name: "Setting 4 지우기" }));
  await page.touchscreen.tap(remove.x - 3, remove.y + 8);
  // Settings 1 and 2 were chosen, 4 was added, then 1 and 4 were removed, which leaves 2.
  await expect(example.getByText("Selected: Setting 2", { exact: true })).toBeVisible();
  await expect(list).toHaveCount(0);
});

test("selecting an option closes the popover", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  await page.getByRole("button", { name: "최신순", exact: true }).press("Enter");
  // The trigger and the option share a name while the popover is open; the option is the later one
  // in the document.
  await expect(page.getByRole("button", { name: "최신순", exact: true }).last()).toBeFocused();
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("Enter");
  await expect(page.getByRole("button", { name: "인기순", exact: true })).toBeFocused();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("a long press opens a row's actions without pressing the row, and an action runs once", async ({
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
  // Closing is logged before the action, and the second click of the two adds nothing.
  await expect(log).toHaveText("열림, 닫힘, 삭제");

  await row.click({ button: "right" });
  await page.keyboard.press("Escape");
  await row.tap();
  // A right click opens the menu too, and Escape closes it without an action; the tap then adds
  // the row's own entry.
  await expect(log).toHaveText("열림, 닫힘, 삭제, 열림, 닫힘, 대화방");
});

test("a row's menu button doesn't press the row", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  await page.setViewportSize({ width: 390, height: 480 });
  const trigger = page.getByRole("button", { name: "단축어 메뉴" });
  // At the lower edge there is no room beneath the button, so the menu must stand above it.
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
  // Neither the menu button nor the double click has left an entry for the row.
  await expect(page.getByTestId("log")).toHaveText("단축어 삭제, 수정");
});

test("Escape and a press on the backdrop close the list, not the dialog below", async ({ openSignedIn }) => {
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
  // This point lies outside the list, on the backdrop; the dialog must outlive the press.
  await page.touchscreen.tap(20, 20);
  await expect(list).toHaveCount(0);
  await expect(dialog).toBeVisible();

  await field.last().tap();
  await page.getByRole("menuitemradio", { name: "영어" }).tap();
  await expect(dialog.getByRole("button", { name: "영어" })).toBeVisible();
  // With the list gone, Escape now reaches the dialog itself.
  await page.keyboard.press("Escape");
  await expect(dialog).toHaveCount(0);
});
