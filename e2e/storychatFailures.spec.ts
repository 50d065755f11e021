/*
 * Checks what becomes of a message or a running answer when something fails: too low a balance, a
 * lost connection, an empty list of models or a refused edit. HTTP faults come from
 * backend.operate, while watchSockets puts the test between app and server, where it can close the
 * newest socket, hold back the server's messages or send packets in its place. The tests then look
 * at whether the text is back in the input and whether the list shows the message once.
 */
import type { Page, WebSocketRoute } from "@playwright/test";
import { expect, test } from "./test";

const ROOM = "/episode-chat/winter-duke/chat-winter-duke";
const MINE = "촛대를 들고 탑으로 올라간다";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getInput = (page: Page) => page.getByLabel("메시지", { exact: true });
const expectReady = (page: Page) => expect(button(page, "이어서 진행")).toBeEnabled();

async function send(page: Page, text: string) {
  await getInput(page).fill(text);
  await button(page, "보내기").click();
}

test("a message without enough pebbits returns to the input and keeps the versions of the last answer", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 8 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await button(page, "다른 답변 받기").click();
  await expect(page.getByText("답변 비교 2/2")).toBeVisible();

  // Only one answer is refused with 402, so the same message goes through when it is sent again
  // below.
  await backend.operate({ answers: { faults: [{ statusCode: 402, message: "", times: 1 }] } });
  await send(page, MINE);
  await expect(page.getByText("페빗가 부족합니다.")).toBeVisible();
  const store = page.getByText("페빗 충전하기");
  await expect(store).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(store).toBeHidden();
  await expect(getInput(page)).toHaveValue(MINE);
  await expect(page.getByText("답변 비교 2/2")).toBeVisible();

  // Two quick presses count as one.
  await page.waitForTimeout(500);
  await button(page, "보내기").click();
  await expectReady(page);
  // The counter belonged to the previous answer and goes away once a newer one follows.
  await expect(page.getByText("답변 비교 2/2")).toBeHidden();
});

/** The room's sockets, newest last. A muted one receives nothing from the server. */
async function watchSockets(page: Page) {
  // The handlers read isMute for each message, so a test can switch it at any time, for sockets
  // already open as well as later ones.
  const watched = { sockets: [] as WebSocketRoute[], isMute: false };
  await page.routeWebSocket(/socket\.io/, (socket) => {
    watched.sockets.push(socket);
    const server = socket.connectToServer();
    // Only this direction is intercepted: what the app sends still reaches the server while muted.
    server.onMessage((message) => {
      if (!watched.isMute) socket.send(message);
    });
  });
  return watched;
}

test("a message whose confirmation was lost isn't offered again; a disconnected room shows a notice", async ({
  openSignedIn,
  context,
  page,
}) => {
  const watched = await watchSockets(page);
  await openSignedIn(ROOM);
  await expectReady(page);
  // The server receives the message, but its confirmation never arrives. After 300 ms the muting
  // ends, before the socket closes, so that the next connection works normally.
  watched.isMute = true;
  await send(page, MINE);
  await page.waitForTimeout(300);
  watched.isMute = false;
  await watched.sockets.at(-1)?.close();
  await expect(page.getByText(MINE)).toHaveCount(1);
  await expectReady(page);
  // Checked again after the answer, as a duplicate could appear only once the room has
  // synchronised.
  await expect(page.getByText(MINE)).toHaveCount(1);
  await expect(getInput(page)).toHaveValue("");

  // 41 is Socket.IO's disconnect packet for a namespace. The WebSocket stays open, and the client
  // doesn't reconnect by itself after it, so the room has to offer that.
  watched.sockets.at(-1)?.send("41/v3/chats,");
  await page.getByText("다시 연결").click();
  await expectReady(page);

  // The app also reconnects when the device is online again.
  watched.sockets.at(-1)?.send("41/v3/chats,");
  await expect(page.getByText("다시 연결")).toBeVisible();
  // Going offline and back makes the browser fire its online event.
  await context.setOffline(true);
  await context.setOffline(false);
  await expectReady(page);
  await expect(page.getByText("다시 연결")).toBeHidden();
});

