/*
 * Checks the notification list and the switches that govern notifications. Steps that may need
 * more than one try, such as scrolling to a later page or pressing a switch, are wrapped so that
 * the action and its check repeat together. Saved settings are confirmed by what the page shows
 * afterwards, once also after a reload.
 */
import { expect, test } from "./test";

test("the notification list loads more pages and has a list for each category", async ({ openSignedIn }) => {
  const page = await openSignedIn("/alarms");
  const first = page.getByRole("button", { name: /카시안.*눈을 떴더니/ });
  await first.click();
  await expect(page).toHaveURL(/single-character\/cassian/);
  await page.goBack();
  await expect(first).toBeVisible();
  // Scrolling loads further pages, so it is repeated until a message from far down appears.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText("비 소식이 있어요")).toBeVisible({ timeout: 500 });
  }).toPass();

  await page.getByRole("tab", { name: "좋아요" }).click();
  await expect(page.getByRole("button", { name: /14명이 좋아해요/ }).last()).toBeInViewport({ ratio: 1 });
});

test("settings are saved; after a failure the switch keeps its state", async ({ backend, openSignedIn }) => {
  const page = await openSignedIn("/alarm-settings");
  const night = page.getByRole("switch", { name: "야간 혜택 정보" });
  await night.click();
  await expect(night).toBeChecked();
  await night.click();
  // Switching off asks first; closing the question leaves the switch on.
  await page.getByRole("button", { name: "닫기" }).click();
  await expect(night).toBeChecked();

  await page.getByRole("button", { name: "소셜" }).click();
  const works = page.getByRole("switch", { name: "신작" });
  // Limited to one PATCH, so reading the settings still works and a later try is saved.
  await backend.operate({ faults: [{ path: "/alarm/settings", method: "PATCH", status: 500, times: 1 }] });
  await works.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(works).toBeChecked();
  await expect(async () => {
    await works.click();
    await expect(works).not.toBeChecked({ timeout: 2000 });
  }).toPass();
  // A reload shows what the server has stored, not what the page remembers.
  await page.reload();
  await page.getByRole("button", { name: "소셜" }).click();
  await expect(works).not.toBeChecked();
});

test("the marketing consent can be withdrawn and given again, each time with a confirmation", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/alarm-settings");
  const benefits = page.getByRole("switch", { name: "혜택 정보", exact: true });
  const receipt = page.getByText(/처리 내용/);
  // The consent is given at first, so the rounds begin by withdrawing it.
  for (const isOn of [false, true, false, true]) {
    await expect(async () => {
      await benefits.click();
      await expect(receipt).toContainText(isOn ? "완료" : "해제", { timeout: 2000 });
    }).toPass();
    await page.getByRole("button", { name: "확인" }).click();
    // The receipt must be gone before the next round, which looks for a new one by the same text.
    await expect(receipt).toBeHidden();
    await expect(benefits).toBeChecked({ checked: isOn });
  }
});
