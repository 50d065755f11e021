/*
 * Checks that a chat list stays where its reader left it while messages arrive that the page
 * missed or that others sent. A second device, opened from the backend and not in the browser,
 * writes the messages, so it goes on talking while the browser context is cut off. The tests share
 * one order: fill the room, open the page, scroll up, take the position, cause the disturbance,
 * then compare the position with the first one. Where the connection is cut, a button that turns
 * disabled and then enabled again marks the loss and the return.
 */
import type { Page } from "@playwright/test";
import { addConnectionFaults } from "./connectionFaults";
import { openDevice } from "./openDevice";
import { test as partyTest } from "./party";
import { expect, test } from "./test";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getList = (page: Page) => page.getByRole("region", { name: "대화" });

/** Topmost visible text and its position. */
const getScrollPosition = (page: Page) =>
  getList(page).evaluate((list) => {
    const { top } = list.getBoundingClientRect();
    // Leaves with more than 12 characters are taken, which passes over short labels; "1번째 밤, 난로에
    // 장작을 넣는다" has 18 and counts.
    const texts = [...list.querySelectorAll<HTMLElement>("*")].filter(
      (element) => element.childElementCount === 0 && (element.textContent ?? "").length > 12,
    );
    const first = texts.find((element) => element.getBoundingClientRect().top > top + 20);
    return { text: first?.textContent, y: Math.round(first?.getBoundingClientRect().top ?? 0) };
  });

async function scrollUp(page: Page, distance: number) {
  // The wheel acts on what lies under the mouse, so the pointer must be over the list first.
  await getList(page).hover();
  // Wheel steps are whole, so the way is rounded up to a multiple of 600: 2000 takes four steps
  // (2400), and -4000 takes seven downwards (4200).
  for (let gone = 0; gone < Math.abs(distance); gone += 600) {
    await page.mouse.wheel(0, -600 * Math.sign(distance));
    await page.waitForTimeout(120);
  }
  await page.waitForTimeout(700);
}

for (const [kind, { address, namespace, chatId }] of Object.entries({
  story: {
    address: "/episode-chat/winter-duke/chat-winter-duke",
    namespace: "/v3/chats",
    chatId: "chat-winter-duke",
  },
  character: {
    address: "/single-character-chat/cassian/character-chat-cassian",
    namespace: "/v1/character/chats",
    chatId: "character-chat-cassian",
  },
}))
  test(`after a lost connection, a ${kind}'s room loads missed messages and keeps the scroll position`, async ({
    openSignedIn,
    context,
    backend,
  }) => {
    await backend.operate({ answers: { speed: 100 } });
    const device = await openDevice(backend, namespace, { chatId });
    for (let turn = 1; turn <= 8; turn += 1) await device.say(`${turn}번째 밤, 난로에 장작을 넣는다`);
    const connection = await addConnectionFaults(context);
    const page = await openSignedIn(address);
    await expect(button(page, "이어서 진행")).toBeEnabled();
    await scrollUp(page, 2000);
    const position = await getScrollPosition(page);

    connection.setDown(true);
    // Waits until the page has noticed the loss, so that the next two messages are really missed
    // and must be loaded later.
    await expect(button(page, "이어서 진행")).toBeDisabled();
    for (const time of ["아침", "낮"]) await device.say(`다음 ${time}, 창문을 연다`);
    connection.setDown(false);
    await expect(button(page, "이어서 진행")).toBeEnabled();
    // The comparison below looks once and doesn't retry, so a late jump gets a second to show
    // itself.
    await page.waitForTimeout(1000);
    expect(await getScrollPosition(page)).toEqual(position);
    await scrollUp(page, -4000);
    await expect(getList(page).getByText("다음 낮, 창문을 연다")).toBeInViewport();
    await expect(getList(page).getByText("다음 아침, 창문을 연다")).toBeAttached();
    device.close();
  });

partyTest(
  "after a lost connection, a party loads missed messages and keeps the scroll position",
  async ({ backend, party: { partyChatId, guest } }) => {
    const { page, context } = guest;
    const host = await openDevice(backend, "/party-chats", { partyChatId });
    for (let night = 1; night <= 44; night += 1) await host.talk(`${night}번째 밤, 등대에 불을 켠다`);
    const connection = await addConnectionFaults(context);
    await guest.enter();
    // The draft is typed before the cut and sent only at the end, so the send button can show the
    // connection's state meanwhile.
    await guest.input.fill("나도 갈게");
    await expect(button(page, "보내기")).toBeEnabled();
    await scrollUp(page, 1800);
    const position = await getScrollPosition(page);

    connection.setDown(true);
    await expect(button(page, "보내기")).toBeDisabled();
    await host.talk("아침, 바다를 본다");
    connection.setDown(false);
    await expect(button(page, "보내기")).toBeEnabled();
    await page.waitForTimeout(1000);
    expect(await getScrollPosition(page)).toEqual(position);

    // Only the user's own messages scroll the list.
    await host.talk("저녁, 등대로 돌아간다");
    await page.waitForTimeout(1000);
    expect(await getScrollPosition(page)).toEqual(position);
    await button(page, "보내기").click();
    await expect(getList(page).getByText("나도 갈게")).toBeInViewport();
    await expect(getList(page).getByText("아침, 바다를 본다")).toBeAttached();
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
    const position = await getScrollPosition(page);
    const failure = { statusCode: 500, message: "잉크가 떨어졌어요", isHalfway: true, times: 1 };
    // Set after the room is filled, so that the single fault falls on the answer that "proceed"
    // asks for.
    await backend.operate({ answers: { speed: 30, faults: [failure] } });
    await host.ask("proceed");
    await expect(page.getByText(failure.message)).toBeVisible();
    await page.waitForTimeout(1000);
    expect(await getScrollPosition(page)).toEqual(position);
    host.close();
  },
);
