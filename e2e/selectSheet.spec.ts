/*
 * Checks the selection sheet on the catalogue's example pages in three forms: one choice, several
 * choices shown as chips, and a sheet that its page controls without a field. The tests find
 * options by their menu roles and judge the result by the field's accessible name or by the text
 * of a log on the page. They cover keyboard use and focus as well as clicks and taps.
 */
import { getExample } from "./getExample";
import { expect, test } from "./test";

test("selecting an option closes the sheet and shows it in the field", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/SelectSheet");
  const example = getExample(page, "1. Prefab Item (기본)");
  // The button's name is its current value, so this locator stops matching after a choice. That is
  // why the same field is looked up again as "English" below.
  const field = example.getByRole("button", { name: "언어를 선택하세요" });
  await field.click();
  await expect(field).toHaveAttribute("aria-expanded", "true");
  const sheet = page.getByRole("dialog", { name: "언어 선택" });
  await sheet.getByRole("menuitemradio", { name: "English" }).click();
  await expect(sheet).toHaveCount(0);
  const chosen = example.getByRole("button", { name: "English" });
  await expect(chosen).toHaveAttribute("aria-expanded", "false");
  await chosen.click();
  await expect(sheet.getByRole("menuitemradio", { name: "English" })).toBeChecked();
  // Selecting with the keyboard has to close the sheet and give the focus back to the field.
  await sheet.getByRole("menuitemradio", { name: "한국어" }).press("Space");
  await expect(example.getByRole("button", { name: "한국어" })).toBeFocused();
});

test("selected options become chips while the sheet stays open", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/SelectSheet");
  const example = getExample(page, "3. Chip Mode (멀티 선택)");
  await example.getByRole("button", { name: "언어를 여러 개 선택" }).click();
  const sheet = page.getByRole("dialog", { name: "지원 언어" });
  // "English" is pressed twice and thereby cleared again, which leaves "한국어, 中文".
  for (const name of ["한국어", "English", "中文", "English"])
    await sheet.getByRole("menuitemcheckbox", { name }).click();
  await page.keyboard.press("Escape");
  await expect(sheet).toHaveCount(0);
  await expect(example.getByRole("button", { name: "한국어, 中文" })).toBeVisible();
});

test("a controlled sheet without a field reports each change once", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/menus");
  const log = page.getByTestId("log");
  const opener = page.getByRole("button", { name: /^정렬/ });
  await opener.click();
  await expect(page.getByRole("menuitemradio", { name: "가까운 순" })).toBeDisabled();
  await page.getByRole("menuitemradio", { name: "최신순" }).click();
  await expect(opener).toHaveText("정렬: 최신순");
  // The order counts: opening, closing and then the chosen value, each reported once.
  await expect(log).toHaveText("열림, 닫힘, 최신순");
  await expect(page.getByRole("dialog")).toHaveCount(0);

  await opener.click();
  // A tap that comes while the sheet still rises was meant for the button.
  await page.touchscreen.tap(200, 40);
  // Gives the sheet time to finish rising. The same tap that was ignored before must now close it.
  await page.waitForTimeout(500);
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.touchscreen.tap(200, 40);
  await expect(page.getByRole("dialog")).toHaveCount(0);
  // Closing without a choice adds "열림, 닫힘" but no value.
  await expect(log).toHaveText("열림, 닫힘, 최신순, 열림, 닫힘");
});
