/*
 * Covers how a session begins, survives and ends: signing in with one press or through a popup,
 * restarts, signing out, refused renewals and lost connections. A reload stands for a restart of
 * the app, so whatever must last has to come from the browser's storage. Several tests look into
 * localStorage directly, to wait until data has been saved or to check that private data is gone.
 * The backend fixture drops requests or refuses renewals, and resetting it brings the connection
 * back.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

test("a guest signs in with one press, stays signed in after a restart and signs out", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();

  await page.reload();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();

  // Plants an unsent message as the chat would have stored it. The app is already running at this
  // point, so the reload after it is needed for the app to read the entry.
  await page.evaluate(() => {
    const drafts = { state: { drafts: { "episode-1": { draft: "쓰던 글", pending: "" } } }, version: 0 };
    localStorage.setItem("tavio-app-storage\\chat-input-drafts", JSON.stringify(drafts));
  });
  await page.reload();
  await page.getByRole("tab", { name: "MY" }).click();
  await page.getByRole("button", { name: "설정", exact: true }).click();
  await page.getByRole("button", { name: "로그아웃" }).click();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();

  // The spread copies the stored entries into a plain object, which can be passed from the browser
  // to the test.
  const entries = await page.evaluate(() => ({ ...localStorage }));
  expect(entries["device\\access-token"]).toBeUndefined();
  expect(entries["device\\refresh-token"]).toBeUndefined();
  // Unlike the tokens, the drafts entry may remain, but the unsent text must no longer be in it.
  expect(entries["tavio-app-storage\\chat-input-drafts"]).not.toContain("쓰던 글");

  // A reload proves that signing out wasn't just a change on the screen.
  await page.reload();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
});

test("a guest who closed the login screen starts on the tabs after a restart", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("button", { name: "닫기" }).click();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  // Closing the login screen has to be remembered, otherwise it would be shown again here.
  await page.reload();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
});

test("signing out offline shows an error and keeps the session", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/settings");
  await backend.operate({ faults: [{ path: "/device/token", drop: "before" }] });
  const signOut = page.getByRole("button", { name: "로그아웃" });
  await signOut.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  // The button must become usable again, so that signing out can be repeated once the connection
  // is back.
  await expect(signOut).toBeEnabled();
});

test("offline the saved pages are shown, and others load once the connection is back", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn();
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  // Saving happens some time after the home page is shown. Reloading before its query is in
  // storage would leave nothing to show offline.
  await page.waitForFunction(() =>
    Object.entries(localStorage).some(
      ([key, value]) => key.endsWith("kept-queries") && value.includes("getHomePage"),
    ),
  );
  // Only addresses with "/api/" are cut off, so the app itself can still be loaded.
  await backend.operate({ faults: [{ path: "/api/", drop: "before" }] });
  await page.reload();
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  await backend.operate({ faults: [] });
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();
});

const login = (page: Page) => page.getByRole("button", { name: "카카오 계정으로 시작하기" });

async function signInAsHaneul(page: Page) {
  await page.getByRole("button", { name: "다른 방법으로 시작하기" }).click();
  // The button is inside an iframe, but the popup it opens is reported by the page.
  const popup = page.waitForEvent("popup");
  await page.frameLocator("iframe").getByRole("button", { name: "Google로 계속하기" }).click();
  await (await popup).getByText("문하늘").click();
}

test("after a rejected session the app starts for guests, and another user can sign in", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/me");
  await expect(page.getByText("지우개가루")).toBeVisible();
  // The next start finds a session that can't be renewed. It must fall back to the login screen
  // and, once that is closed, to a home page for guests.
  await backend.operate({ refusesRenewal: true });
  await page.goto("/");
  await expect(login(page)).toBeVisible();
  await page.getByRole("button", { name: "닫기" }).click();
  await expect(page.getByText("오늘의 인기")).toBeAttached();

  await backend.operate({ refusesRenewal: false });
  // Marks the running window. A full page load would discard the mark, so finding it at the end
  // proves that the other user signed in without a restart.
  await page.evaluate(() => Object.assign(window, { isSameRun: true }));
  await page.getByRole("tab", { name: "MY" }).click();
  await page.getByText("가입하고 페빗 500개 받기").click();
  await signInAsHaneul(page);
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("밤하늘서점")).toBeVisible();
  expect(await page.evaluate(() => "isSameRun" in window)).toBe(true);
});

test("a failed profile request shows an error and can be retried", async ({ openSignedIn, backend }) => {
  // No limit is set, so automatic repeats fail as well and the error has to appear.
  await backend.operate({ faults: [{ path: "/api/tavio/profiles", status: 500 }] });
  const page = await openSignedIn();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("프로필을 불러오지 못했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();
});
