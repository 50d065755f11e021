/*
 * Tests the welcome mission and the attendance reward against a backend in the `mission` scenario.
 * Steps that a test isn't about are completed through direct requests, which is faster than
 * clicking through them; the app is opened afterwards and shows the resulting state. Balances are
 * compared as exact amounts, so a reward that is missing or paid twice fails the test. The second
 * group uses another user, who has just finished the onboarding.
 */
import type { Page } from "@playwright/test";
import type { TestBackend } from "../testing/startBackend";
import { expect, test } from "./test";

/**
 * Signs in by itself for each request, so it works before the app is open. Without `userId`, the
 * backend's default user is taken. A refused request fails the test here rather than at a later,
 * less clear step.
 */
const post = async (page: Page, backend: TestBackend, path: string, data: object, userId?: string) => {
  const { accessToken } = await backend.signIn(userId);
  const headers = { Authorization: `Bearer ${accessToken}` };
  const response = await page.request.post(`/api/tavio${path}`, { headers, data });
  expect(response.ok()).toBe(true);
};

test.use({ scenario: "mission" });

test("a completed step is paid once, also when the response is lost", async ({ openSignedIn, backend }) => {
  // Drops one response of the completion request; `times: 1` lets a repeated request through.
  await backend.operate({ faults: [{ path: "/complete", drop: "after", times: 1 }] });
  const page = await openSignedIn("/welcome-mission");
  await expect(page.getByRole("link", { name: "페빗 1,320개" })).toBeVisible();
  await page.getByRole("button", { name: "다음 단계로" }).click();
  await expect(page.getByText("다음 미션에 필요한 페빗 300개를 드렸어요.")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByText("미션 3", { exact: true })).toBeVisible();
  // 1,320 + 300 = 1,620. If the repeated request were paid as well, the link would show 1,920.
  await expect(page.getByRole("link", { name: "페빗 1,620개" })).toBeVisible();
});

const finishStep = (page: Page) => page.request.post("/operator/mission-steps");

test("after the attendance step, the next step starts tomorrow", async ({ page, openSignedIn, backend }) => {
  // Each round reports a completed step and then finishes the one after it, so the order matters:
  // after the round for 3, step 4 is ready to be completed in the app.
  for (const completedStep of [2, 3]) {
    await post(page, backend, "/tutorials/v2/complete", { completedStep });
    await finishStep(page);
  }
  await openSignedIn("/welcome-mission");
  await page.getByRole("button", { name: "다음 단계로" }).click();
  await page.getByRole("button", { name: "확인" }).click();
  await page.getByRole("button", { name: "도전하러 가기" }).click();
  await expect(page.getByText("내일 도전할 수 있어요")).toBeVisible();
});

test("the last step pays the reward and ends the mission", async ({ page, openSignedIn, backend }) => {
  for (const completedStep of [2, 3, 4, 5]) {
    await post(page, backend, "/tutorials/v2/complete", { completedStep });
    // Step 6 isn't finished here, because opening the settings page in the app must do that.
    if (completedStep < 5) await finishStep(page);
  }
  await openSignedIn("/personalized-settings");
  await page.getByText("웰컴 미션 6단계 성공!").click();
  await page.getByRole("button", { name: "페빗 300개 받기" }).click();
  await expect(page.getByText("미션을 모두 완료하셔서")).toBeVisible();
  await page.getByRole("button", { name: "홈으로" }).click();
  await expect(page.getByRole("dialog")).toBeVisible();
});

test("the first attendance requires a verification, pays once and recommends a story", async ({
  openSignedIn,
  backend,
}) => {
  // Set the clock before the app opens, so that the attendance falls on a known day.
  await backend.operate({ clock: "2027-01-05T08:00+09:00" });
  const page = await openSignedIn("/mega-talk/free");
  // The label depends on the time of day.
  await page.getByRole("button", { name: /^출석(하기|불가)$/ }).click();
  await page.getByRole("button", { name: "시작하기" }).click();
  const form = page.frameLocator("iframe");
  await form.getByLabel("이름").fill("서지우");
  await form.getByLabel("생년월일 8자리").fill("19990517");
  await form.getByLabel("휴대폰 번호").fill("010-1234-5678");
  await form.getByRole("checkbox").check();
  await form.getByRole("button", { name: "인증 요청하기" }).click();

  // The text picks the right dialog in case another one is still open.
  const sheet = page.getByRole("dialog").filter({ hasText: "오늘 당신의 선택은?" });
  await expect(sheet.getByText("출석 페빗 지급 완료!")).toBeVisible();
  // 1,320 + 350 = 1,670, so the attendance was paid once.
  await expect(page.getByText("1,670개")).toBeVisible();
  await sheet.getByRole("link").last().click();
  await expect(page.getByText("출석 페빗 350개 지급 완료!")).toBeVisible();
});

test.describe("a new user", () => {
  test.beforeEach(async ({ page, backend, openSignedIn }) => {
    const answers = {
      profileNickname: "새봄이",
      chatNickname: "새봄",
      profileImageUrl: `${backend.url}/cdn/avatars/cat.webp`,
      gender: "none",
      birth: { year: "2003", month: "04", day: "12" },
      target: "all",
      genreIds: ["genre-romance"],
    };
    // The profile is saved for the same user who signs in below, and before that, so that the app
    // opens on the home instead of asking for these answers.
    await post(page, backend, "/profiles/onboarding", answers, "user-saebom");
    await openSignedIn("/", "user-saebom");
    // Close the home's dialog, as it would cover the controls that the tests click.
    await page.getByRole("dialog").getByRole("button", { name: "닫기" }).click();
  });

  test("starts the mission from the home and opens the first step", async ({ page }) => {
    await page.getByRole("link", { name: "웰컴 미션 시작하기" }).click();
    await page.getByRole("button", { name: "도전하기" }).click();
    await page.getByRole("button", { name: "도전하러 가기" }).click();
    await page.getByRole("button", { name: "일간" }).click();
    await page.getByText("월간", { exact: true }).click();
    await page.getByText("웰컴 미션 1단계 성공!").click();
    await page.getByRole("button", { name: "다음 단계로" }).click();
    await expect(page.getByText("바로 다음 미션에 도전하세요")).toBeVisible();
  });

  test("completes the first step on the character home, too", async ({ page, backend }) => {
    // Starting the mission by request leaves only the ranking steps to the app. The test above
    // covers the start through the buttons.
    await post(page, backend, "/tutorials/start", {}, "user-saebom");
    await page.getByRole("tab", { name: "캐릭터" }).click();
    await page.getByRole("button", { name: "전체 랭킹" }).click();
    await page.getByRole("button", { name: "일간" }).click();
    // `exact` keeps longer texts that contain this word from matching.
    await page.getByText("월간", { exact: true }).click();
    await expect(page.getByText("웰컴 미션 1단계 성공!")).toBeVisible();
  });
});
