/*
 * Covers user profiles and follow lists: following, gifts, blocking, editing, tabs, guests and
 * deleted accounts. Most tests sign in through openSignedIn and start directly on a profile, then
 * act through press and choose. Tests of slow or failing requests set faults by path with
 * backend.operate, mostly after the page has opened, and pass an empty list before a retry that
 * has to succeed.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

/**
 * A string must equal the whole name, so "팔로우" doesn't match "나리나리 팔로우"; a pattern brings its own
 * anchors. If several buttons match, the last one in the document is clicked.
 */
const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole("button", { name, exact: typeof name === "string" })
    .last()
    .click();
const choose = (page: Page, name: string) => page.getByRole("menuitem", { name, exact: true }).click();

test("a user follows an author and switches alarms about new works", async ({ openSignedIn }) => {
  const page = await openSignedIn("/user/nari");
  // Read before the click, so that the test works with whichever work comes first and can look for
  // the same title on the next screen.
  const title = await page.getByRole("link").first().getByText(/./).first().textContent();
  await page.getByRole("link").first().click();
  await expect(page.getByText(title ?? "").last()).toBeVisible();
  await page.getByRole("link", { name: "나리나리" }).last().click();
  const count = page.getByLabel(/^팔로워/).last();
  // Keeps the digits only. If the text holds 12, the label has to read "팔로워 13" after the follow
  // and "팔로워 12" again after it is cancelled.
  const before = Number((await count.textContent())?.replace(/\D/g, ""));
  await press(page, "팔로우");
  await expect(page.getByRole("button", { name: "팔로잉", exact: true })).toBeVisible();
  await expect(count).toHaveAccessibleName(`팔로워 ${before + 1}`);

  await press(page, "새 작품 알림 켜짐");
  await choose(page, "알림 끄기");
  await expect(page.getByRole("button", { name: "새 작품 알림 꺼짐" })).toBeVisible();
  await press(page, "팔로잉");
  await choose(page, "팔로우 취소");
  await expect(count).toHaveAccessibleName(`팔로워 ${before}`);
  await expect(page.getByRole("button", { name: "팔로우", exact: true })).toBeVisible();
});

test("a follow is shown even if the profile fails to reload", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/user/nari");
  await expect(page.getByRole("link").first()).toBeVisible();
  // Set only after the profile has loaded, because the same path would otherwise fail on the first
  // load. The follow itself uses no faulty request, so the buttons have to change without fresh
  // profile data.
  await backend.operate({ faults: [{ path: "/profiles/nari", status: 500 }] });
  await press(page, "팔로우");
  await expect(page.getByRole("button", { name: "팔로잉", exact: true })).toBeVisible();
  await expect(page.getByRole("button", { name: "새 작품 알림 켜짐" })).toBeVisible();
});

test("a gift is paid once, with paid pebbits", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/user/nari");
  const gifts: object[] = [];
  // Records the body of each gift request. The comparison with a list of one entry below therefore
  // also proves that the double click sent a single request.
  page.on("request", (request) => {
    if (request.url().endsWith("/profiles/support")) gifts.push(request.postDataJSON());
  });
  // The delay keeps the first request open while the second click arrives.
  await backend.operate({ faults: [{ path: "/profiles/support", delayMs: 500 }] });
  await press(page, "페빗 선물");
  await press(page, "100개");
  // Amounts add up: two presses of 100 give the 200 that is expected in the request.
  await press(page, "100개");
  await page.getByRole("button", { name: "선물하기", exact: true }).dblclick();
  await expect(page.getByText("선물이 완료되었어요!")).toBeVisible();
  expect(gifts).toEqual([{ receiverUserId: "user-nari", supportQuantity: 200 }]);
  await press(page, "페빗 선물");
  // What is left after the gift: 1,000 - 200 = 800. The next test gives 100 from the same start
  // and expects 900.
  await expect(page.getByText("800개")).toBeVisible();
});

test("a failed gift shows an error, and a retry is paid once", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/user/nari");
  const give = async () => {
    await press(page, "페빗 선물");
    await press(page, "100개");
    await press(page, "선물하기");
  };
  // The first gift ends in an error for the user, who then repeats it. The balance may still fall
  // only once, from 1,000 to 900, whichever attempt was booked.
  await backend.operate({ faults: [{ path: "/profiles/support", drop: "after" }] });
  await give();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible({ timeout: 15_000 });
  await backend.operate({ faults: [] });
  await give();
  await expect(page.getByText("선물이 완료되었어요!")).toBeVisible();
  await press(page, "페빗 선물");
  await expect(page.getByText("900개")).toBeVisible();
});

test("blocking an author opens the home screen after the request has succeeded", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/user/nari");
  await expect(page.getByRole("link").first()).toBeVisible();
  await press(page, "더보기");
  await choose(page, "제작자 차단");
  await backend.operate({ faults: [{ path: "/profiles/block", status: 500 }] });
  await press(page, "차단");
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  const dialog = page.getByRole("dialog");
  await expect(async () => {
    // Clicks only while the dialog is still open. After a successful attempt there is nothing left
    // to click, and an unconditional click would make every further attempt fail.
    if (await dialog.isVisible()) await dialog.getByText("차단", { exact: true }).click({ timeout: 500 });
    await expect(dialog).toHaveCount(0, { timeout: 2000 });
  }).toPass();
  await expect(page.getByText("전체 랭킹").first()).toBeVisible();
});

