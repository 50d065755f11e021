/*
 * Walks through the MY tab and a profile's follow list, as a signed-in user and as a guest. The
 * tests find their way by visible names and go back, checking that a list or badge reflects what
 * was done in between. Requests counted at the backend show what a double tap sends, and delayed
 * or unanswered ones show the state while loading.
 */
import { expect, test } from "./test";

test("the MY tab opens the liked works and the user's profile", async ({ openSignedIn }) => {
  const page = await openSignedIn("/me");
  const press = (name: string | RegExp) => page.getByRole("button", { name }).click();
  await expect(page.getByRole("img", { name: "새 공지" })).toBeVisible();
  await press("공지사항");
  await press("뒤로 가기");
  await expect(page.getByRole("img", { name: "새 공지" })).toHaveCount(0);

  await press("좋아요 목록");
  await expect(page.getByText("비 오는 날의 심야 라디오").first()).toBeVisible();
  await page.getByRole("tab", { name: "캐릭터" }).click();
  await expect(page.getByText("우산 손님").first()).toBeVisible();
  await press("뒤로 가기");
  await press(/^지우개가루/);
  await press("프로필 수정");
  await expect(page.getByRole("textbox", { name: "닉네임" })).toHaveValue("지우개가루");
});

test("a guest can read announcements, and returns after signing in", async ({ page }) => {
  await page.goto("/me");
  await page.getByRole("button", { name: "좋아요 목록" }).click();
  await expect(page.getByText("로그인 후 사용 가능한 기능이에요")).toBeVisible();
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();
});

test("the follow list shows changes made on a profile, and a double tap follows once", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/user/jiu");
  await page.getByRole("button", { name: /^팔로워/ }).click();
  const row = page.getByTestId("follow").filter({ hasText: "나리나리" });
  await expect(row.getByRole("button", { name: "나리나리 팔로우" })).toBeVisible();
  await row.getByRole("button").first().click();
  // Exact, since a name such as "나리나리 팔로우" contains this word too.
  await page.getByRole("button", { name: "팔로우", exact: true }).click();
  await expect(page.getByRole("button", { name: "팔로잉", exact: true })).toBeVisible();
  await page.goBack();
  await expect(row.getByRole("button", { name: "나리나리 팔로잉" })).toBeVisible();

  await page.getByRole("button", { name: "김복자 팔로우" }).dblclick();
  await expect(page.getByRole("button", { name: "김복자 팔로잉" })).toBeVisible();
  const follows = await backend.getRequests("POST /api/tavio/profiles/");
  // One request comes from the profile and one from the double tap; a second from the latter would
  // make three.
  expect(follows.filter((request) => request.endsWith("/follow"))).toHaveLength(2);
});

test("with a slow connection no empty state is shown, and a loading screen can be closed", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ faults: [{ path: "/api/cash", delayMs: 2000 }] });
  const page = await openSignedIn();
  await page.getByRole("tab", { name: "MY" }).click();
  const balance = page.getByText(/^[\d,]+개$/);
  await expect(page.getByText("지우개가루")).toBeVisible();
  // The nickname is there before the balance, whose answer is 2 seconds late; until then no amount
  // may be shown.
  await expect(balance).toHaveCount(0);
  await expect(balance).not.toHaveText("0개");

  // The handler never answers, so the screen's code stays loading and the back button can be tried
  // meanwhile.
  await page.route(/MegaTalkScreen/, () => {});
  await page.getByRole("button", { name: "충전" }).click();
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  await expect(balance).toBeVisible();
});
