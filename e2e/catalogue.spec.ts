/*
 * Uses the component catalogue as a user would, and uses its pages to try dialogs, toasts and tabs
 * in a real browser. The first test covers the catalogue's own search, addresses and controls. The
 * others open one component's page and check behaviour that depends on layering, focus of presses
 * or measured layout.
 */
import { expect, test } from "./test";

test("the catalogue finds a component, opens it at its own address and changes its props", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue");
  await page.getByRole("button", { name: "목록" }).click();
  await page.getByLabel("찾기").fill("avat");
  await page.getByRole("button", { name: "Avatar" }).click();
  await expect(page).toHaveURL(/\/catalogue\/Avatar$/);
  await expect(page.getByText("Dark Mode")).toBeVisible();

  await page.getByRole("button", { name: "조절" }).click();
  await page.getByRole("switch", { name: "showThemeToggle" }).click();
  await expect(page.getByText("Dark Mode")).toBeHidden();

  // Dropping the component from the address opens the bare catalogue, which must remember Avatar.
  await page.goto(page.url().replace("/Avatar", ""));
  await expect(page.getByText("Size Variants"), "it opens on the last one seen").toBeVisible();
});

test("the app's own dialogs and toasts work after those of the catalogue", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/Toast");
  const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
  // The label is needed only where the list's button reads differently from the search term, as
  // with popups.
  const open = async (name: string, label = name) => {
    await press("목록");
    await page.getByLabel("찾기").fill(name);
    await press(label);
  };
  await press("이미지 저장됨");
  await expect(page.getByText("이미지가 저장되었습니다", { exact: true })).toBeVisible();

  await open("Dialog");
  const alerts: string[] = [];
  // The listener has to be in place before the press. Once there is one, Playwright leaves native
  // dialogs to it, and the page would hang if the alert weren't accepted.
  page.on("dialog", (alert) => {
    alerts.push(alert.message());
    void alert.accept();
  });
  await press("알림 열기");
  await press("확인");
  // The alert arrives as an event after the press, hence the polling.
  await expect.poll(() => alerts).toEqual(["Result\n\nUser selected: primary"]);

  await open("popups", "popups · 팝업");
  await press("답을 기다리기");
  await press("바꾸기");
  await press("되돌리기 토스트");
  await expect(page.getByText("채팅방을 삭제했어요")).toBeVisible();
});

test("presses beside an open toast reach the page", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/Toast");
  await page.getByRole("button", { name: "업데이트 필요" }).click();
  // The first toast is still open during this press. Both texts must then be visible, so the press
  // reached its button and didn't close the toast.
  await page.getByRole("button", { name: "대화 모드 일시 사용 불가" }).click();
  await expect(page.getByText("대화 모드를 일시적으로 사용할 수 없습니다", { exact: true })).toBeVisible();
  await expect(page.getByText("앱 업데이트가 필요합니다", { exact: true })).toBeVisible();
});

test("a tab's long label is truncated", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/Tabs");
  // How far the tab's right edge sticks out of its row: a tab ending at 380 in a row ending at 390
  // gives -10, which passes.
  const right = (name: string) =>
    page.getByRole("tab", { name }).evaluate((tab) => {
      const row = tab.closest("[role=tablist]") as HTMLElement;
      return tab.getBoundingClientRect().right - row.getBoundingClientRect().right;
    });
  await expect.poll(() => right("조금 더 긴 라벨 텍스트가 들어가면 잘려야 함")).toBeLessThanOrEqual(0);
});
