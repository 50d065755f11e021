/*
 * Covers the home with its genres, lists and banner: what it loads, what it keeps across reloads
 * and returns, and how it reacts to failures and gestures. Faults set in the backend produce error
 * answers, while routes and the offline switch in the browser imitate a lost connection. Many
 * tests first wait for the row of recent stories, the sign that the home has loaded. Touch is the
 * default, and the last group switches to mouse and keyboard.
 */
import { drags, type Point } from "./drag";
import { expect, test } from "./test";

/**
 * The match must be exact because names contain each other: 추천 would also find 추천순.
 */
const chip = (name: string) => ({ name, exact: true });

test("the home shows its sections and restores the last genre and sort", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
  await expect(page.getByText(/^1 \/ \d+$/)).toBeVisible();

  await page.getByRole("button", chip("로맨스 판타지")).click();
  await expect(page.getByText("지금 뜨는 로맨스 판타지")).toBeAttached();
  await page.getByRole("button", chip("추천순")).click();
  await page.getByText("최신순").click();
  // Shows that the choice reached the request and didn't just change the label.
  await expect.poll(async () => (await backend.getRequests("order=newest")).length).toBeGreaterThan(0);

  await page.reload();
  await expect(page.getByRole("button", chip("최신순"))).toBeAttached();
});

test("images load shortly before they become visible", async ({ openSignedIn }) => {
  const page = await openSignedIn();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
  // Once the network is quiet, a picture that still has no width isn't merely slow but hasn't been
  // requested. naturalWidth stays 0 until image data is there.
  await page.waitForLoadState("networkidle");
  const picture = page.getByAltText("#힐링");
  await expect(picture).toHaveJSProperty("naturalWidth", 0);
  await picture.scrollIntoViewIfNeeded();
  await expect(picture).not.toHaveJSProperty("naturalWidth", 0);
});

test("a failed list shows its own error and can be retried", async ({ openSignedIn, backend }) => {
  await backend.operate({ faults: [{ path: "/home/stories", status: 500 }] });
  const page = await openSignedIn();
  await page.getByRole("button", chip("전체 랭킹")).click();
  await expect(page.getByText("목록을 불러오지 못했어요")).toBeVisible();
  // The list's own controls remain, since only the list has failed and not the page.
  await expect(page.getByRole("button", chip("일간"))).toBeVisible();
  await backend.operate({ faults: [] });
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(page.getByText("천마의 과외 선생")).toBeVisible();
});

test("without a connection the loaded content stays with an error, and reloads when it is back", async ({
  openSignedIn,
  backend,
  context,
}) => {
  const page = await openSignedIn();
  const missing = page.getByText("더 불러오지 못했어요");
  // Only requests with a cursor fail, so the first part of the list loads and the error appears at
  // its end.
  await backend.operate({ faults: [{ path: "cursor=", status: 503 }] });
  await page.getByRole("button", chip("전체 랭킹")).click();
  // Waits for the list and puts the pointer over it, so that the wheel scrolls it.
  await page.getByText("천마의 과외 선생").hover();
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(missing).toBeInViewport({ timeout: 200 });
  }).toPass();

  // From here requests fail in the browser without any answer, unlike the 503 before.
  await page.route("**/api/**", (route) => route.abort());
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(missing).toBeInViewport();
  // This genre was loaded before, so its content stays and the error is only added to it. The one
  // opened next has nothing to show and gets a full error.
  await page.getByRole("button", chip("추천")).click();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
  await expect(page.getByRole("button", { name: /새로운 내용을 불러오지 못했어요/ })).toBeVisible();
  await page.getByRole("button", chip("로맨스 판타지")).click();
  await expect(page.getByText("일시적인 네트워크 오류입니다")).toBeVisible();

  await page.unroute("**/api/**");
  // Switching off and on makes the browser report that it is online again, and the list has to
  // load without a press. The route must be gone by then, or the new requests would fail too.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByText("지금 뜨는 로맨스 판타지")).toBeAttached();
});

test("an event sheet isn't shown again after it was hidden", async ({ openSignedIn, backend }) => {
  await backend.operate({ announcesEvent: true });
  const page = await openSignedIn();
  await expect(page.getByRole("link", { name: "이야기가 갈라지는 순간" })).toBeVisible();
  await page.getByRole("button", { name: "다시보지 않기" }).click();
  await page.reload();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
  // Gives the sheet time to appear, since the check for its absence would otherwise pass at once.
  await page.waitForTimeout(500);
  await expect(page.getByRole("button", { name: "다시보지 않기" })).toHaveCount(0);
});

test("the taste page shows matching stories with their matched keywords", async ({ openSignedIn }) => {
  const page = await openSignedIn();
  await page.getByRole("button", chip("취향저격")).click();
  await expect(page.getByText("내 취향 기반")).toBeVisible();
  await expect(page.getByRole("button", { name: "내 취향 설정 열기" })).toContainText("가족");
  await expect(page.getByText("복숭아 과수원의 여름")).toBeVisible();
});

test("a link selects a genre once", async ({ openSignedIn }) => {
  const page = await openSignedIn(`/home/${encodeURIComponent("전체 랭킹")}`);
  await expect(page.getByRole("button", chip("일간"))).toBeVisible();
  // The genre from the link must not be selected again after the user has chosen another.
  await page.getByRole("button", chip("추천")).click();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
});

test("the next start shows the cached home before the server responds", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
  // The cache is saved with a delay.
  await page.waitForFunction(() =>
    Object.entries(localStorage).some(
      ([key, value]) => key.endsWith("kept-queries") && value.includes("getHomePage"),
    ),
  );
  // The answer takes longer than the check below waits, so the text can only come from the cache.
  await backend.operate({ faults: [{ path: "/api/page/", delayMs: 20_000 }] });
  await page.reload();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
});

