/*
 * Walks through a story's page as a guest and as signed-in users: choosing how a chat starts,
 * liking, following a series link, blocking, and opening stories that can't be chatted with. Where
 * the screen alone proves too little, the requests are checked as well, such as the body of the
 * POST that starts a chat. Faults make a request fail or lag at a known step, so they are set
 * right before the click or reload they are meant for.
 */
import { expect, test } from "./test";

const SIGN_IN = { name: "카카오 계정으로 시작하기" };
const OPENING = "마부는 성이 보이기 전부터 말수가 줄었다";

test("a guest's selected starting set is kept after signing in, and the chat uses it and the selected profile", async ({
  page,
}) => {
  await page.goto("/info/winter-duke");
  await page.getByRole("button", { name: "시작 설정 처음부터" }).click();
  await page.getByRole("menuitemradio", { name: "마차를 타고 사흘" }).click();
  await expect(page.getByText(OPENING)).toBeVisible();

  // A guest's like leads to the sign-in prompt. The starting set selected above has to survive the
  // sign-in that follows.
  await page.getByRole("button", { name: "좋아요", exact: true }).click();
  await expect(page.getByText("로그인 후 사용 가능한 기능이에요")).toBeVisible();
  await page.getByRole("button", SIGN_IN).click();
  await expect(page.getByRole("button", { name: "시작 설정 마차를 타고 사흘" })).toBeVisible();

  await page.getByRole("button", { name: "대화 프로필 지우" }).click();
  await page.getByRole("menuitemradio", { name: "서리" }).click();
  await expect(page.getByRole("button", { name: "대화 프로필 서리" })).toBeVisible();
  // Waiting begins before the click, since a request sent earlier than the wait would be missed.
  // The $ keeps longer paths below /v3/chats from matching.
  const started = page.waitForRequest(
    (request) => /\/v3\/chats$/.test(request.url()) && request.method() === "POST",
  );
  await page.getByRole("button", { name: "새로 시작하기" }).click();
  expect((await started).postDataJSON()).toMatchObject({
    baseSetId: "winter-duke-base-3",
    chatProfileId: "persona-2",
  });
  await expect(page.getByRole("region", { name: "대화" })).toContainText(OPENING);
});

test("the page links to its series, and a new chat can be continued", async ({ openSignedIn }) => {
  const page = await openSignedIn("/info/winter-duke");
  await page.getByRole("link", { name: "궤도 우체국" }).first().click();
  await expect(page.getByRole("heading", { name: "궤도 우체국" })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("heading", { name: "북부 대공은 겨울잠을 잔다" })).toBeVisible();

  await page.goto("/info/snow-train");
  await page.getByRole("button", { name: "대화 나누기" }).click();
  await expect(page.getByRole("region", { name: "대화" })).toContainText("표 대신 기억을 받는다고");
  // The chat begun above now exists, so the page offers to continue it.
  await page.goBack();
  await expect(page.getByRole("button", { name: "이어서 대화하기" })).toBeVisible();
});

test("a second tap removes the like, and the count follows the server", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/info/winter-duke");
  const like = page.getByRole("button", { name: "좋아요", exact: true });
  await like.click();
  await expect(like).toHaveAttribute("aria-pressed", "true");
  // Fails the request of the second tap, so the button has to stay pressed. The fault is then used
  // up, and the third tap removes the like.
  await backend.operate({ faults: [{ path: "story-user-actions", status: 500, times: 1 }] });
  await like.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(like).toHaveAttribute("aria-pressed", "true");
  await like.click();
  await expect(like).toHaveAttribute("aria-pressed", "false");
});

test("unavailable stories have no chat button", async ({ openSignedIn, backend, page: guest }) => {
  // The guest's visit comes before openSignedIn, while nobody is signed in yet.
  await guest.goto("/info/velvet-contract");
  await expect(guest.getByRole("button", SIGN_IN)).toBeVisible();

  const page = await openSignedIn("/info/winter-duke-first", "user-sua");
  for (const id of ["winter-duke-first", "demon-lawyer-uncut", "orbit-letters-draft"]) {
    await page.goto(`/info/${id}`);
    await expect(page.getByRole("button", { name: "대화 나누기" })).toBeDisabled();
    // An absent tab would also pass on a page that is still loading; the check of the disabled
    // button before it waits until the page is drawn.
    await expect(page.getByRole("tab", { name: "댓글" })).toHaveCount(0);
  }
  await page.goto("/info/velvet-contract");
  await expect(page.getByRole("button", { name: "설정 변경하기" })).toBeVisible();
  await page.goto("/info/nobody-wrote-this");
  await expect(page.getByText("페이지를 찾을 수 없습니다")).toBeVisible();
  // Opening these pages must not start a chat by itself.
  expect(await backend.getRequests("POST /api/gen/v3/chats")).toEqual([]);
});

test("a visited page is shown from the cache on a slow connection", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/info/winter-duke");
  await expect(page.getByRole("heading", { name: "북부 대공은 겨울잠을 잔다" })).toBeVisible();
  // The cache is saved after all requests of the page.
  await expect
    .poll(() => page.evaluate(() => Object.values(localStorage).some((kept) => /"getStory",/.test(kept))))
    .toBe(true);
  // The story's request now takes 20 seconds, so a heading that appears sooner after the reload
  // comes from the cache in localStorage.
  await backend.operate({ faults: [{ path: "/stories/winter-duke", delayMs: 20_000 }] });
  await page.reload();
  await expect(page.getByRole("heading", { name: "북부 대공은 겨울잠을 잔다" })).toBeVisible();
});

test("blocking a story opens the home and closes the story's page", async ({ openSignedIn }) => {
  const page = await openSignedIn("/info/snow-train");
  await page.getByRole("button", { name: "더보기" }).click();
  await page.getByRole("menuitem", { name: "스토리 차단" }).click();
  await page.getByRole("button", { name: "차단", exact: true }).click();
  await expect(page.getByText("스토리가 차단되었어요")).toBeVisible();
  await expect(page).toHaveURL(/\/home/);
  // Opening the address directly still works after blocking, but the chat button is disabled.
  await page.goto("/info/snow-train");
  await expect(page.getByRole("button", { name: "대화 나누기" })).toBeDisabled();
});
