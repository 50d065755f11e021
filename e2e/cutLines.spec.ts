/*
 * Checks that chat rooms catch up after a lost connection without moving someone who is reading
 * older messages. A second client talks in the same room while the browser's sockets, its network
 * or both are down. The tests scroll up, note the topmost text and its position, let something
 * happen below, and compare. Where messages were missed, they also walk up the list to prove that
 * it has no gap. Line faults are installed before the room is opened.
 */
import type { BrowserContext, Page } from "@playwright/test";
import { addLineFaults } from "./lostLines";
import { openDevice } from "./openDevice";
import { test as partyTest } from "./party";
import { expect, test } from "./test";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getList = (page: Page) => page.getByRole("region", { name: "대화" });

/** The text that stands highest in view, and where. */
const findPlace = (page: Page) =>
  getList(page).evaluate((list) => {
    const { top } = list.getBoundingClientRect();
    // Takes only elements without children, so a text isn't counted again through its containers,
    // and only texts above 12 characters, which leaves out short labels.
    const texts = [...list.querySelectorAll<HTMLElement>("*")].filter(
      (element) => element.childElementCount === 0 && (element.textContent ?? "").length > 12,
    );
    // Skips texts that start above or within 20 pixels of the upper edge, as these may be partly
    // cut off.
    const first = texts.find((element) => element.getBoundingClientRect().top > top + 20);
    // Whole pixels keep tiny layout differences from failing the comparison.
    return { text: first?.textContent, y: Math.round(first?.getBoundingClientRect().top ?? 0) };
  });

/** The network is there before the rooms' lines are: whatever reads its data anew does it now. */
async function comeBack(context: BrowserContext) {
  await context.setOffline(false);
  await new Promise((resolve) => setTimeout(resolve, 1000));
}

/**
 * Scrolls in turns of 600, so 3000 takes five and 1800 takes three. The pauses give older messages
 * time to load, and the last one lets the list settle before a place is noted.
 */
async function scrollUp(page: Page, distance: number) {
  await getList(page).hover();
  for (let gone = 0; gone < distance; gone += 600) {
    await page.mouse.wheel(0, -600);
    await page.waitForTimeout(120);
  }
  await page.waitForTimeout(700);
}

/** Texts that are met on the way up from the newest message. */
async function readUp(page: Page, pattern: RegExp, count: number) {
  // A set drops texts met in several views and keeps the order of first sight, so the result runs
  // from newest to oldest.
  const found = new Set<string>();
  const list = getList(page);
  await list.hover();
  // Goes to the very end first, since the reader is usually far up when this is called.
  for (let step = 0; step < 40; step += 1) await page.mouse.wheel(0, 5000);
  await page.waitForTimeout(500);
  // On a busy machine older pages take their time.
  for (const end = Date.now() + 40_000; found.size < count && Date.now() < end; ) {
    // Rows out of sight may still stand where they were.
    const texts = await list.getByText(pattern).evaluateAll((elements) => {
      // With no match there is no region to measure. The empty rectangle then stands in, and the
      // list of texts is empty too.
      const { top, bottom } = elements[0]?.closest("[role=region]")?.getBoundingClientRect() ?? new DOMRect();
      return elements
        .map((element) => ({ text: element.textContent ?? "", y: element.getBoundingClientRect().y }))
        .filter(({ y }) => y > top && y < bottom)
        .sort((a, b) => b.y - a.y)
        .map(({ text }) => text);
    });
    for (const text of texts) found.add(text);
    // Turns of a wheel could add up to more than a view, and leave texts unread.
    await list.evaluate(async (element) => {
      const scroller = [...element.querySelectorAll("*")].find(
        (each) => getComputedStyle(each).overflowY === "auto",
      );
      scroller?.scrollBy(0, -200);
      await new Promise((resolve) => setTimeout(resolve, 60));
    });
  }
  // May hold more than count, because a whole view is added at a time, or fewer when the time runs
  // out. Callers cut it to the length they compare.
  return [...found];
}

