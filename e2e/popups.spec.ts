import { expect, test } from "./test";

test("three dialogs asked for at once appear one by one", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/popups");
  await page.getByRole("button", { name: "대화상자 셋" }).click();
  for (const title of ["첫째 알림", "둘째 알림", "셋째 알림"]) {
    await expect(page.getByRole("dialog")).toHaveCount(1);
    await page.getByRole("dialog", { name: title }).getByRole("button", { name: "확인" }).click();
  }
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("a slow action spins, and a double tap acts once", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/popups");
  await page.getByRole("button", { name: "느린 저장" }).click();
  await page.getByRole("button", { name: "저장", exact: true }).dblclick();
  await expect(page.getByRole("progressbar")).toBeVisible();
  await expect(page.getByRole("button", { name: "취소" })).toBeDisabled();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(page.getByTestId("log")).toHaveText("저장됨");
});
