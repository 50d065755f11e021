/*
 * Exercises a chat room as a reader sees it: streaming and stopping answers, losing the socket,
 * keeping the scroll position, pulling to continue, and opening rooms under failures, updates or
 * from the cache. Tests that send a message first wait with expectReady until the room can take
 * one. Chat events travel over a Socket.IO WebSocket, which a test can route through itself, while
 * room data is loaded over HTTP, where backend.operate injects delays and errors. getAnswer and
 * getPlaces read the rendered list rather than the app's state.
 */
import type { Locator, Page, WebSocketRoute } from "@playwright/test";
import { expect, test } from "./test";

const ROOM = "/episode-chat/winter-duke/chat-winter-duke";
const MINE = "촛대를 들고 탑으로 올라간다";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getList = (page: Page) => page.getByRole("region", { name: "대화" });

async function send(page: Page, text: string) {
  await page.getByLabel("메시지", { exact: true }).fill(text);
  await button(page, "보내기").click();
}

/** Ready for the next message. */
const expectReady = (page: Page) => expect(button(page, "이어서 진행")).toBeEnabled();

/** The text below the user's message. */
const getAnswer = async (page: Page) => (await getList(page).innerText()).split(MINE)[1]?.trim() ?? "";

/** Position of each longer visible text. */
const getPlaces = (list: Locator) =>
  list.evaluate((frame) => {
    const { top, bottom } = frame.getBoundingClientRect();
    const places = [...frame.querySelectorAll("[dir=auto]")].map(
      (text) => [text.textContent, text.getBoundingClientRect().top] as const,
    );
    // The text is the key, so equal texts would collapse into one entry; the minimum length keeps
    // out short lines, which repeat more easily. Only texts whose top edge lies inside the frame
    // count.
    return Object.fromEntries(places.filter(([text, y]) => text.length > 30 && y > top && y < bottom));
  });

