import { expect, test } from "./test";

test("a guest signs in with one press, stays signed in after a restart, and signs out", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();

  await page.reload();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();

  await page.evaluate(() => {
    const drafts = { state: { drafts: { "episode-1": { draft: "쓰던 글", pending: "" } } }, version: 0 };
    localStorage.setItem("tavio-app-storage\\chat-input-drafts", JSON.stringify(drafts));
  });
  await page.reload();
  await page.getByRole("tab", { name: "MY" }).click();
  await page.getByRole("button", { name: "설정", exact: true }).click();
  await page.getByRole("button", { name: "로그아웃" }).click();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();

  const left = await page.evaluate(() => ({ ...localStorage }));
  expect(left["device\\access-token"]).toBeUndefined();
  expect(left["device\\refresh-token"]).toBeUndefined();
  expect(left["tavio-app-storage\\chat-input-drafts"]).not.toContain("쓰던 글");

  await page.reload();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
});

test("a guest may look around first, and finds the tabs again after a restart", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("button", { name: "닫기" }).click();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await page.reload();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
});

test("signing out without a connection says so and keeps the session", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/settings");
  await backend.operate({ faults: [{ path: "/device/token", drop: "before" }] });
  const signOut = page.getByRole("button", { name: "로그아웃" });
  await signOut.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(signOut).toBeEnabled();
});

test("a withdrawal whose answer is lost ends the session", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/my-info");
  await page.getByText("회원 탈퇴").last().click();
  const form = page.frameLocator("iframe[title='회원 탈퇴']");
  await form.getByRole("checkbox").check();
  await backend.operate({ faults: [{ path: "/v2/user", method: "DELETE", drop: "after", times: 3 }] });
  await form.getByRole("button", { name: "탈퇴하기" }).click();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
});

test("a session that the server refuses starts as a guest", async ({ openSignedIn, backend }) => {
  await backend.operate({ refusesRenewal: true });
  const page = await openSignedIn();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
});

test("a profile that fails to load says so, and comes once it can be had", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ faults: [{ path: "/api/tavio/profiles", status: 500 }] });
  const page = await openSignedIn();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("프로필을 불러오지 못했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  await expect(page.getByText("지우개가루")).toBeVisible();
});