test("the adult genre loads after the verification", async ({ openSignedIn }) => {
  const page = await openSignedIn("/", "user-haneul");
  await page.getByRole("button", chip("성인")).click();
  await page.getByRole("button", { name: "성인 인증" }).click();
  // The form lies in a frame, where the page's own locators don't search.
  const form = page.frameLocator("iframe");
  await form.getByLabel("이름").fill("한하늘");
  await form.getByLabel("생년월일 8자리").fill("19900517");
  await form.getByLabel("휴대폰 번호").fill("010-1234-5678");
  await form.getByRole("checkbox").check();
  await form.getByRole("button", { name: "인증 요청하기" }).click();
  await expect(page.getByText("성인 랭킹")).toBeVisible();
});

test("returning from a story restores the scroll position", async ({ openSignedIn }) => {
  const page = await openSignedIn();
  await page.getByRole("button", chip("전체 랭킹")).click();
  const last = page.getByText("천마의 과외 선생");
  await last.hover();
  const card = page.getByRole("link", { name: "달 뒷면 광부 조합" });
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(card).toBeInViewport({ timeout: 200 });
  }).toPass();
  // Rounded, so that a fraction of a pixel doesn't count as a difference.
  const getTop = async () => Math.round((await card.boundingBox())?.y ?? 0);
  // The browser's history and the button in the page are separate ways back, and both must restore
  // the position.
  for (const goBack of [() => page.goBack(), () => page.getByRole("button", { name: "뒤로 가기" }).click()]) {
    await card.scrollIntoViewIfNeeded();
    // Lets the scrolling settle, or the position would be measured while the card still moves.
    await page.waitForTimeout(300);
    const top = await getTop();
    await card.click();
    await expect(page).toHaveURL(/\/info\//);
    await goBack();
    // Must hold before measuring, since a card without a box would be reported as 0.
    await expect(card).toBeInViewport();
    expect(await getTop()).toBe(top);
  }
});

test("pull to refresh reloads the home", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
  const countLoads = async () => (await backend.getRequests("/pages/")).length;
  // Counted after the home has loaded, so only the pull can raise the number.
  const before = await countLoads();
  await drags.finger(page, { x: 200, y: 250 }, { x: 200, y: 450 });
  await expect.poll(countLoads).toBeGreaterThan(before);
});

test("scrolling the page over the banner doesn't stop its auto-play", async ({ openSignedIn }) => {
  const page = await openSignedIn();
  await expect(page.getByText(/^1 \/ \d+$/)).toBeVisible();
  // Playwright's touchscreen only taps, so the moves go through the DevTools protocol, which ties
  // this test to Chromium.
  const client = await page.context().newCDPSession(page);
  const send = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: Point[]) =>
    client.send("Input.dispatchTouchEvent", { type, touchPoints });
  await send("touchStart", { x: 250, y: 500 });
  // The finger first moves 35 pixels sideways like a swipe of the banner, then 120 pixels up like
  // a scroll. The banner may react to the start but must carry on by itself afterwards.
  for (const x of [244, 236, 228, 215]) await send("touchMove", { x, y: 498 });
  for (const y of [480, 440, 400, 360]) await send("touchMove", { x: 210, y });
  // Sent without points, as no finger is left on the screen.
  await send("touchEnd");
  // The long timeout gives the auto-play time to reach the second banner.
  await expect(page.getByText(/^2 \/ \d+$/)).toBeVisible({ timeout: 12_000 });
});

test("a played story becomes the first recent chat", async ({ openSignedIn }) => {
  const page = await openSignedIn();
  const latest = page.getByRole("link", { name: "궤도 우체국" }).first();
  const before = await latest.boundingBox();
  await latest.click();
  await page.getByLabel("메시지", { exact: true }).fill("편지를 봉투에 넣는다");
  await page.getByRole("button", { name: "보내기" }).click();
  // Generation has begun, so the message has been sent before the page is left.
  await expect(page.getByRole("button", { name: "생성 중단" })).toBeVisible();
  await page.goBack();
  // The recent stories lie in a horizontal row, so a card that moves to the front gets a smaller
  // x.
  await expect.poll(async () => (await latest.boundingBox())?.x).toBeLessThan(before?.x ?? 0);
});

test.describe("with mouse and keyboard", () => {
  test.use({ hasTouch: false, isMobile: false });

  test("dragging banners and rows opens nothing, and arrow keys change the banner", async ({
    openSignedIn,
  }) => {
    const page = await openSignedIn();
    // Drags 260 pixels to the left. The steps produce moves in between, as a real drag does, and
    // the release must not count as a click.
    const drag = async (y: number) => {
      await page.mouse.move(320, y);
      await page.mouse.down();
      await page.mouse.move(60, y, { steps: 8 });
      await page.mouse.up();
    };
    await expect(page.getByText(/^1 \/ \d+$/)).toBeVisible();
    await drag(400);
    await expect(page.getByText(/^2 \/ \d+$/)).toBeVisible();
    const chips = page.getByRole("button", chip("추천"));
    // The height is read from the chip itself, so the drag hits its row. Afterwards the first chip
    // has moved out of view.
    await drag((await chips.boundingBox())?.y ?? 0);
    await expect(chips).not.toBeInViewport();

    // Tab moves the focus from this chip to the banner, where the arrow key leads from the second
    // to the third.
    await page.getByRole("button", chip("성인")).focus();
    await page.keyboard.press("Tab");
    await page.keyboard.press("ArrowRight");
    await expect(page.getByText(/^3 \/ \d+$/)).toBeVisible();
    // Still on the home, so neither drag has opened a link.
    await expect(page).toHaveURL(/\/home$/);
  });
});
