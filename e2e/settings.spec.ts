/*
 * Tests the settings and the pages around them: personal data, policies, announcements and the
 * feedback form. The forms are first submitted against a failing backend, must keep what was
 * entered, and are then submitted again after the fault is cleared. Blocks with toPass repeat an
 * action together with its check, for scrolling and for presses that may not take effect at once.
 */
import { expect, test } from "./test";

test.describe("in a time zone behind UTC", () => {
  // A birth date of 1999-05-17 read as midnight in UTC is still 16 May in Los Angeles, so a
  // careless conversion would show or save the day before.
  test.use({ timezoneId: "America/Los_Angeles" });

  test("gender and birth date are saved, or a failure is shown", async ({ openSignedIn, backend }) => {
    const page = await openSignedIn("/settings");
    await page.getByRole("button", { name: "내 정보" }).click();
    const save = page.getByRole("button", { name: "저장" });
    const female = page.getByRole("radio", { name: "여성" });
    const birthday = page.getByLabel("생일 선택");
    await expect(page.getByText("1999년 05월 17일")).toBeVisible();
    await expect(save).toBeDisabled();

    // Limited to PATCH, so the profile can still be read and only saving fails.
    await backend.operate({ faults: [{ path: "/api/tavio/profiles/", method: "PATCH", status: 500 }] });
    await female.click();
    await save.click();
    await expect(page.getByText("오류가 발생했어요")).toBeVisible();
    await expect(female).toBeChecked();
    await expect(save).toBeEnabled();

    await backend.operate({ faults: [] });
    await birthday.fill("2001-01-09");
    // Asks for a successful answer, so a failed attempt to save can't end the wait.
    const saved = page.waitForResponse((answer) => answer.request().method() === "PATCH" && answer.ok());
    // Presses only while the button is enabled and ends once it is disabled, which means that
    // nothing is left to save. A press that had no effect is simply repeated.
    await expect(async () => {
      if (await save.isEnabled()) await save.click({ timeout: 500 });
      await expect(save).toBeDisabled({ timeout: 500 });
    }).toPass();
    await saved;
    await page.reload();
    await expect(page.getByText("2001년 01월 09일")).toBeVisible();
    await expect(female).toBeChecked();
  });
});

test("the policy pages use the app's theme", async ({ openSignedIn, page }) => {
  // The colour scheme is set before the app opens, and the policy's address must then carry it as
  // theme=dark.
  await page.emulateMedia({ colorScheme: "dark" });
  await openSignedIn("/settings");
  await page.getByRole("button", { name: "청소년 보호 정책" }).click();
  await expect(page.frameLocator("iframe").getByRole("heading").first()).toBeVisible();
  await expect(page.locator("iframe")).toHaveAttribute("src", /\/policy\/youth\/\?theme=dark/);
});

test("guests can load all announcements, also after a failed page", async ({ page, backend }) => {
  await page.goto("/announcements");
  await expect(page.getByText("내일 새벽 정기 점검이 있어요")).toBeVisible();
  // Set after the first announcements are visible, so it is the following page that fails, and
  // only once.
  await backend.operate({ faults: [{ path: "/announcements", status: 500, times: 1 }] });
  const scrollTo = (text: string) =>
    expect(async () => {
      // The mouse has to be over the list, or the wheel wouldn't scroll it.
      await page.mouse.move(180, 400);
      await page.mouse.wheel(0, 3000);
      await expect(page.getByText(text)).toBeInViewport({ timeout: 200 });
    }).toPass();
  await scrollTo("더 불러오지 못했어요");
  await page.getByRole("button", { name: "다시 시도" }).click();
  await scrollTo("이야기를 시작하기 전에");
  await page.getByText("이야기를 시작하기 전에").click();
  await expect(page.getByText(/타비오의 캐릭터는 모두 AI예요/)).toBeVisible();
});

test("the feedback form requires an area and a score and is kept after a failed request", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/customer-service");
  await page.getByRole("button", { name: /^소리함/ }).click();
  const submit = page.getByRole("button", { name: "제출" });
  const text = page.getByLabel("추가로 전하고 싶은 의견이 있으신가요?");
  await page.getByRole("button", { name: "페빗 결제 및 지급" }).click();
  // An area without a score isn't enough to submit.
  await expect(submit).toBeDisabled();
  await page.getByRole("radio", { name: "만족", exact: true }).click();
  await text.fill("충전이 한 번에 끝나서 좋아요");

  await backend.operate({ faults: [{ path: "/user-voices", status: 500 }] });
  await submit.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(text).toHaveValue("충전이 한 번에 끝나서 좋아요");

  await backend.operate({ faults: [] });
  // After a success the form is gone, so a further round doesn't press again and just waits for
  // the home screen.
  await expect(async () => {
    if (await submit.isVisible()) await submit.click({ timeout: 500 });
    await expect(page.getByRole("tab", { name: "홈" })).toBeVisible({ timeout: 1000 });
  }).toPass();
  // A single entry shows that neither the failed attempt nor a repeated press left a second one.
  // "만족" is sent as a score of 4.
  expect(await backend.getReceived("userVoices")).toEqual([
    { by: "user-jiu", category: "mega_talk", feedback: "충전이 한 번에 끝나서 좋아요", satisfaction: 4 },
  ]);
});
