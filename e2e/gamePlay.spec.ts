/*
 * Plays turns of a running game and checks what the player sees when the dice, the answer or the
 * connection fail. Most setup happens before the page opens: the backend gets its dice and faults,
 * and the context gets its hooks for the socket, which only catch connections made later. The
 * tests then confirm the content warning and act through the same few buttons. A watch button that
 * is enabled again serves as the sign that a turn or respawn is over.
 */
import type { Page, WebSocketRoute } from "@playwright/test";
import { ARPG_PEBBIT_COST } from "../src/lib/arpg";
import { addConnectionFaults } from "./connectionFaults";
import { openDevice } from "./openDevice";
import { expect, test } from "./test";

const GAME = "/arpg/starlight-chronicle/card-danbi";
const INTERVENTION = "할멈에게 만두를 나눠 준다";

/**
 * A string matches part of a name here, since exact isn't set.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const watch = (page: Page) => button(page, /지켜보기/);

/** Repeats the press, since a sheet ignores presses while it opens. */
async function confirm(page: Page, title: string) {
  const sheet = page.getByText(title);
  await expect(sheet).toBeVisible();
  await expect(async () => {
    // Two sheets in a row can both have a button 확인. Looking for this sheet's title first keeps a
    // retry from confirming the next one.
    if (await sheet.isVisible()) await button(page, "확인").click({ timeout: 1000 });
    await expect(sheet).toBeHidden({ timeout: 1500 });
  }).toPass();
}
/** Confirms the content warning. */
const enterGame = (page: Page) => confirm(page, "콘텐츠 경고");

test("a failed intervention can be changed to a success", async ({ openSignedIn, backend }) => {
  // The first roll is the 2 that fails below.
  await backend.operate({ answers: { speed: 50 }, game: { nextDice: [2, 20] } });
  const page = await openSignedIn(GAME);
  await enterGame(page);
  await button(page, /개입하기/).click();
  await confirm(page, "개입을 시작합니다");
  await confirm(page, "개입하기 유의사항");
  await page.getByLabel("개입 내용 입력하기").fill(INTERVENTION);
  await button(page, "보내기").click();

  await expect(page.getByText("2 → 실패!")).toBeVisible();
  await button(page, "7 페빗로 판정 결과 바꾸기").click();
  await button(page, "확인").click();
  await expect(page.getByText("성공으로 판정 변경")).toBeVisible();
  // The changed result replaces the failed one instead of being added to it.
  await expect(page.getByText("2 → 실패!")).toBeHidden();
  await expect(page.getByText("단비는 할멈에게 만두를 나눠 주었다.")).toBeVisible();
});

test("a turn whose connection is lost is charged once and logged completely", async ({
  openSignedIn,
  backend,
  context,
}) => {
  await backend.operate({ answers: { speed: 8 }, game: { nextDice: [20] } });
  const connection = await addConnectionFaults(context);
  const page = await openSignedIn(GAME);
  await enterGame(page);
  // Set only after entering, so that the fault meets the turn and not the requests that open the
  // game.
  connection.next = "after";
  await watch(page).click();
  await expect(page.getByText("20 → 성공!")).toBeVisible();
  // The log is only complete when the turn is over.
  await expect(watch(page)).toBeEnabled();
  // The log only renders entries near the viewport.
  await page.getByRole("region", { name: "대화" }).hover();
  // Scrolls up 300 pixels a round until the first turn is rendered. A repeated request that
  // counted as a new turn would show up as 2턴, so that must be absent at the same time.
  await expect(async () => {
    await expect(page.getByText("2턴", { exact: true })).toHaveCount(0);
    await page.mouse.wheel(0, -300);
    await expect(page.getByText("1턴", { exact: true })).toHaveCount(1, { timeout: 500 });
  }).toPass();
});

test("a turn continues after the player leaves", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 8 }, game: { nextDice: [20] } });
  const page = await openSignedIn("/arpg/starlight-chronicle/cards");
  const card = page.getByText("단비", { exact: true });
  await card.click();
  await enterGame(page);
  await watch(page).click();
  // Leaving is only meaningful once the turn has started.
  await expect(page.getByRole("region", { name: "대화" }).getByText("1턴")).toBeVisible();
  await button(page, "뒤로 가기").click();
  await expect(watch(page)).toBeHidden();
  // The content warning isn't confirmed again on this return.
  await card.click();
  await expect(page.getByText("20 → 성공!")).toBeVisible();
  await expect(watch(page)).toBeEnabled();
});