for (const [kind, { address, namespace, chatId, missedTurns }] of Object.entries({
  story: {
    address: "/episode-chat/winter-duke/chat-winter-duke",
    namespace: "/v3/chats",
    chatId: "chat-winter-duke",
    missedTurns: 20,
  },
  character: {
    address: "/single-character-chat/cassian/character-chat-cassian",
    namespace: "/v1/character/chats",
    chatId: "character-chat-cassian",
    missedTurns: 2,
  },
}))
  test(`behind a cut line a ${kind}'s room sells nothing, then has all and leaves the reader where they were`, async ({
    openSignedIn,
    context,
    backend,
  }) => {
    await backend.operate({ storyteller: { speed: 100 } });
    const device = await openDevice(backend, namespace, { chatId });
    // Fills the room with enough messages to scroll far up.
    for (let turn = 1; turn <= 11; turn += 1) await device.say(`${turn}번째 밤, 난로에 장작을 넣는다`);
    const line = await addLineFaults(context);
    // The room reads its messages before it hears of new ones.
    line.setDown(true);
    const page = await openSignedIn(address);
    await expect(page.getByText("11번째 밤, 난로에 장작을 넣는다")).toBeVisible();
    // Said while the line is down and after the page has read its messages, so the room can only
    // learn of it by catching up.
    await device.say("12번째 밤, 난로에 장작을 넣는다");
    line.setDown(false);
    await expect(button(page, "이어서 진행")).toBeEnabled();
    await expect(page.getByText("12번째 밤, 난로에 장작을 넣는다")).toBeVisible();
    await scrollUp(page, 3000);
    const place = await findPlace(page);

    await context.setOffline(true);
    line.setDown(true);
    for (let turn = 1; turn <= missedTurns; turn += 1) await device.say(`${turn}번째 아침, 창문을 연다`);
    // Read after the other client's last turn. Any later difference would come from the returning
    // page.
    const balance = await device.getBalance();
    await comeBack(context);
    // Set after comeBack, so that reads made when the network returned don't use up the three
    // failures. The catching up that follows the line's return meets them instead.
    await backend.operate({ faults: [{ path: `/${chatId}/messages`, status: 503, times: 3 }] });
    line.setDown(false);
    // The button has to stay disabled while messages are still missing, and becomes usable once
    // the reads succeed.
    await expect(button(page, "이어서 진행")).toBeDisabled();
    await expect(button(page, "이어서 진행")).toBeEnabled();
    expect(await findPlace(page)).toEqual(place);
    expect(await device.getBalance()).toBe(balance);

    // Nothing is missing between what was said before and now.
    const said = await readUp(page, /^\d+번째 (밤|아침)/, missedTurns + 2);
    expect(said.slice(0, missedTurns + 2)).toEqual([
      ...Array.from(
        { length: missedTurns },
        (_turn, index) => `${missedTurns - index}번째 아침, 창문을 연다`,
      ),
      ...[12, 11].map((turn) => `${turn}번째 밤, 난로에 장작을 넣는다`),
    ]);
    device.close();
  });

test("an answer asked for elsewhere, or written behind a cut line, leaves those who read older messages where they are", async ({
  openSignedIn,
  context,
  backend,
}) => {
  await backend.operate({ storyteller: { speed: 100 } });
  const room = { chatId: "chat-winter-duke" };
  const device = await openDevice(backend, "/v3/chats", room);
  for (let turn = 1; turn <= 8; turn += 1) await device.say(`${turn}번째 밤, 난로에 장작을 넣는다`);
  const line = await addLineFaults(context);
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await expect(button(page, "이어서 진행")).toBeEnabled();

  // What another window of theirs asks for isn't brought into view.
  await scrollUp(page, 3000);
  const placeBefore = await findPlace(page);
  await device.say("다른 창에서 창문을 연다");
  // Nothing visible marks the end of a move that shouldn't happen, so the test gives it a second
  // to show itself.
  await page.waitForTimeout(1000);
  expect(await findPlace(page)).toEqual(placeBefore);

  // The answer has to be unfinished both when the line is cut and after it returns. The hidden
  // continue button at the end confirms that it is.
  await backend.operate({ storyteller: { speed: 0.2 } });
  await page.getByLabel("메시지", { exact: true }).fill("문을 연다");
  await button(page, "보내기").click();
  await expect(button(page, "생성 중단")).toBeVisible();
  await page.waitForTimeout(3000);
  // Sending may have moved the list, so the reader scrolls up again and a new place is noted.
  await scrollUp(page, 3000);
  const place = await findPlace(page);

  await context.setOffline(true);
  line.setDown(true);
  await expect(page.getByText("연결이 끊겼어요")).toBeVisible();
  await page.waitForTimeout(2000);
  // Set before the line returns, so that the delay applies from the start of the new connection.
  line.answerDelayMs = 800;
  line.setDown(false);
  await context.setOffline(false);
  await expect.poll(() => line.lines.size).toBe(1);
  await page.waitForTimeout(2500);
  expect(await findPlace(page)).toEqual(place);
  await expect(button(page, "이어서 진행")).toBeHidden();
  device.close();
});