test("an answer streams, can be stopped and is kept after a restart", async ({ openSignedIn, backend }) => {
  // A longer answer leaves time to stop it before it is finished.
  await backend.operate({ answers: { length: 4 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await send(page, MINE);
  await expect(page.getByText(MINE)).toBeInViewport();
  await expect.poll(async () => (await getAnswer(page)).length).toBeGreaterThan(40);
  // Growth is proved in either of two ways: the old text is followed by a space and more, or the
  // whole has become over 20 characters longer. From 45 characters the second way needs at least
  // 66, even if the beginning was redrawn.
  const begun = await getAnswer(page);
  await expect
    .poll(
      async () =>
        (await getAnswer(page)).startsWith(`${begun} `) || (await getAnswer(page)).length > begun.length + 20,
    )
    .toBe(true);

  await button(page, "생성 중단").click();
  await button(page, "중단").click();
  await expectReady(page);
  // Only the first line is compared after the reload, as the text below the message can also
  // include labels of buttons.
  const [told = ""] = (await getAnswer(page)).split("\n");
  await page.reload();
  await expect.poll(() => getAnswer(page)).toContain(told);
  // The stopped answer keeps its text, but may have moved up.
  await page.mouse.move(195, 400);
  // toPass repeats the block, so the list scrolls up by 200 pixels per attempt until the message
  // is on screen.
  await expect(async () => {
    await page.mouse.wheel(0, -200);
    await expect(page.getByText(MINE)).toBeInViewport({ timeout: 500 });
  }).toPass();
});

test("losing the connection loses nothing, and the user can reconnect", async ({
  openSignedIn,
  page,
  backend,
}) => {
  // Each new connection is appended, so at(-1) is the current one.
  const sockets: WebSocketRoute[] = [];
  let isRefused = false;
  // Has to be registered before the room opens, because only sockets created afterwards are
  // routed.
  await page.routeWebSocket(/socket\.io/, (socket) => {
    sockets.push(socket);
    const server = socket.connectToServer();
    // With this handler, Playwright no longer forwards the app's messages by itself, hence
    // server.send below. Messages from the server still pass through.
    socket.onMessage((message) => {
      // In Socket.IO, 42 is an event and 43 its acknowledgement with the same id. From
      // 42/v3/chats,7["enter",…] the groups are "/v3/chats," and "7", so the reply starts with
      // 43/v3/chats,7 and the app sees its own request refused. The server never receives it.
      const entry = isRefused && /^42(\/v3\/chats,)(\d+)\["enter"/.exec(String(message));
      if (entry)
        socket.send(`43${entry[1]}${entry[2]}[{"result":"fail","error":{"statusCode":500,"message":""}}]`);
      else server.send(message);
    });
  });
  await backend.operate({ answers: { length: 3 } });
  await openSignedIn(ROOM);
  await expectReady(page);
  await send(page, MINE);
  // Needs 40 characters without "…" from the start, so a waiting text that ends in one isn't taken
  // for the answer.
  await expect.poll(() => getAnswer(page)).toMatch(/^[^…]{40,}/);
  const begun = await getAnswer(page);

  // Entering is still allowed here, so the app has to reconnect without the user's help and show
  // the message once, not twice.
  await sockets.at(-1)?.close();
  await expectReady(page);
  await expect(page.getByText(MINE)).toHaveCount(1);
  await expect.poll(() => getAnswer(page)).toContain(begun.slice(0, 30));

  // Set before closing, so that the automatic reconnect is already refused and the notice appears.
  isRefused = true;
  await sockets.at(-1)?.close();
  await expect(page.getByText("연결이 끊겼어요")).toBeVisible();
  isRefused = false;
  await page.getByText("다시 연결").click();
  await expectReady(page);
  await expect(page.getByText("연결이 끊겼어요")).toBeHidden();
});

test.describe("in a long story", () => {
  test.use({ scenario: "longStory" });

  test("loading older messages doesn't move the text, and buttons scroll to both ends", async ({
    openSignedIn,
    backend,
  }) => {
    const page = await openSignedIn(ROOM);
    await expectReady(page);
    // Set after the room is ready, so that only the loading of older messages is slowed.
    await backend.operate({ faults: [{ path: "/messages", delayMs: 700 }] });
    const list = getList(page);
    // Wheel events go to the element under the mouse, so it has to be over the list.
    const { x = 0, y = 0 } = (await list.boundingBox()) ?? {};
    await page.mouse.move(x + 100, y + 100);

    const loads = (await backend.getRequests("/messages")).length;
    for (let turn = 0; turn < 3; turn++) {
      await page.mouse.wheel(0, -1100);
      // The first positions are read about 300 ms after the wheel, before the answer delayed by
      // 700 ms. Another 900 ms later the older messages are in, and the same texts must be where
      // they were.
      await page.waitForTimeout(300);
      const before = await getPlaces(list);
      await page.waitForTimeout(900);
      const after = await getPlaces(list);
      // A text that has vanished counts as moved by Infinity. A shift from 210 to 211 passes, one
      // from 210 to 212 fails.
      const moves = Object.keys(before).map((text) =>
        Math.abs((after[text] ?? Infinity) - (before[text] ?? 0)),
      );
      // Math.max of an empty list is -Infinity, which would pass the next check without comparing
      // anything.
      expect(moves.length).toBeGreaterThan(0);
      expect(Math.max(...moves)).toBeLessThan(2);
    }
    // Without a further request for messages, the unmoved texts would prove nothing.
    expect((await backend.getRequests("/messages")).length).toBeGreaterThan(loads);

    await button(page, "맨 처음으로").click();
    await expect(page.getByText("눈은 사흘째 그치지 않았다.")).toBeInViewport();
    await button(page, "최근 메시지로").click();
    await expect(button(page, "이어서 생성")).toBeInViewport();
  });
});

test("pulling past the end continues the story, after confirming the price", async ({ openSignedIn }) => {
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await expect(button(page, "이어서 생성")).toBeInViewport();
  // Playwright's own touchscreen only taps, so the drag is sent through the DevTools protocol,
  // which needs Chromium.
  const session = await page.context().newCDPSession(page);
  // touchEnd has to carry an empty list of points, so it is called without y.
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints: y ? [{ x: 150, y }] : [] });
  // Drags a finger upwards in steps of 10 pixels: pull(130) starts at 500 and moves through 490
  // and 480 down to 370.
  const pull = async (distance: number) => {
    await touch("touchStart", 500);
    for (let moved = 10; moved <= distance; moved += 10) await touch("touchMove", 500 - moved);
    await touch("touchEnd");
    await page.waitForTimeout(300);
  };
  const question = page.getByText("스토리를 이어서 진행하시겠어요?");
  /** The list may still be scrolling. */
  const pullUntil = (outcome: Locator) =>
    expect(async () => {
      await pull(130);
      await expect(outcome).toBeVisible({ timeout: 500 });
    }).toPass();

  await page.mouse.move(150, 300);
  // The room takes touches once its text is visible.
  await expect(async () => {
    await page.mouse.wheel(0, -400);
    await expect(button(page, "이어서 생성")).not.toBeInViewport({ timeout: 1000 });
  }).toPass();
  // The same distance that asks at the end of the list must do nothing while the list is scrolled
  // away from it.
  await pull(130);
  await expect(question).toBeHidden();
  await page.mouse.wheel(0, 1000);
  // Lets the scrolling settle at the end, so that the next pull is refused for its length of 80
  // and not for its position.
  await page.waitForTimeout(1000);
  await pull(80);
  await expect(question).toBeHidden();

  await pullUntil(question);
  await button(page, "취소").click();
  await expect(question).toBeHidden();
  await pullUntil(question);
  await button(page, "확인").click();
  await expect(button(page, "생성 중단")).toBeVisible();
  await expectReady(page);
  // The price was confirmed once, so this pull starts an answer without asking again.
  await pullUntil(button(page, "생성 중단"));
  await expect(question).toBeHidden();
  await expectReady(page);

  await button(page, "채팅방 설정").click();
  const pulling = page.getByRole("switch", { name: "위로 당겨 이어서 진행" });
  await pulling.click();
  await expect(pulling).not.toBeChecked();
  await button(page, "뒤로 가기").last().click();
  await expectReady(page);
  await page.mouse.wheel(0, 1000);
  await page.waitForTimeout(1000);
  await pull(130);
  // Leaves time for an answer to begin; toBeHidden alone would pass at once.
  await page.waitForTimeout(500);
  await expect(button(page, "생성 중단")).toBeHidden();
});

test("a failed load shows an error; a cached room opens before the network responds", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ faults: [{ path: "/messages", status: 500 }] });
  const page = await openSignedIn(ROOM);
  await expect(page.getByText("메시지를 불러오지 못했어요")).toBeVisible();
  // The fault has no times and would go on failing, so it is cleared before the retry.
  await backend.operate({ faults: [] });
  await button(page, "다시 시도").click();
  const newest = page.getByText("우리는 곰 곁에 앉아 숨을 맞췄다.");
  await expect(newest.last()).toBeInViewport();

  await page.waitForTimeout(1500);
  // Requests below /api/gen/ now take 20 seconds while the last check waits 4, so the text has to
  // come from the cache.
  await backend.operate({ faults: [{ path: "/api/gen/", delayMs: 20_000 }] });
  await page.goto(ROOM);
  await expect(newest.last()).toBeInViewport({ timeout: 4000 });
});

