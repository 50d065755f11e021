/*
 * Drives dialogs, sheets, toasts and a loading overlay from a catalogue page whose buttons each
 * start a scenario. The catalogue fixture signs in and opens that page for every test. Tests act
 * through press and often read the outcome from notes, where the page records results as text
 * joined by commas, so a missing or repeated action shows up there.
 */
import type { Page } from "@playwright/test";
import { test as base, expect } from "./test";

const test = base.extend<{ catalogue: Page }>({
  catalogue: async ({ openSignedIn }, use) => use(await openSignedIn("/catalogue/popups")),
});

/**
 * The match must be exact: "토스트" is also part of "토스트 셋", and "삭제" is part of "다시 묻는 삭제".
 */
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();
const notes = (page: Page) => page.getByLabel("기록");

test("three dialogs at once are queued", async ({ catalogue: page }) => {
  await press(page, "대화상자 셋");
  for (const title of ["첫째 알림", "둘째 알림", "셋째 알림"]) {
    // The count is 1 on every pass although three dialogs were requested, so the later ones have
    // to wait until the current one is closed.
    await expect(page.getByRole("dialog")).toHaveCount(1);
    await page.getByRole("dialog", { name: title }).getByRole("button", { name: "확인" }).click();
  }
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("a slow action shows a spinner, runs once on a double tap and keeps the dialog open", async ({
  catalogue: page,
}) => {
  await press(page, "느린 저장");
  const dialog = page.getByRole("dialog", { name: "저장할까요?" });
  await dialog.getByRole("button", { name: "저장" }).dblclick();
  await expect(dialog.getByRole("progressbar")).toBeVisible();
  await expect(dialog.getByRole("button", { name: "취소" })).toBeDisabled();
  // Escape is pressed while the action still runs. The dialog has to survive it and then hide
  // without further input.
  await page.keyboard.press("Escape");
  await expect(dialog).toBeVisible();
  await expect(dialog).toBeHidden();
  await expect(notes(page)).toHaveText("저장됨");
});

test("a dialog's action can open another dialog", async ({ catalogue: page }) => {
  await press(page, "다시 묻는 삭제");
  await press(page, "삭제");
  await press(page, "네, 삭제해요");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(notes(page)).toHaveText("삭제됨");
});

test("an awaited dialog resolves, also when another one replaces it", async ({ catalogue: page }) => {
  await press(page, "답을 기다리기");
  await press(page, "바꾸기");
  await press(page, "답을 기다리기");
  await press(page, "그대로");
  await press(page, "답을 기다리기");
  // A click at this point, near the bottom of the screen, dismisses the dialog, which gives the
  // third outcome after its two buttons.
  await page.mouse.click(195, 800);
  await expect(notes(page)).toHaveText("primary, secondary, dismissed");

  await press(page, "이어서 묻기");
  await page.getByRole("dialog", { name: "둘째 질문" }).getByRole("button", { name: "네" }).click();
  // Only the end is anchored, because the results of the earlier questions still stand in front.
  // The first question has to settle as dismissed when the second replaces it.
  await expect(notes(page)).toHaveText(/첫 질문 dismissed, 둘째 질문 primary$/);
});

test("toasts stack, close once and can be swiped away", async ({ catalogue: page }) => {
  await press(page, "토스트 셋");
  const toasts = page.getByRole("status");
  const [first, second, third] = ["첫째", "둘째", "셋째"].map((name) => toasts.filter({ hasText: name }));
  if (!first || !second || !third) throw new Error();
  const getTop = async (toast: typeof first) => (await toast.boundingBox())?.y ?? 0;
  const getHeight = async () => (await third.boundingBox())?.height ?? 0;
  // The gap below the third toast, which lies above the second. With its top at 50 and a height of
  // 48, the second has to start at 110: 110 - 50 - 48 = 12. Polling waits until the toasts have
  // stopped moving.
  await expect
    .poll(async () => (await getTop(second)) - (await getTop(third)) - (await getHeight()))
    .toBe(12);
  // Uses the third toast's height for the second one too, so the texts must give toasts of equal
  // height.
  await expect
    .poll(async () => (await getTop(first)) - (await getTop(second)) - (await getHeight()))
    .toBe(12);

  await second.getByRole("button", { name: "닫기" }).dblclick();
  await expect(toasts).toHaveCount(2);
  // Starts 40 pixels below the toast's top edge and drags up by 90 pixels, in steps so that the
  // page receives several move events.
  const y = (await getTop(first)) + 40;
  await page.mouse.move(100, y);
  await page.mouse.down();
  await page.mouse.move(100, y - 90, { steps: 10 });
  await page.mouse.up();
  await expect(toasts).toHaveCount(1);
  await expect(notes(page)).toHaveText("둘째 소식, 첫째 소식");
});

test("dialogs cover sheets, toasts cover dialogs, and Escape closes the top layer only", async ({
  catalogue: page,
}) => {
  await press(page, "시트 위 대화상자");
  await press(page, "시트에서 저장");
  const dialogs = page.getByRole("dialog");
  await expect(dialogs).toHaveCount(2);
  // A trial click only checks that the button could be clicked, so it fails if the sheet covers
  // the dialog.
  await page.getByRole("button", { name: "취소" }).click({ trial: true });
  await page.keyboard.press("Escape");
  await expect(dialogs).toHaveCount(1);
  await page.keyboard.press("Escape");
  await expect(dialogs).toHaveCount(0);

  await press(page, "대화상자 위 토스트");
  await page.getByRole("status").click();
  await expect(page.getByRole("status")).toHaveCount(0);
  await expect(dialogs).toHaveCount(1);
});

test("a double tap doesn't close the layer that it opened", async ({ catalogue: page }) => {
  await page.getByRole("button", { name: "답을 기다리기" }).dblclick();
  // Without the pause, the next check could pass before a wrong close has taken effect.
  await page.waitForTimeout(400);
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.mouse.click(195, 800);
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("the loading overlay blocks touches and Escape, and always closes", async ({ catalogue: page }) => {
  await press(page, "바로 끝난 로딩");
  // This click needs a free page, so it also shows that the loading before it left no overlay
  // behind.
  await press(page, "로딩 1초");
  const cover = page.locator("[data-layer]").nth(1);
  await expect(cover).toBeVisible();
  await page.keyboard.press("Escape");
  await page.mouse.click(195, 800);
  await expect(cover).toBeVisible();
  await expect(cover).toHaveCount(0);
  await press(page, "토스트");
  await expect(page.getByRole("status")).toHaveText("저장했어요");
});

test("an uploaded image is served; a rejected one shows the reason", async ({ catalogue: page }) => {
  await press(page, "사진 올리기");
  const picture = page.getByRole("img", { name: "올린 사진" });
  // naturalWidth is 0 until the browser has loaded the image, so 8 is reached only if the uploaded
  // picture is really served.
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(8);
  await press(page, "사진 없이 올리기");
  await expect(page.getByRole("status")).toHaveText("이미지를 선택해 주세요");
});

test("the browser's back button closes one layer per press before it leaves the page", async ({
  catalogue: page,
}) => {
  const dialog = (name: string) => page.getByRole("dialog", { name });
  await press(page, "대화상자 셋");
  for (const name of ["첫째 알림", "둘째 알림", "셋째 알림"]) {
    await expect(dialog(name)).toBeVisible();
    await page.evaluate(() => window.history.back());
    await expect(dialog(name)).toHaveCount(0);
  }

  await press(page, "시트 위 대화상자");
  await press(page, "시트에서 저장");
  await page.evaluate(() => window.history.back());
  await expect(dialog("저장할까요?")).toHaveCount(0);
  await expect(page.getByText("내 이야기")).toBeVisible();
  await page.evaluate(() => window.history.back());
  await expect(page.getByText("내 이야기")).toHaveCount(0);

  // A reload drops the page's state but keeps the browser's history. Each press must still close
  // one layer only.
  await page.reload();
  await press(page, "대화상자 셋");
  await page.evaluate(() => window.history.back());
  await expect(dialog("둘째 알림")).toBeVisible();
  await page.evaluate(() => window.history.back());
  await expect(dialog("셋째 알림")).toBeVisible();
  await page.evaluate(() => window.history.back());
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(page).toHaveURL(/catalogue/);

  await page.waitForTimeout(1000);
  // No layer is left, so this press has to leave the catalogue itself.
  await page.evaluate(() => window.history.back());
  await expect(page).toHaveURL(/icon/);
});
