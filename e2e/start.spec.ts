import type { Page, Route } from "@playwright/test";
import { expect, test } from "./test";

const home = (page: Page) => page.getByRole("tab", { name: "홈" });
const openMyTab = (page: Page) => page.getByRole("tab", { name: "MY" }).click();

test("a page that is on its way says so, and can be left", async ({ openSignedIn, backend }) => {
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

test("closing the app while it starts, with any answer lost, signs nobody out", async ({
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

test("the profile loads after a first failure", async ({ openSignedIn, backend }) => {
  const needed = ["onboarding/check", "/api/tavio/profiles"];
  await backend.operate({ faults: needed.map((path) => ({ path, status: 503, times: 1 })) });
  const page = await openSignedIn();
  await openMyTab(page);
  await expect(page.getByText("지우개가루")).toBeVisible();
});

test("a tab follows when another one changes the account", async ({ openSignedIn, backend, context }) => {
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

for (const [name, files, lose] of [
  ["a cut line has swallowed", /\/(_expo|fonts)\//, (route) => route.abort()],
  ["the server doesn't find", /\/__common-/, (route) => route.fulfill({ status: 404 })],
] satisfies [string, RegExp, (route: Route) => Promise<void>][]) {
  test(`an app whose scripts ${name} says so, and starts by itself when they come`, async ({
    openSignedIn,
    page,
  }) => {
    await page.route(files, lose);
    await openSignedIn();
    await page.evaluate(() => Object.assign(window, { isSamePage: true }));
    await expect(page.getByText("다시 연결되면 바로 시작할게요")).toBeVisible();
    await page.unroute(files);
    await expect(page.getByText("오늘의 인기")).toBeAttached();
    expect(await page.evaluate(() => "isSamePage" in window)).toBe(true);
    await expect.poll(() => page.evaluate(() => document.fonts.size)).toBeGreaterThan(0);
  });
}

test("a page from before a release, whose scripts are gone, makes room for the new one", async ({
  openSignedIn,
  page,
}) => {
  let openings = 0;
  await page.route("**/search", async (route) => {
    if (!route.request().isNavigationRequest()) return route.continue();
    openings += 1;
    if (openings > 1) return route.continue();
    const answer = await route.fetch();
    await route.fulfill({
      body: (await answer.text()).replaceAll("/_expo/", "/_expo/old/"),
      response: answer,
    });
  });
  await openSignedIn("/search");
  await expect(page.getByRole("textbox", { name: "검색어" })).toBeVisible();
  expect(openings).toBe(2);
});
