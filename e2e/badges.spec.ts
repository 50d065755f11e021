/*
 * Covers two uses of badges: collecting a reward, and wearing a badge as the representative one.
 * The second test follows the badge from the profile to a comment page and then to the
 * assignments, where it is taken off again.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

test("claiming a badge's reward shows the badge, then the feedback sheet", async ({ openSignedIn }) => {
  const page = await openSignedIn("/assignments");
  const claim = page.getByRole("button", { name: "갈림길 탐험가 보상 받기" });
  // The second click of the pair must not get in the way of the reward, whose button disappears
  // once it is claimed.
  await claim.dblclick();
  await expect(page.getByText("페빗 100개를 획득하셨어요")).toBeVisible();
  await expect(claim).toHaveCount(0);
  await press(page, "확인");
  // Feedback can't be submitted until a rating is chosen.
  await expect(page.getByRole("button", { name: "제출" })).toBeDisabled();
  await page.getByRole("radio", { name: "매우 만족" }).click();
  await press(page, "제출");
  await expect(page).toHaveURL(/\/home$/);
});

test("a badge can be set as representative and unset", async ({ openSignedIn }) => {
  const page = await openSignedIn("/me");
  await press(page, "활동 배지");
  await press(page, "말문이 트인 사람");
  await press(page, "대표 배지로 설정");
  const worn = page.getByRole("button", { name: "대표 배지 말문이 트인 사람" });
  await expect(worn).toBeVisible();
  await page.goto("/info/radio-rain/comment");
  await expect(page.getByText("말문이 트인 사람").first()).toBeVisible();

  await page.goto("/assignments");
  // The locator is evaluated anew on each use, so it finds the badge on this page too.
  await worn.click();
  await press(page, "대표 배지 해제");
  await expect(page.getByText("가장 자랑스러운 달성 배지를 눌러")).toBeVisible();
  await expect(worn).toHaveCount(0);
});
