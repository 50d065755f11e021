import { expect, test } from "./test";

test.describe("for the app's makers", () => {
  test.use({ scenario: "staff" });

  test("a failed request is found, read and left; events go into a table", async ({ openSignedIn }) => {
    const page = await openSignedIn("/me");
    await page.getByRole("switch", { name: "API 로거" }).click();
    await page.getByRole("tab", { name: "홈" }).click();
    const filter = page.getByLabel("필터", { exact: true });
    await filter.fill("get /home");
    await page
      .getByRole("button", { name: /^GET \/home/ })
      .first()
      .click();
    await expect(page.getByText("Response", { exact: true })).toBeVisible();
    await page.getByRole("button", { name: "뒤로 가기" }).click();
    await expect(filter).toHaveValue("get /home");

    await page.getByRole("tab", { name: "MY" }).click();
    await page.getByRole("switch", { name: "이벤트 로거" }).click();
    await expect(page.getByText("API 트래커")).toBeHidden();
    await page.getByRole("tab", { name: "홈" }).click();
    await page.getByRole("button", { name: "필터 (0)" }).click();
    await page.getByRole("checkbox", { name: "imp_" }).click();
    await page.getByRole("button", { name: "완료" }).click();
    await expect(page.getByRole("button", { name: /^imp_/ }).first()).toBeVisible();
    const downloaded = page.waitForEvent("download");
    await page.getByRole("button", { name: "다운로드" }).click();
    expect((await downloaded).suggestedFilename()).toMatch(/^logger_events_.*\.csv$/);
  });

  test("the onboarding begins anew", async ({ openSignedIn }) => {
    const page = await openSignedIn("/me");
    page.on("dialog", (question) => void question.accept());
    await page.getByRole("button", { name: "온보딩 초기화" }).click();
    await expect(page.getByRole("textbox", { name: "이름" })).toBeVisible();
  });
});

test("a reader has no such rows, and no such rights", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/me");
  await expect(page.getByRole("button", { name: "고객센터" })).toBeVisible();
  await expect(page.getByText("API 로거")).toHaveCount(0);
  const { accessToken } = await backend.signIn();
  const response = await fetch(`${backend.url}/api/tavio/story-series/reset`, {
    method: "POST",
    headers: { Authorization: `Bearer ${accessToken}` },
  });
  expect(response.status).toBe(403);
});
