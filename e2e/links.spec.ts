/*
 * Opens the app by address, campaign link and browser history, and checks both the screen and the
 * URL that result. The tests cover links that must survive signing in, sheets and menus that must
 * not upset the history, and altered addresses that must stay within the app.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const signIn = (page: Page) => page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();

test("a guest who opens a link sees its screen after signing in", async ({ page }) => {
  await page.goto("/liked/isAdultOnly");
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
  // The target has to outlast a reload of the sign-in screen, so keeping it in memory isn't
  // enough.
  await page.reload();
  await signIn(page);
  await expect(page.getByRole("heading", { name: "언세이프티 좋아요 목록" })).toBeVisible();
  await expect(page).toHaveURL(/\/liked\/isAdultOnly$/);
  // The link was the first page, yet going back has to lead to the home.
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await expect(page).toHaveURL(/\/home$/);
});

test("a campaign link opens after signing in", async ({ page, backend }) => {
  await backend.operate({ campaignLink: "zorlicharacter://story-series/small-hours" });
  await page.goto("/");
  // Signing in before the link is stored would miss it. The doubled backslash stands for one in
  // the key.
  await page.waitForFunction(() => localStorage.getItem("tavio-app-storage\\deferred-deeplink"));
  await signIn(page);
  await expect(page.getByRole("heading", { name: "새벽 세 시의 신호" })).toBeVisible();
  await expect(page).toHaveURL(/\/story-series\/small-hours$/);
});

test("the browser's back button closes an open sheet first, also on the first page", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue/sheets");
  for (const name of ["메모 시트", "목록 시트"]) {
    await page.getByRole("button", { name, exact: true }).click();
    await expect(page.getByRole("dialog")).toBeVisible();
    await page.goBack();
    await expect(page.getByRole("dialog")).toHaveCount(0);
    await expect(page.getByRole("button", { name, exact: true })).toBeVisible();
  }
  // Both sheets used up their history entries, so one more step leaves the app for the page before
  // it.
  await page.goBack();
  await expect(page).toHaveURL(/icon\.svg$/);
});

test("the URL is correct after opening a menu and going back", async ({ openSignedIn }) => {
  const page = await openSignedIn("/home");
  await page.getByText("악마의 국선변호인").first().click();
  await page.getByRole("button", { name: "더보기", exact: true }).click();
  await page.getByRole("menuitem", { name: "취소" }).click();
  await expect(page.getByRole("menuitem")).toHaveCount(0);
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  await expect(page).toHaveURL(/\/home$/);
  // Going forward must reach the story again, not an entry left by the menu.
  await page.goForward();
  await expect(page.getByRole("heading", { name: "악마의 국선변호인" })).toBeVisible();
});

test("manipulated URLs open no other pages or hosts", async ({ page, openSignedIn }) => {
  // Decoded, the encoded slashes would turn the path into /sso/unregister, outside /event.
  await openSignedIn("/event/..%2Fsso%2Funregister");
  await expect(page.frameLocator("iframe").getByText("페이지를 찾을 수 없어요")).toBeVisible();
  // %09 is a tab, which browsers drop from URLs. The slashes around it would then meet and begin
  // the name of another host, so the frame has to fall back to "/".
  await page.goto("/web/frame#/%09/other.example/");
  await expect(page.locator("iframe")).toHaveAttribute("src", "/");
});