test("a message returns to the input when its answer fails after a lost connection, but not after leaving the room", async ({
  openSignedIn,
  page,
  backend,
}) => {
  const watched = await watchSockets(page);
  // So slow that the answer is still running when the socket closes and the failure is sent.
  await backend.operate({ answers: { speed: 0.1 } });
  await openSignedIn(ROOM);
  await expectReady(page);
  await send(page, MINE);
  await expect(page.getByText(MINE)).toBeVisible();
  await watched.sockets.at(-1)?.close();
  // The room is connected again and the answer still runs, so it can be stopped but not continued,
  // and the message isn't back in the input yet.
  await expect(button(page, "이어서 진행")).toBeDisabled();
  await expect(button(page, "생성 중단")).toBeEnabled();
  await expect(getInput(page)).toHaveValue("");
  const failure = { result: "fail", error: { statusCode: 500, message: "답변을 쓰지 못했어요" } };
  // An event packet in the server's place, which the app can't tell from a real one.
  watched.sockets.at(-1)?.send(`42/v3/chats,${JSON.stringify(["generationError", failure])}`);
  await expect(page.getByText(failure.error.message)).toBeVisible();
  await expect(getInput(page)).toHaveValue(MINE);

  await page.goto("/episode-chat/class-3-7/chat-class-3-7");
  await expectReady(page);
  watched.isMute = true;
  await send(page, MINE);
  await button(page, "뒤로 가기").click();
  await expect(getInput(page)).toBeHidden();
  // Time for a late notice about the missing confirmation, which must not follow the user out of
  // the room.
  await page.waitForTimeout(300);
  await expect(page.getByText("연결이 불안정해요")).toBeHidden();
  watched.isMute = false;
  await page.goto("/episode-chat/class-3-7/chat-class-3-7");
  // The server did get the message although its confirmation was muted, so it is in the list and
  // not in the input.
  await expect(page.getByText(MINE)).toHaveCount(1);
  await expect(getInput(page)).toHaveValue("");
});

test("a story without a chat model can be left", async ({ openSignedIn, backend }) => {
  // A successful response with an empty list, not a failed request.
  const body = { data: { models: [] } };
  await backend.operate({ faults: [{ path: "/v3/chat-models", status: 200, body }] });
  const page = await openSignedIn(ROOM);
  await expect(button(page, "이전 페이지")).toBeVisible();
  await backend.operate({ faults: [] });
  await button(page, "새로고침").click();
  await expectReady(page);
});

test("an interrupted answer leaves no gap when the room opens offline", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 0.1 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await send(page, MINE);
  await expect(page.getByText("AI가 세계관을 불러오는 중…")).toBeVisible();
  // Time until the room is written to the cache.
  await page.waitForTimeout(1500);
  // New sockets close at once and HTTP answers lag by 20 seconds, so the room opens from its
  // cache. The text before the interrupted answer has to be in view, not an empty space.
  await page.routeWebSocket(/socket\.io/, (socket) => void socket.close());
  await backend.operate({ faults: [{ path: "/api/gen/", delayMs: 20_000 }] });
  await page.goto(ROOM);
  await expect(page.getByText("우리는 곰 곁에 앉아 숨을 맞췄다.").last()).toBeInViewport();
});

test("an edited message stays in the input until it is saved", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn(ROOM);
  const list = page.getByRole("region", { name: "대화" });
  await expectReady(page);
  await send(page, MINE);
  await expectReady(page);
  // Unsent text in the input makes the app ask before the edited message replaces it.
  await getInput(page).fill("쓰다 만 말");
  await list.getByText(MINE).click({ button: "right" });
  await page.getByRole("menuitem", { name: /^수정/ }).click();
  await button(page, "확인").click();
  await getInput(page).fill("촛불을 끈다");
  // The method limits the fault to saving the edit, and it fails once, so the second press
  // succeeds.
  await backend.operate({ faults: [{ path: "/messages/", method: "PATCH", status: 400, times: 1 }] });
  await button(page, "수정 완료").click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(getInput(page)).toHaveValue("촛불을 끈다");

  await button(page, "수정 완료").click();
  await expect(list.getByText("촛불을 끈다")).toBeVisible();
  // The input ends up empty: the unsent text from before the edit doesn't come back.
  await expect(getInput(page)).toHaveValue("");
});
