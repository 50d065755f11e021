import type { Page, Route } from "@playwright/test";
import { expect, test } from "./test";

const home = (page: Page) => page.getByRole("tab", { name: "홈" });
const openMyTab = (page: Page) => page.getByRole("tab", { name: "MY" }).click();

test("a loading screen shows its progress and a back button", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn();
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  await backend.operate({ faults: [{ path: "/api/", delayMs: 60_000 }] });
  for (const path of ["/user/haneul", "/assignments", "/chat-profile"]) {
    await page.goto(path);
    await expect(page.getByRole("progressbar", { name: "불러오는 중" })).toBeVisible();
    await page.getByRole("button", { name: /뒤로 가기|닫기/ }).click();
    await expect(home(page)).toBeVisible();
  }

  await backend.operate({ faults: [] });
  await page.route("**/web/builder**", () => {});
  await page.goto("/my-character");
  await page.getByRole("button", { name: /작품 만들기/ }).click();
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  await expect(home(page)).toBeVisible();
});

test("closing the app during the start, or losing a response, keeps the session", async ({
  openSignedIn,
  backend,
  context,
}) => {
  let page = await openSignedIn();
  await expect(home(page)).toBeVisible();
  const reopen = async () => {
    await page.close();
    page = await context.newPage();
    await page.goto("/");
  };
  const interruptions = [
    { path: "token/refresh", delayMs: 1000 },
    { path: "token/refresh", drop: "after" },
    { path: "token/refresh", drop: "before" },
    { path: "v2/user", delayMs: 1000 },
    { path: "v2/user", drop: "after" },
  ] as const;
  for (const fault of interruptions) {
    const before = (await backend.getRequests(fault.path)).length;
    await backend.operate({ faults: [fault] });
    await reopen();
    await expect.poll(async () => (await backend.getRequests(fault.path)).length).toBeGreaterThan(before);
    await reopen();
    await backend.operate({ faults: [] });
  }
  await reopen();
  await expect(home(page)).toBeVisible();
  await openMyTab(page);
  await expect(page.getByText("지우개가루")).toBeVisible();
});

test("the profile is loaded again after a failed request", async ({ openSignedIn, backend }) => {
  const needed = ["onboarding/check", "/api/tavio/profiles"];
  await backend.operate({ faults: needed.map((path) => ({ path, status: 503, times: 1 })) });
  const page = await openSignedIn();
  await openMyTab(page);
  await expect(page.getByText("지우개가루")).toBeVisible();
});

test("a browser tab follows when another one changes the account", async ({
  openSignedIn,
  backend,
  context,
}) => {
  const first = await openSignedIn();
  await openMyTab(first);
  await expect(first.getByText("지우개가루")).toBeVisible();

  const second = await context.newPage();
  await second.goto("/icon.svg");
  const tokens = await backend.signIn("user-haneul");
  await second.evaluate(({ accessToken, refreshToken }) => {
    localStorage.setItem("device\\access-token", accessToken);
    localStorage.setItem("device\\refresh-token", refreshToken);
  }, tokens);
  await expect(first.getByRole("img", { name: "밤하늘서점 프로필 사진" })).toBeVisible();

  await second.evaluate(() => localStorage.clear());
  await expect(first.getByText("가입하고 페빗 500개 받기")).toBeVisible();
});

for (const [name, files, fail] of [
  ["can't be loaded offline", /\/(_expo|fonts)\//, (route) => route.abort()],
  ["are missing on the server", /\/__common-/, (route) => route.fulfill({ status: 404 })],
] satisfies [string, RegExp, (route: Route) => Promise<void>][]) {
  test(`an app whose scripts ${name} shows a message and starts once they are available`, async ({
    openSignedIn,
    page,
  }) => {
    await page.route(files, fail);
    await openSignedIn();
    await page.evaluate(() => Object.assign(window, { isSamePage: true }));
    await expect(page.getByText("다시 연결되면 바로 시작할게요")).toBeVisible();
    await page.unroute(files);
    await expect(page.getByText("오늘의 인기")).toBeAttached();
    expect(await page.evaluate(() => "isSamePage" in window)).toBe(true);
    await expect.poll(() => page.evaluate(() => document.fonts.size)).toBeGreaterThan(0);
  });
}

test("an outdated page whose scripts are gone reloads itself", async ({ openSignedIn, page }) => {
  let loads = 0;
  await page.route("**/search", async (route) => {
    if (!route.request().isNavigationRequest()) return route.continue();
    loads += 1;
    if (loads > 1) return route.continue();
    const response = await route.fetch();
    await route.fulfill({
      body: (await response.text()).replaceAll("/_expo/", "/_expo/old/"),
      response,
    });
  });
  await openSignedIn("/search");
  await expect(page.getByRole("textbox", { name: "검색어" })).toBeVisible();
  expect(loads).toBe(2);
});