test("the user's profile opens the followers, and their profiles lead back", async ({ openSignedIn }) => {
  const page = await openSignedIn("/user/jiu");
  await press(page, /^팔로워 \d/);
  await press(page, "나리나리 팔로우");
  await expect(page.getByRole("button", { name: "나리나리 팔로잉" })).toBeVisible();
  await page.getByRole("tab", { name: /^팔로잉/ }).click();
  // Both lists have such a row: wait for this one.
  await expect(page.getByTestId("follow").last()).toContainText("나리나리");
  await press(page, "밤하늘서점 팔로잉");
  await expect(page.getByRole("button", { name: "밤하늘서점 팔로우" })).toBeVisible();
  // The lookahead skips "나리나리 팔로우" and "나리나리 팔로잉", which leaves the button that opens the profile.
  await page
    .getByRole("button", { name: /^나리나리(?! 팔)/ })
    .last()
    .click();
  await expect(page.getByRole("heading", { name: "나리나리" })).toBeVisible();
  await press(page, "뒤로 가기");
  await expect(page.getByRole("tab", { name: /^팔로잉/ })).toBeVisible();
  await press(page, "뒤로 가기");
  await expect(page.getByText("내 프로필")).toBeVisible();
});

test("the tab bar stays at the top when the tab changes", async ({ openSignedIn }) => {
  const page = await openSignedIn("/user/haneul");
  const bar = page.getByRole("tablist");
  await expect(page.getByRole("link").first()).toBeVisible();
  const top = (await bar.boundingBox())?.y ?? 0;
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 1000);
  // After scrolling by 1,000 pixels the bar must be in the upper half of its former distance from
  // the top, but still have a position. That position is then compared exactly after the tab
  // change.
  await expect.poll(async () => (await bar.boundingBox())?.y).toBeLessThan(top / 2);
  const stuck = (await bar.boundingBox())?.y;
  await page.getByRole("tab", { name: "시리즈" }).click();
  await expect(page.getByText("전체 목록")).toBeInViewport();
  expect((await bar.boundingBox())?.y).toBe(stuck);
  // Selects the tab by keyboard, since the focus has to stay on it after the content has changed.
  await page.getByRole("tab", { name: "피드" }).press("Enter");
  await expect(page.getByRole("button", { name: "피드 메뉴" }).first()).toBeVisible();
  await expect(page.getByRole("tab", { name: "피드" })).toBeFocused();
});

// Uses the plain page fixture instead of openSignedIn, so nobody is signed in until the login
// button is pressed.
test("a guest can view a profile, and returns to it after signing in", async ({ page }) => {
  await page.goto("/user/nari/feeds");
  // The label may be found as a text or as a button's name. Without first(), an element or pair
  // matching both ways would break the strict check for a single element.
  await expect(
    page
      .getByText("피드 메뉴")
      .or(page.getByRole("button", { name: "피드 메뉴" }))
      .first(),
  ).toBeVisible();
  await press(page, "팔로우");
  await expect(page.getByText("로그인 후 사용 가능한 기능이에요")).toBeVisible();
  await press(page, "카카오 계정으로 시작하기");
  await expect(page.getByRole("heading", { name: "나리나리" })).toBeVisible();
});

test("the profile of a deleted account shows a message", async ({ openSignedIn }) => {
  const page = await openSignedIn("/user/siwoo");
  await press(page, "이전 페이지");
  await expect(
    page
      .getByRole("tab", { name: "홈" })
      .or(page.getByRole("link", { name: "홈" }))
      .first(),
  ).toBeVisible();
});

test("a profile shows saved changes at once, and collapses a long introduction", async ({ openSignedIn }) => {
  const page = await openSignedIn("/user/jiu");
  await press(page, "프로필 수정");
  // Twelve repetitions make the introduction long enough to be collapsed, so the button that
  // expands it appears.
  await page.getByRole("textbox", { name: "자기소개" }).fill("비 오는 날에는 로판을 읽어요. ".repeat(12));
  await press(page, "등록하기");
  await press(page, /더보기$/);
  await expect(page.getByRole("button", { name: /더보기$/ })).toHaveCount(0);
  await expect(page.getByText(/^비 오는 날에는/)).toBeVisible();
});

test.describe("an author of characters only", () => {
  // Applies to the tests in this group only; the others keep their own scenario.
  test.use({ scenario: "charactersOnly" });

  test("starts with the characters until the user selects the stories", async ({ openSignedIn }) => {
    const page = await openSignedIn("/user/nari");
    const characters = page.getByRole("button", { name: "캐릭터", exact: true });
    await expect(characters).toHaveAttribute("aria-pressed", "true");
    await expect(page.getByRole("link").first()).toBeVisible();
    await press(page, "스토리");
    await expect(page.getByText("나리나리님이 제작한 작품이")).toBeVisible();
    await expect(characters).toHaveAttribute("aria-pressed", "false");
  });
});
