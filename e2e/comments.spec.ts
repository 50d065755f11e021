/*
 * Exercises a story's comment page, along with comments on a feed post and a story report, against
 * a test backend. The tests act through the page and then check both what it shows and what the
 * backend received or stored. Failures and delays are switched on with backend.operate and lifted
 * with an empty fault list. Threads that need many or unusual comments are filled by direct HTTP
 * calls before the page under test opens.
 */
import type { Page } from "@playwright/test";
import { hostileTexts } from "../testing/hostileTexts";
import type { TestBackend } from "../testing/startBackend";
import { createKoreanKeyboard } from "./korean";
import { expect, test } from "./test";

const THREAD = "/stories/winter-duke/comments";
const PAGE = "/info/winter-duke/comment";
const getField = (page: Page) => page.getByLabel("댓글 쓰기");
const submit = { name: "등록" };
const getGift = (page: Page) => page.getByRole("button", { name: "선물 빼기" });

/**
 * Needs a page with a comment field. It returns only once the button for removing the gift is
 * visible, so a caller can send at once without losing the gift.
 */
async function attachGift(page: Page) {
  await page.getByRole("button", { name: "페빗 선물" }).tap();
  await page.getByRole("button", { name: "100개", exact: true }).tap();
  await page.getByRole("button", { name: "선물하기", exact: true }).tap();
  await expect(getGift(page)).toBeVisible();
}

/**
 * Asks the backend with a fresh token instead of reading the page, so a number that is merely
 * displayed can't satisfy the check.
 */
async function getBalance(backend: TestBackend) {
  const headers = { Authorization: `Bearer ${(await backend.signIn()).accessToken}` };
  return (await (await fetch(`${backend.url}/api/cash/cash/balance`, { headers })).json()).data.paid;
}

test("a user writes, likes, replies to, edits and deletes comments", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn(PAGE);
  await expect(page.getByText("10건")).toBeVisible();

  await getField(page).tap();
  const keyboard = await createKoreanKeyboard(page);
  await keyboard.type("순무는 무사한가요");
  // The double click tries to send the same comment twice. The request count below must still be
  // one.
  await page.getByRole("button", submit).dblclick();
  await expect(page.getByText("댓글이 등록되었어요")).toBeVisible();
  await expect(getField(page)).toHaveValue("");
  await expect(page.getByText("11건")).toBeAttached();
  const own = page.getByText("순무는 무사한가요");
  await expect(own).toBeInViewport();
  expect(await backend.getRequests(`POST /api/tavio${THREAD}`)).toHaveLength(1);

  // Faster than the server: only the last press counts.
  await backend.operate({ faults: [{ path: "/like", delayMs: 400 }] });
  // The label changes with each tap, so the pattern accepts both numbers. With a fixed name the
  // locator would find nothing after the first tap.
  const like = page.getByRole("button", { name: /^좋아요 (214|215)$/ });
  await like.scrollIntoViewIfNeeded();
  // An odd number of taps ends on liked: 215, 214, 215, 214, 215. The 400 ms delay makes the taps
  // overtake the responses.
  for (let taps = 0; taps < 5; taps += 1) await like.tap();
  await expect(like).toHaveAccessibleName("좋아요 215");
  // The previous request may be running, with the last one queued.
  await page.waitForTimeout(2500);
  await backend.operate({ faults: [] });
  // Before the reload the number could be the page's own guess. Afterwards it comes from the
  // backend.
  await page.reload();
  await expect(like).toHaveAccessibleName("좋아요 215");
  await expect(like).toHaveAttribute("aria-pressed", "true");

  await own.tap();
  await page.getByLabel("답글 쓰기").fill("제가 답합니다");
  await page.getByRole("button", submit).last().tap();
  await expect(page.getByText("제가 답합니다")).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("button", { name: "답글 1" }).last()).toBeVisible();

  const openMenu = () => page.getByRole("button", { name: "댓글 메뉴" }).last().tap();
  await openMenu();
  await page.getByRole("menuitem", { name: "수정하기" }).tap();
  await page.getByLabel("댓글 수정").fill("순무는 무사합니다");
  await page.getByRole("button", { name: "수정", exact: true }).tap();
  await expect(page.getByText("순무는 무사합니다")).toBeVisible();
  await openMenu();
  await page.getByRole("menuitem", { name: "삭제하기" }).tap();
  await page.getByRole("button", { name: "삭제", exact: true }).tap();
  await expect(page.getByText("순무는 무사합니다")).toHaveCount(0);
  // The thread began with 10 comments and rose to 11, so deleting the own one brings it back to
  // 10.
  await expect(page.getByText("10건")).toBeAttached();
});

