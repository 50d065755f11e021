import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const ROOM = "/episode-chat/winter-duke/chat-winter-duke";
const MINE = "촛대를 들고 탑으로 올라간다";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getInput = (page: Page) => page.getByLabel("메시지", { exact: true });
const expectReady = (page: Page) =>
  expect(page.getByRole("button", { name: /^(보내기|이어서 진행)$/ })).toBeEnabled();

test("a version that was paid for is the one on screen; an older one that was chosen stays so", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ storyteller: { speed: 20 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await button(page, "다른 답변 받기").click();
  await page.getByText("답변 비교 2/2").click();
  await page.getByText("답변 1", { exact: true }).click();
  await expect(page.getByText("답변 비교 1/2")).toBeVisible();

  await page.reload();
  await expectReady(page);
  await expect(page.getByText("답변 비교 1/2")).toBeVisible();

  await backend.operate({ storyteller: { faults: [{ statusCode: 500, message: "쉬는 중", times: 1 }] } });
  await button(page, "다른 답변 받기").click();
  await expect(page.getByText("쉬는 중")).toBeVisible();
  await expect(page.getByText("답변 비교 1/2")).toBeVisible();
  await button(page, "다른 답변 받기").click();
  await expect(page.getByText("답변 비교 3/3")).toBeVisible();
});

test("no floating button lies over what can be done with the newest answer", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ storyteller: { speed: 20 } });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await button(page, "추천답변").click();
  for (const text of ["걷는다", "창가에 앉는다"]) {
    await getInput(page).fill(text);
    await button(page, "보내기").click();
    await expect(button(page, "생성 중단")).toBeVisible();
    await expectReady(page);
  }
  const reroll = button(page, "다른 답변 받기");
  await expect(async () => {
    const isFree = await reroll.evaluate((icon) => {
      const { left, top, width, height } = icon.getBoundingClientRect();
      return icon.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    });
    expect(isFree).toBe(true);
  }).toPass({ timeout: 5000 });
});

test("an edit outlives a reload, beside the draft, and is saved once the line is back", async ({
  openSignedIn,
  page,
  backend,
}) => {
  const startEdit = async () => {
    await page.getByText("맨 끝에 작은 글씨가 더 있었다.").click({ button: "right" });
    await page.getByRole("menuitem", { name: "수정", exact: true }).click();
  };
  await openSignedIn("/episode-chat/gate-janitor/chat-gate-janitor");
  await expectReady(page);
  await startEdit();
  await expect(getInput(page)).not.toHaveValue("");

  // Where nothing was changed there is nothing to take up.
  await page.reload();
  await expectReady(page);
  await expect(getInput(page)).toHaveValue("");

  await startEdit();
  await getInput(page).fill("새로 고친 장면");
  await page.reload();
  await expect(button(page, "수정 완료")).toBeVisible();
  await expect(getInput(page)).toHaveValue("새로 고친 장면");

  await backend.operate({ faults: [{ path: "/messages/", method: "PATCH", delayMs: 5000, status: 503 }] });
  await button(page, "수정 완료").click();
  await expect(getInput(page)).toHaveValue("");
  await getInput(page).fill(MINE);
  await page.reload();
  await backend.operate({ faults: [] });
  await expect(page.getByText("새로 고친 장면")).toBeVisible();
  await expect(getInput(page)).toHaveValue(MINE);
});

test("two windows write into one room, and what the closed one held isn't lost", async ({
  openSignedIn,
  context,
  backend,
}) => {
  await backend.operate({ storyteller: { speed: 20 } });
  const first = await openSignedIn(ROOM);
  await expectReady(first);
  await getInput(first).fill(MINE);
  // Such a window begins with a copy of the first one's memory, as a duplicated tab does.
  const opened = context.waitForEvent("page");
  await first.evaluate(() => void window.open(location.href));
  const second = await opened;
  await expectReady(second);
  await expect(getInput(second)).toHaveValue("");
  await getInput(second).fill("집사를 부른다");
  await first.reload();
  await expectReady(first);
  await expect(getInput(first)).toHaveValue(MINE);

  await first.close();
  await second.reload();
  await expectReady(second);
  await expect(getInput(second)).toHaveValue("집사를 부른다");
  await button(second, "보내기").click();
  await expect(getInput(second)).toHaveValue("");
  await expectReady(second);
  await second.reload();
  await expect(getInput(second)).toHaveValue(MINE);
});

