import { expect, test } from "./test";

test("a choice closes its sheet and stands in the field", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/selectSheet");
  const field = page.getByRole("button", { name: "장르를 골라 주세요" });
  await field.click();
  await expect(field).toHaveAttribute("aria-expanded", "true");
  const sheet = page.getByRole("dialog", { name: "장르" });
  await expect(sheet.getByRole("menuitemradio", { name: "추리" })).toBeDisabled();
  await sheet.getByRole("menuitemradio", { name: "공포" }).click();
  await expect(sheet).toHaveCount(0);
  const chosen = page.getByRole("button", { name: "공포" });
  await expect(chosen).toHaveAttribute("aria-expanded", "false");
  await chosen.click();
  await expect(sheet.getByRole("menuitemradio", { name: "공포" })).toBeChecked();
  await sheet.getByRole("menuitemradio", { name: "일상" }).press("Space");
  await expect(page.getByRole("button", { name: "일상" })).toBeFocused();
});

test("several choices become chips while the sheet stays open", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/selectSheet");
  await page.getByRole("button", { name: "태그를 골라 주세요" }).click();
  const sheet = page.getByRole("dialog", { name: "태그" });
  for (const name of ["로맨스", "무협", "일상", "무협"])
    await sheet.getByRole("menuitemcheckbox", { name }).click();
  await page.keyboard.press("Escape");
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole("button", { name: "로맨스, 일상" })).toBeVisible();
});

test("a sheet without a field follows its caller, who learns of each change once", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue/selectSheet");
  const log = page.getByTestId("select-log");
  const opener = page.getByRole("button", { name: /^정렬/ });
  await opener.click();
  await page.getByRole("menuitemradio", { name: "최신순" }).click();
  await expect(opener).toHaveText("정렬: 최신순");
  await expect(log).toHaveText("열림, 닫힘, 최신순");
  await expect(page.getByRole("dialog")).toHaveCount(0);

  await opener.click();
  // A tap that comes while the sheet still rises was meant for the button.
  await page.touchscreen.tap(200, 40);
  await page.waitForTimeout(500);
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.touchscreen.tap(200, 40);
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(log).toHaveText("열림, 닫힘, 최신순, 열림, 닫힘");
});