test("a failed comment stays in its field with its gift until the user sends it again", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn(PAGE);
  const countPosts = async () => (await backend.getRequests(`POST /api/tavio${THREAD}`)).length;
  await getField(page).fill("순무값입니다");
  await attachGift(page);
  // Only POST fails. Reading the thread uses the same path and keeps working.
  await backend.operate({ faults: [{ path: THREAD, method: "POST", status: 500 }] });
  await page.getByRole("button", submit).tap();
  await expect(page.getByText("댓글 등록에 실패했어요")).toBeVisible();
  await expect(getField(page)).toHaveValue("순무값입니다");
  await expect(getGift(page)).toBeVisible();

  await backend.operate({ faults: [] });
  await page.getByRole("button", submit).tap();
  await expect(page.getByText("댓글이 등록되었어요")).toBeVisible();
  await expect(getField(page)).toHaveValue("");
  await expect(getGift(page)).toHaveCount(0);
  // The gift of 100 may be charged only for the attempt that succeeded. A second charge for the
  // failed one would leave 800.
  expect(await getBalance(backend)).toBe(900);
  await page.reload();
  await expect(page.getByText("순무값입니다")).toHaveCount(1);
  // Both attempts reached the backend, yet the reloaded page has the comment once, so the failed
  // one stored nothing.
  expect(await countPosts()).toBe(2);
});

test("an unsent comment and its gift stay on their page when a push opens another one", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/feed/post-nari-4");
  // Fields of two posts can be in the document at once after the push. The locator is evaluated
  // anew at each use, so the filter picks the field of whichever page is showing.
  const field = getField(page).filter({ visible: true });
  await field.fill("나리님 응원해요");
  await attachGift(page);
  const message = {
    messageId: "post",
    from: "operator",
    notification: { title: "새 글", body: "읽어 보세요" },
    data: { appLink: "zorlicharacter://feed/post-haneul-4" },
  };
  // Each poll pushes again until the backend reports 1, for up to 30 seconds.
  await expect.poll(() => backend.push(message, "opened"), { timeout: 30_000 }).toBe(1);
  await expect(page).toHaveURL(/haneul/);
  await expect(field).toHaveValue("");
  await expect(getGift(page).filter({ visible: true })).toHaveCount(0);
  await page.goBack();
  await expect(field).toHaveValue("나리님 응원해요");
  await expect(getGift(page)).toBeVisible();
});

test("a refused comment stays in its field", async ({ openSignedIn }) => {
  const page = await openSignedIn(PAGE);
  await getField(page).fill("이 병신아");
  await page.getByRole("button", submit).tap();
  await expect(page.getByText("부적절한 요소가 포함")).toBeVisible();
  await expect(getField(page)).toHaveValue("이 병신아");
  // Leaving an unsent comment asks first.
  await page.getByRole("button", { name: "뒤로 가기" }).tap();
  await page.getByRole("button", { name: "계속 작성" }).tap();
  await expect(getField(page)).toHaveValue("이 병신아");
});

test("in a long thread a new comment appears at once, and loading doesn't move the list", async ({
  openSignedIn,
  backend,
}) => {
  // Posts as any user, straight to the backend. The path is appended to the thread's address:
  // empty creates a comment, and "/<id>/like" likes one.
  const call = async (userId: string, path: string, body: object = {}) => {
    const { accessToken } = await backend.signIn(userId);
    const response = await fetch(`${backend.url}/api/tavio${THREAD}${path}`, {
      method: "POST",
      headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
      body: JSON.stringify(body),
    });
    return (await response.json()).data;
  };
  for (let number = 1; number <= 30; number++) {
    const { _id } = await call("user-haneul", "", { content: `${number}번째 감상` });
    // The page sorts by likes at first. With one like each, these thirty would rank ahead of the
    // new comment, which has none and must still come into view at once.
    await call("user-nari", `/${_id}/like`);
  }
  const page = await openSignedIn(PAGE);
  await getField(page).fill("제 감상은요");
  await page.getByRole("button", submit).tap();
  const own = page.getByText("제 감상은요");
  await expect(own).toBeInViewport();

  // Wheel events go to whatever is under the pointer, so it has to be over the list first.
  await page.mouse.move(200, 400);
  // Without exact the text would also match "11번째 감상" and "21번째 감상".
  const last = page.getByText("1번째 감상", { exact: true });
  // Older comments load during scrolling, so wheel and check are repeated together. The short
  // timeout keeps a miss from holding up the next turn.
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(last).toBeInViewport({ timeout: 200 });
  }).toPass();
  // Leaves time for late loading to shift the list before checking that the same comment is still
  // in view.
  await page.waitForTimeout(1000);
  await expect(last).toBeInViewport();
  await expect(own).not.toBeInViewport();
});