test("a failed turn can be retried", async ({ openSignedIn, backend }) => {
  // The fault applies once, so the retry gets a proper answer.
  const fault = { statusCode: 500, message: "끊김", isHalfway: true, times: 1 };
  await backend.operate({ answers: { speed: 50, faults: [fault] } });
  const page = await openSignedIn("/arpg/starlight-chronicle/card-seori");
  await enterGame(page);
  await watch(page).click();
  // The whole button must be in view without any scrolling by the test.
  await expect(button(page, "다시 시도하기")).toBeInViewport({ ratio: 1 });
  await button(page, "다시 시도하기").click();
  await expect(page.getByText("11턴", { exact: true })).toBeVisible();
  await expect(button(page, "다시 시도하기")).toBeHidden();
});

test.describe("after a death", () => {
  // Applies to this group only, so the other tests keep a living hero.
  test.use({ scenario: "deadHero" });

  test("the player can respawn; maintenance closes the game", async ({ openSignedIn, backend }) => {
    await backend.operate({ answers: { speed: 50 } });
    const page = await openSignedIn(GAME);
    await enterGame(page);
    await expect(watch(page)).toBeDisabled();
    await button(page, /^부활/).click();
    await expect(page.getByText("부활 성공!")).toBeVisible();
    await expect(watch(page)).toBeEnabled();
    // Set while the game is open, which has to close without a reload.
    await backend.operate({ game: { maintenance: { android: true, ios: false } } });
    await expect(page.getByText("시스템 점검 중")).toBeVisible();
    await expect(watch(page)).toBeHidden();
  });

  test("a respawn without acknowledgement is shown after the timeout and charged once", async ({
    openSignedIn,
    backend,
    context,
  }) => {
    await backend.operate({ answers: { speed: 50 } });
    // A second client reads the balance from the backend, independent of what the page displays.
    const device = await openDevice(backend, "/v3/chats", { chatId: "chat-winter-duke" });
    const balance = await device.getBalance();
    const connection = await addConnectionFaults(context);
    const page = await openSignedIn(GAME);
    await enterGame(page);
    // Limits the fault to the respawn, so other requests of the game keep working.
    connection.requests = "respawn";
    connection.next = "mute";
    await button(page, /^부활/).click();
    // Leaves room for the app's own timeout, which must pass before the result is shown.
    await expect(page.getByText("부활 성공!")).toBeVisible({ timeout: 15_000 });
    await expect(watch(page)).toBeEnabled();
    // A respawn that was sent again and charged again would lower the balance by twice the cost.
    expect(await device.getBalance()).toBe(balance - ARPG_PEBBIT_COST.RESPAWN);
    device.close();
  });
});

test("a lost connection shows a notice with a button to reconnect", async ({ openSignedIn, context }) => {
  let isCut = false;
  const connections = new Set<WebSocketRoute>();
  await context.routeWebSocket(/socket\.io/, (connection) => {
    // While the connection is cut, each new attempt is closed at once, so the app can't recover by
    // itself.
    if (isCut) return void connection.close();
    connections.add(connection);
    // A routed socket doesn't reach the server unless it is connected explicitly.
    connection.connectToServer();
  });
  // Socket.IO can also run over plain HTTP requests, which the socket route doesn't catch.
  await context.route(/socket\.io/, (route) => (isCut ? route.abort() : route.continue()));
  const page = await openSignedIn(GAME);
  await enterGame(page);
  await expect(watch(page)).toBeEnabled();
  // Must come before the closing, or an automatic reconnect could slip through in between.
  isCut = true;
  for (const connection of connections) await connection.close();
  await expect(page.getByText("연결이 끊겼어요")).toBeVisible();
  await expect(watch(page)).toBeDisabled();
  isCut = false;
  await button(page, "다시 연결").click();
  await expect(watch(page)).toBeEnabled();
  await expect(page.getByText("연결이 끊겼어요")).toBeHidden();
});
