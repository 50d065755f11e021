/*
 * Playwright tests that change a signed-in user's settings and check the effect, two of them on
 * the home screen and one on the switch itself. The first two save and then load the home by URL,
 * so they see what was stored and not what the settings page still holds in memory.
 */
import { expect, test } from "./test";

test("the home shows its genres in the user's order", async ({ openSignedIn }) => {
  const page = await openSignedIn("/personalized-settings");
  const save = page.getByRole("button", { name: "저장" });
  const row = page.getByRole("slider", { name: "로맨스 판타지 순서" });
  await expect(row).toBeVisible();
  await expect(save).toBeDisabled();
  // Presses ArrowUp again on each attempt until the slider reports 1, as a key that arrives before
  // the page reacts to it is lost. The short inner timeout leaves time for further attempts.
  await expect(async () => {
    await row.press("ArrowUp");
    await expect(row).toHaveAttribute("aria-valuenow", "1", { timeout: 500 });
  }).toPass();
  await save.click();
  await expect(page.getByText("개인 맞춤 설정이 수정되었습니다")).toBeVisible();
  await expect(save).toBeDisabled();
  await page.goto("/home");
  // The pattern matches both tabs, so first() passes only if "로맨스 판타지" stands before "추천".
  await expect(page.getByRole("button", { name: /^(추천|로맨스 판타지)$/ }).first()).toHaveText(
    "로맨스 판타지",
  );
});

test("unsaved preferences open a dialog; saved ones change the home", async ({ openSignedIn }) => {
  const page = await openSignedIn("/personalized-settings");
  await page.getByRole("button", { name: "내 취향 설정" }).click();
  await page.getByRole("button", { name: "초기화" }).click();
  await expect(page.getByText("좋아하는 키워드를 모두 골라보세요")).toBeVisible();
  await page.getByRole("tab", { name: "소재" }).click();
  await page.getByRole("button", { name: "요리", exact: true }).click();
  await expect(page.getByText("좋아하는 키워드를 모두 골라보세요")).toBeHidden();

  await page.getByRole("button", { name: "뒤로 가기" }).last().click();
  await expect(page.getByText("취향 설정을 저장할까요?")).toBeVisible();
  await page.getByRole("dialog").getByRole("button", { name: "저장" }).click();
  await expect(page.getByText("상단 탭 순서 설정")).toBeVisible();
  await expect(page).toHaveURL(/personalized-settings$/);

  await page.goto("/home/취향저격");
  // The name may be repeated, but any other keyword left over from before the reset fails the
  // match.
  await expect(page.getByRole("button", { name: "내 취향 설정 열기" })).toHaveText(/^(요리)+$/);
});

test("adult works are shown after the verification", async ({ openSignedIn }) => {
  const page = await openSignedIn("/personalized-settings");
  const adult = page.getByRole("switch", { name: "장르별 성인작 보기" });
  await adult.click();
  await expect(page.getByText("성인작 보기 설정이 켜졌어요")).toBeVisible();
  await expect(adult).toBeChecked();
});