test("a guest's comment is kept during sign-in", async ({ page, backend }) => {
  await page.goto(PAGE);
  await getField(page).fill("로그인하고 올게요");
  await page.getByRole("button", submit).tap();
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).tap();
  await expect(page).toHaveURL(/\/info\/winter-duke\/comment/);
  await expect(getField(page)).toHaveValue("로그인하고 올게요");
  // Signing in restores the text but must not send it. The user has to press the button again.
  expect(await backend.getRequests(`POST /api/tavio${THREAD}`)).toEqual([]);
  await page.getByRole("button", submit).tap();
  await expect(page.getByText("댓글이 등록되었어요")).toBeVisible();
});

test("a guest's comment is kept when another button opens the sign-in", async ({ page }) => {
  await page.goto(PAGE);
  await getField(page).fill("그 사이에 쓰던 글");
  await page.getByRole("button", { name: "좋아요 214" }).tap();
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).tap();
  await expect(getField(page)).toHaveValue("그 사이에 쓰던 글");
});

test("comments load no external images and can't hide other comments", async ({ openSignedIn, backend }) => {
  const { accessToken } = await backend.signIn("user-nari");
  // Covers both ways to write an image, Markdown and HTML.
  const foreignImages = '![a](https://elsewhere.example/a.png) <img src="https://elsewhere.example/b.png">';
  for (const content of [foreignImages, ...Object.values(hostileTexts)]) {
    const response = await fetch(`${backend.url}/api/tavio${THREAD}`, {
      method: "POST",
      headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
      body: JSON.stringify({ content: content.slice(0, 1000) }),
    });
    // Makes sure that each text was accepted. Otherwise the checks below would pass on a thread
    // that never contained it.
    expect(response.ok).toBe(true);
  }
  // Opens another page first, so that the request listener is attached before the comments load.
  const page = await openSignedIn();
  const outside: string[] = [];
  page.on("request", (request) => {
    if (request.url().includes("elsewhere.example")) outside.push(request.url());
  });
  await page.goto(PAGE);
  await page.getByRole("button", { name: "정렬 좋아요 많은 순" }).tap();
  await page.getByRole("menuitem", { name: "최신순" }).tap();
  // An older comment below the posted ones. Reaching it by scrolling shows that none of them
  // covers or blocks the rest.
  const last = page.getByText("침대째로 시찰 나가는");
  await expect(async () => {
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, 3000);
    await expect(last).toBeVisible({ timeout: 100 });
  }).toPass();
  // Checked after scrolling, since images further down may be requested only when they come near
  // the view.
  expect(outside).toEqual([]);
  await expect(page.getByText("이 내용을 보여드리지 못했어요")).toHaveCount(0);
});

test("a report with photos is sent once", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/info/winter-duke");
  await expect(page.getByRole("heading", { name: "북부 대공은 겨울잠을 잔다" })).toBeVisible();
  await page.getByRole("button", { name: "더보기", exact: true }).tap();
  await page.getByRole("menuitem", { name: "스토리 신고" }).tap();
  await page.getByRole("button", { name: "신고 사유 선택" }).tap();
  await page.getByRole("menuitem", { name: "대화가 통하지 않아요" }).tap();
  await page.getByLabel("신고 사유 설명").fill("순무 이야기만 해요");

  // The wait starts before the tap and is awaited later. Started after it, it could miss the
  // event.
  const chooser = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "이미지 추가" }).tap();
  // A screenshot serves as real PNG data for both files.
  const photo = await page.screenshot();
  await (await chooser).setFiles(
    ["a.png", "b.png"].map((name) => ({ name, mimeType: "image/png", buffer: photo })),
  );
  await expect(page.getByRole("button", { name: "첨부한 이미지 2 빼기" })).toBeVisible();
  await page.getByRole("button", { name: "제출" }).dblclick();
  await expect(page.getByText("신고가 접수되었어요")).toBeVisible();

  const reports = await backend.getReceived("moderation");
  // Comparing with an array of one element also proves that the double click sent a single report.
  expect(reports).toEqual([
    expect.objectContaining({ type: "bad_quality", text: "순무 이야기만 해요", images: expect.any(Array) }),
  ]);
  expect(reports[0]?.images).toHaveLength(2);
});

test.describe("a user who is blocked from commenting", () => {
  // Set inside the describe block, so the other tests of the file keep their own scenario.
  test.use({ scenario: "barred" });
  test("sees the reason and the remaining time", async ({ openSignedIn }) => {
    const page = await openSignedIn(PAGE);
    await page.getByRole("button", { name: "댓글 작성이 차단되었습니다" }).tap();
    await expect(page.getByText("(남은 차단 기간: 7일)")).toBeVisible();
  });
});