test("a text that two windows went on with is sent once", async ({ openSignedIn, context, backend }) => {
  await backend.operate({ storyteller: { speed: 20 } });
  const first = await openSignedIn(ROOM);
  await expectReady(first);
  await getInput(first).fill(MINE);
  // A window that is being loaded anew looks closed to one that starts just then.
  await first.goto("about:blank");
  const second = await context.newPage();
  for (const page of [second, first]) {
    await page.goto(new URL(ROOM, backend.url).href);
    await expectReady(page);
    await expect(getInput(page)).toHaveValue(MINE);
  }
  await getInput(first).fill(`${MINE} 첫째`);
  await getInput(second).fill(`${MINE} 둘째`);
  await button(first, "보내기").click();
  await expect(first.getByText(`${MINE} 첫째`)).toBeVisible();
  await expectReady(first);
  await expect(async () => {
    if (await getInput(second).inputValue()) await button(second, "보내기").click({ timeout: 1000 });
    await expect(getInput(second)).toHaveValue("", { timeout: 1000 });
  }).toPass();
  await expectReady(second);
  await second.reload();
  await expect(second.getByText("둘째", { exact: true })).toBeVisible();
  await expect(second.getByText(MINE)).toHaveCount(1);
});

test("a message is written and paid by the mode that was chosen just before", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({
    storyteller: { speed: 20 },
    faults: [{ path: "/v3/chats/chat-winter-duke", method: "PATCH", delayMs: 800 }],
  });
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await getInput(page).fill(MINE);
  await page.getByRole("button", { name: /^여울/ }).click();
  await page.getByText("산들", { exact: true }).click();
  await button(page, "보내기").click();
  await expect(page.getByText(MINE)).toBeVisible();
  await expectReady(page);
  await expect(button(page, "산들")).toBeVisible();
  const { accessToken } = await backend.signIn();
  const headers = { Authorization: `Bearer ${accessToken}` };
  const answer = await page.request.get(`${backend.url}/api/gen/v3/chats/chat-winter-duke/messages?limit=1`, {
    headers,
  });
  expect((await answer.json()).data.messages[0]).toMatchObject({
    chatModelId: "breeze",
    cashUsage: { total: 0 },
  });
});

test("a room shows what is done to it elsewhere, and sells nothing at a price that didn't stand there", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ storyteller: { speed: 20 } });
  const { accessToken } = await backend.signIn();
  const send = async (method: string, path: string, data?: object) => {
    const headers = { Authorization: `Bearer ${accessToken}` };
    const answer = await page.request.fetch(`${backend.url}/api${path}`, { method, headers, data });
    return (await answer.json()).data;
  };
  const chat = "/gen/v3/chats/chat-winter-duke";
  const getBalance = async () => (await send("GET", "/cash/cash")).quantity;
  const page = await openSignedIn(ROOM);
  await expectReady(page);
  await expect(page.getByRole("button", { name: /^여울.*15개/ })).toBeVisible();

  const { messages } = await send("GET", `${chat}/messages?limit=2`);
  const offers = button(page, "상황별 이미지 생성");
  const offered = await offers.count();
  const picture = { chatId: "chat-winter-duke", messageId: messages[0]._id, type: "story" };
  await send("POST", "/gen/situation-images/generate", picture);
  await expect(offers).toHaveCount(offered - 1);
  await send("PATCH", `${chat}/messages/${messages[1]._id}`, { message: "다른 창에서 고친 말" });
  await expect(page.getByText("다른 창에서 고친 말")).toBeVisible();
  await send("DELETE", `${chat}/messages/${messages[1]._id}`);
  await expect(page.getByText("다른 창에서 고친 말")).toBeHidden();
  await send("PATCH", chat, { chatModelId: "comet", userNote: { content: "왼손잡이", isExtend: true } });
  await expect(page.getByRole("button", { name: /^혜성.*40개/ })).toBeVisible();

  // Only every two minutes the app asks what the operator has changed.
  const payload = { pebbitQuantity: 25 };
  await backend.operate({ flags: { "contents-fe-usernote": { isOn: true, payload } } });
  const balance = await getBalance();
  await getInput(page).fill(MINE);
  await button(page, "보내기").click();
  await expect(page.getByText("가격이 55개로 바뀌었어요")).toBeVisible();
  await expect(page.getByRole("button", { name: /^혜성.*55개/ })).toBeVisible();
  await expect(getInput(page)).toHaveValue(MINE);
  expect(await getBalance()).toBe(balance);
  await button(page, "보내기").click();
  await expect.poll(getBalance).toBe(balance - 55);
});

test("a room whose mode was withdrawn goes on with the one that takes its place", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/episode-chat/midnight-convenience/chat-midnight-convenience");
  await expectReady(page);
  await getInput(page).fill(MINE);
  await button(page, "보내기").click();
  await expect(page.getByText("삭제된 대화 모드입니다.")).toBeVisible();
  await button(page, "확인").click();
  await expect(page.getByText("대화 모드가 변경됐어요")).toBeVisible();
  await expect(getInput(page)).toHaveValue(MINE);
  await button(page, "보내기").click();
  await expect(getInput(page)).toHaveValue("");
  await expectReady(page);
  await expect(page.getByText(MINE)).toBeVisible();
});
