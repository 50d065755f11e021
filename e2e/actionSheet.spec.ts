/*
 * Checks action sheets on the catalogue's sheets page: choosing a row, leaving without a choice,
 * moving by keyboard and fitting into a low window. The page's log lists closings and actions in
 * the order they happened, which lets the first test verify both order and number.
 */
import { expect, test } from "./test";

test("a row acts once, after its sheet has closed; cancelling does nothing", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/sheets");
  const log = page.getByTestId("log");
  const more = page.getByRole("button", { name: "더보기" });
  const menu = page.getByRole("menu");
  await more.click();
  await expect(menu.getByRole("menuitem", { name: "고치기" })).toBeDisabled();
  // A double click must still log one closing and one action, with the closing first.
  await menu.getByRole("menuitem", { name: "공유하기" }).dblclick();
  await expect(log).toHaveText("메뉴 닫힘, 공유하기");

  const waysOut = [
    () => menu.getByRole("menuitem", { name: "취소" }).press("Space"),
    () => page.keyboard.press("Escape"),
    () => page.touchscreen.tap(200, 60),
  ];
  for (const [index, leave] of waysOut.entries()) {
    await more.click();
    // Key presses go to the focused element, so Escape has to wait for the menu's focus.
    await expect(menu).toBeFocused();
    await leave();
    await expect(menu).toHaveCount(0);
    // Each way out adds one closing and no action: at index 1 the log ends with two more closings.
    await expect(log).toHaveText(`메뉴 닫힘, 공유하기${", 메뉴 닫힘".repeat(index + 1)}`);
  }

  await page.getByRole("button", { name: "정렬" }).click();
  await expect(menu.getByRole("menuitemradio", { name: "최신순" })).toBeChecked();
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("ArrowDown");
  await expect(menu.getByRole("menuitemradio", { name: "오래된 순" })).toBeFocused();
});

test("in a low window the actions scroll above the cancel button", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/sheets");
  await page.setViewportSize({ width: 640, height: 200 });
  await page.getByRole("button", { name: "더보기" }).click();
  const rows = page.getByRole("menu").getByRole("menuitem");
  await expect(rows.first()).toBeInViewport({ ratio: 1 });
  await expect(rows.last()).toBeInViewport({ ratio: 1 });
  // The second row from the end is the last one above the cancel button.
  await rows.nth(-2).scrollIntoViewIfNeeded();
  await expect(rows.nth(-2)).toBeInViewport({ ratio: 0.9 });
  await expect(rows.last()).toBeInViewport({ ratio: 1 });
});