partyTest(
  "behind a cut line a party's room keeps its place, and has all that was said meanwhile",
  async ({ backend, party: { partyChatId, guest } }) => {
    const { page, context } = guest;
    const host = await openDevice(backend, "/party-chats", { partyChatId });
    for (let night = 1; night <= 44; night += 1) await host.talk(`${night}번째 밤, 등대에 불을 켠다`);
    const line = await addLineFaults(context);
    // The room reads its messages before it hears of new ones.
    line.setDown(true);
    await guest.enter();
    await expect(page.getByText("44번째 밤, 등대에 불을 켠다")).toBeVisible();
    await host.talk("45번째 밤, 등대에 불을 켠다");
    line.setDown(false);
    await expect(page.getByText("45번째 밤, 등대에 불을 켠다")).toBeVisible();
    // An empty field could disable the send button by itself. With a draft in it, the button's
    // state tells whether the room is ready.
    await guest.input.fill("나도 갈게");
    await expect(button(page, "보내기")).toBeEnabled();
    await scrollUp(page, 1800);
    const place = await findPlace(page);

    await context.setOffline(true);
    line.setDown(true);
    for (let day = 1; day <= 40; day += 1) await host.talk(`${day}번째 아침, 바다를 본다`);
    await comeBack(context);
    await backend.operate({ faults: [{ path: `/${partyChatId}/messages`, status: 503, times: 3 }] });
    line.setDown(false);
    await expect(button(page, "보내기")).toBeDisabled();
    await expect(button(page, "보내기")).toBeEnabled();
    expect(await findPlace(page)).toEqual(place);

    const said = await readUp(page, /^\d+번째 (밤|아침)/, 43);
    // Forty missed mornings, then nights 45 and 44 from before the cut, newest first. One text
    // more than needed is collected.
    expect(said.slice(0, 42)).toEqual([
      ...Array.from({ length: 40 }, (_day, index) => `${40 - index}번째 아침, 바다를 본다`),
      ...[45, 44].map((night) => `${night}번째 밤, 등대에 불을 켠다`),
    ]);
    host.close();
  },
);

partyTest(
  "a party's answer that fails leaves those who read older messages where they are",
  async ({ backend, party: { partyChatId, guest } }) => {
    const { page } = guest;
    const host = await openDevice(backend, "/party-chats", { partyChatId });
    for (let night = 1; night <= 45; night += 1) await host.talk(`${night}번째 밤, 등대에 불을 켠다`);
    await host.ask("startPartyChat");
    await host.ask("sendPlayingMessage", { message: "등대의 문을 연다" });
    await guest.enter();
    await scrollUp(page, 1800);
    const place = await findPlace(page);
    const failure = { statusCode: 500, message: "잉크가 떨어졌어요", isHalfway: true, times: 1 };
    // The fault is set only now and applies once, so the start and the message before it go
    // through and the answer to "proceed" fails halfway.
    await backend.operate({ storyteller: { speed: 30, faults: [failure] } });
    await host.ask("proceed");
    await expect(page.getByText(failure.message)).toBeVisible();
    await page.waitForTimeout(1000);
    expect(await findPlace(page)).toEqual(place);
    host.close();
  },
);

partyTest(
  "who reads older messages of a party stays there until they write in this window",
  async ({ backend, party: { partyChatId, guest } }) => {
    const { page } = guest;
    const device = await openDevice(backend, "/party-chats", { partyChatId }, "user-haneul");
    for (let night = 1; night <= 45; night += 1) await device.talk(`${night}번째 밤, 등대에 불을 켠다`);
    await guest.enter();
    await expect(button(page, "파티챗 시작하기")).toBeHidden();
    await scrollUp(page, 1800);
    const place = await findPlace(page);
    // A message sent from another device must not move this window. Only guest.send below, which
    // writes here, brings the list to its end.
    await device.ask("sendUserTalkMessage", { message: "다른 기기에서 왔어요", requestId: "elsewhere" });
    await page.waitForTimeout(1000);
    expect(await findPlace(page)).toEqual(place);
    await guest.send("이제 여기 있어요");
    await expect(getList(page).getByText("이제 여기 있어요")).toBeInViewport();
    device.close();
  },
);