test("a required update is requested before the room opens", async ({ openSignedIn, backend }) => {
  // The first confirmation meets this 409 and the user is told to try later; the fault is then
  // used up, and the second confirmation succeeds.
  await backend.operate({ faults: [{ path: "/snapshot/apply", status: 409, times: 1 }] });
  const page = await openSignedIn("/episode-chat/forest-clinic/chat-forest-clinic");
  const question = page.getByText("업데이트가 필요해요");
  await expect(question).toBeVisible();
  await expect(getList(page)).toBeHidden();
  await button(page, "확인").click();
  await expect(page.getByText("잠시 후 다시 시도해주세요")).toBeVisible();
  await button(page, "확인").click();
  await expect(page.getByText("최신 버전으로 업데이트했어요")).toBeVisible();
  await expectReady(page);
  await expect(question).toBeHidden();
});

test("a new room opens at its first message and stays there when suggestions load", async ({
  openSignedIn,
  page,
}) => {
  // On a small screen, content that loads later could easily push the first message out of view.
  await page.setViewportSize({ width: 360, height: 640 });
  await openSignedIn("/episode-chat/gate-janitor");
  await expect(page.getByText("벽은 부수지 마세요.")).toBeAttached();
  // Gives the suggestions time to load. After that, ratio 1 demands that the first message is
  // still visible in full.
  await page.waitForTimeout(1000);
  await expect(page.getByText("게이트 정리 작업은 새벽 네 시에 시작한다.")).toBeInViewport({ ratio: 1 });
});
