/*
 * Follows readers through story series: reaching one from a story, subscribing, starting it, and
 * browsing its worldview entries. Tests that need an account begin with openSignedIn, while the
 * guest test uses the bare page and signs in on the way. Failures are set up before the page
 * opens, so that they hit its first load.
 */
import { expect, test } from "./test";

test("a series can be opened from a story, subscribed and started with its first story", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/info/hero-pension");
  await page.getByRole("link", { name: "시리즈 용사들은 퇴직금을 받는다" }).click();
  await expect(page.getByRole("link", { name: "던전 7층 분식집" })).toBeVisible();
  // The reader is already subscribed here. Ending the subscription asks for a confirmation, and
  // subscribing again doesn't. "구독" needs an exact match because it is also part of "구독 중".
  await page.getByRole("button", { name: "구독 중" }).click();
  await page.getByRole("button", { name: "확인" }).click();
  await page.getByRole("button", { name: "구독", exact: true }).click();
  await expect(page.getByRole("button", { name: "구독 중" })).toBeVisible();
  await page.getByRole("button", { name: "시리즈 시작하기" }).click();
  await expect(page.getByRole("region", { name: "대화" })).toBeVisible();
});

test("a guest who subscribes to a series returns to it after signing in", async ({ page }) => {
  await page.goto("/story-series/palace-supper");
  await page.getByRole("button", { name: "구독", exact: true }).click();
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  // Nobody presses "구독" a second time: the subscription begun as a guest has to be completed by
  // signing in.
  await expect(page.getByRole("button", { name: "구독 중" })).toBeVisible();
});

test('a failed series can be retried, and a deleted one shows "not found"', async ({
  openSignedIn,
  backend,
}) => {
  // Fails once, so the first load shows the error and the retry succeeds.
  await backend.operate({ faults: [{ path: "/story-series/small-hours", status: 500, times: 1 }] });
  const page = await openSignedIn("/story-series/small-hours");
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(page.getByRole("heading", { name: "새벽 세 시의 신호" })).toBeVisible();
  await page.goto("/story-series/untitled-fog");
  await expect(page.getByText("시리즈를 찾을 수 없어요")).toBeVisible();
});

test("worldview entries can be browsed in a circle", async ({ openSignedIn }) => {
  const page = await openSignedIn("/story-series/late-letters");
  await page.getByRole("tab", { name: "세계관" }).click();
  const [back, forward] = ["이전", "다음"].map((name) =>
    page.getByRole("button", { name: `${name} 작품의 설정` }).first(),
  );
  // Going back from the entry shown first must wrap around to the other end. The next step forward
  // returns, and one more moves on.
  await back?.click();
  await expect(page.getByText("1998년에 마지막으로 나간 책에서")).toBeVisible();
  await forward?.click();
  await expect(page.getByText("봄이 오기 전까지 그를 깨우지 마세요")).toBeVisible();
  await forward?.click();
  await expect(page.getByText("지구로 부치는 편지는 11년이 걸립니다")).toBeVisible();
});
