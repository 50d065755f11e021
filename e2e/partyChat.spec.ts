/*
 * Plays a party chat in two windows and compares what the pages show with what the backend stores
 * and charges. Before the start, members send user talk with send; start waits out the countdown
 * in both windows, and play then sends a member's first paid message. Balances and messages are
 * read with the member's own requests, so a double charge or a repeated message that a page
 * doesn't show still fails the test.
 */
import type { Page } from "@playwright/test";
import type { PartyMessage } from "../src/features/partyChat/records";
import { addConnectionFaults } from "./connectionFaults";
import { expect, type Member, test } from "./party";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const getList = (page: Page) => page.getByRole("region", { name: "대화" });

const readBalance = async ({ call }: Member) =>
  (await call<{ quantity: number }>("GET", "/cash/cash")).quantity;
const readNewest = async ({ call }: Member, partyChatId: string) =>
  (await call<{ messages: PartyMessage[] }>("GET", `/gen/party-chats/${partyChatId}/messages?limit=1`))
    .messages[0];

/** Starts the party and waits for the end of the countdown. */
async function start(host: Member, guest: Member) {
  await button(host.page, "파티챗 시작하기").click();
  await expect(host.page.getByText("잠시 후")).toBeVisible();
  // Read once, without retrying, while the countdown runs: an inert ancestor has to block the
  // field during that time.
  expect(await host.input.evaluate((field) => field.closest("[inert]") !== null)).toBe(true);
  for (const { page } of [host, guest]) {
    await expect(page.getByPlaceholder("플레이 메시지 보내기")).toBeVisible();
    await expect(page.getByText("잠시 후")).toBeHidden();
  }
}

/** Confirms the price, which is shown for the first message only. */
async function play({ page, input, send }: Member, text: string) {
  await send(text);
  await expect(page.getByText("25개 차감")).toBeVisible();
  // Stops the question about the price, so a test calls play once for a member and uses send or
  // the plain button afterwards.
  await page.getByText("다시 보지 않기").click();
  await button(page, "전송").click();
  await expect(input).toHaveValue("");
}

/** Collects requests to other hosts. */
function watchForeignRequests(page: Page, own: string) {
  const strangers: string[] = [];
  page.on("request", (request) => {
    const { protocol, origin } = new URL(request.url());
    // Addresses such as data: and blob: load nothing from a host, so just http and https are
    // compared.
    if (protocol.startsWith("http") && origin !== own) strangers.push(request.url());
  });
  // The alert(1) in FOREIGN_IMAGES would open a dialog if its handler ran, so a dialog counts as a
  // stranger too.
  page.on("dialog", (dialog) => strangers.push(dialog.message()));
  return strangers;
}

/**
 * The same foreign host once in Markdown and once in raw HTML. Neither picture may be requested
 * when the message is shown.
 */
const FOREIGN_IMAGES =
  "![봐요](http://127.0.0.1:9/who.png) <img src=http://127.0.0.1:9/a.png onerror=alert(1)>";

test("two members see the same messages and answers, once and in the same order", async ({
  backend,
  party: { partyChatId, host, guest },
}) => {
  const strangers = watchForeignRequests(host.page, backend.url);
  await guest.send("안녕하세요");
  await guest.send("거기 누구 있어요?");
  await expect(getList(host.page).getByText("누구 있어요?")).toBeInViewport();
  await expect(getList(host.page).getByText("안녕하세요")).toBeInViewport();
  await start(host, guest);
  await play(guest, `무전기를 켠다 ${FOREIGN_IMAGES}`);
  await play(host, "대답한다");
  await expect(button(host.page, "빠른 진행")).toBeDisabled();

  // Newest first: the answer, the host's line and the guest's line. Reversing them gives the order
  // on the page.
  const path = `/gen/party-chats/${partyChatId}/messages?limit=3`;
  const read = () => host.call<{ messages: PartyMessage[] }>("GET", path);
  await expect.poll(async () => (await read()).messages[0]?.role).toBe("assistant");
  // Keeps the part that the page shows as plain text: "무전기를 켠다 ![봐요](…" is cut at " !" and leaves
  // "무전기를 켠다". An answer is cut at its first line break.
  const lines = (await read()).messages.reverse().map(({ content }) => content.split(/\n| !/)[0] ?? "");
  expect(lines.slice(0, 2)).toEqual(["무전기를 켠다", "대답한다"]);
  for (const { page } of [host, guest])
    await expect
      .poll(async () => {
        const text = await getList(page).innerText();
        const indexes = lines.map((line) => text.indexOf(line));
        // The first position is compared with -1, so a line that isn't found, also -1, fails.
        // Positions 12, 40 and 77 pass; 12, 77 and 40 don't.
        const isOrdered = indexes.every((position, index) => position > (indexes[index - 1] ?? -1));
        // Splitting at a line that occurs once gives two parts; a duplicate would give three.
        return isOrdered && lines.every((line) => text.split(line).length === 2);
      })
      .toBe(true);
  expect(strangers).toEqual([]);
});

test("the host continues the story, and the room opens at its newest message", async ({
  party: { host, guest },
}) => {
  const { page } = host;
  // Enough lines to give the list something to scroll.
  for (let night = 1; night <= 17; night += 1) await guest.send(`${night}번째 밤, 등대에 불을 켠다`);
  await expect(getList(page).getByText("17번째 밤, 등대에 불을 켠다")).toBeVisible();
  await start(host, guest);
  await play(host, "등대의 문을 연다");
  await page.getByRole("switch", { name: "유저톡" }).click();
  await button(page, "빠른 진행").click();
  await button(page, "확인").click();
  await expect(button(page, "건너뛰기")).toBeVisible();
  await expect(page.getByText("이야기를 쓰고 있어요…")).toBeHidden();
  await page.waitForTimeout(2000);
  await page.reload();
  await expect(host.input).toBeVisible();
  // The rows get their heights.
  await page.waitForTimeout(1500);
  // Measures what is left below the visible part: a height of 2000 with 600 visible, scrolled to
  // 1398, leaves 2. If no element scrolls, the result is undefined and the comparison fails.
  const rest = await getList(page).evaluate((list) => {
    const scroller = [...list.querySelectorAll("*")].find(
      (element) => getComputedStyle(element).overflowY === "auto",
    );
    return scroller && scroller.scrollHeight - scroller.clientHeight - scroller.scrollTop;
  });
  expect(rest).toBeLessThan(3);
});

test("losing the connection loses no text and charges nothing twice", async ({
  party: { partyChatId, host, guest },
}) => {
  const faults = await addConnectionFaults(guest.context);
  // The fixture has already opened the room, so it is entered again now that the context has its
  // faults.
  await guest.enter();
  await start(host, guest);
  const getBalance = () => readBalance(guest);
  const balance = await getBalance();

  faults.next = "before";
  await play(guest, "무전기를 켠다");
  // play has seen the field emptied on sending; after the failure, the text has to come back, and
  // nothing may have been charged.
  await expect(guest.input).toHaveValue("무전기를 켠다");
  expect(await getBalance()).toBe(balance);

  faults.next = "after";
  const arrived = getList(guest.page).getByText("무전기를 켠다");
  await expect(async () => {
    // Presses again only while the field holds the text. Once it is empty, the message has been
    // taken and the loop just waits for it to appear.
    if (await guest.input.inputValue()) await button(guest.page, "보내기").click({ timeout: 2000 });
    await expect(arrived).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(guest.input).toHaveValue("");
  // However many presses the loop needed, one price of 25 and one stored message have to remain.
  expect(await getBalance()).toBe(balance - 25);
  const path = `/gen/party-chats/${partyChatId}/messages?limit=20`;
  const { messages } = await guest.call<{ messages: PartyMessage[] }>("GET", path);
  expect(messages.filter(({ content }) => content === "무전기를 켠다")).toHaveLength(1);
});

test("repeated presses of the host are charged once, also after a failure", async ({
  backend,
  party: { partyChatId, host, guest },
}) => {
  const { page } = host;
  const read = () => readNewest(host, partyChatId);
  const getBalance = () => readBalance(host);
  await start(host, guest);
  await play(guest, "문을 연다");
  await button(page, "빠른 진행").click();
  // Settles the question about the price here, so that no dialog comes between the repeated
  // presses below.
  await page.getByText("다시 보지 않기").click();
  await button(page, "확인").click();
  await expect.poll(async () => (await read())?.role).toBe("assistant");

  // Makes the newest message one of the guest's. Otherwise the loop below could accept the earlier
  // answer at once.
  await guest.send("계단을 오른다");
  await expect(getList(page).getByText("계단을 오른다")).toBeVisible();
  // Fails a single time, halfway through an answer, so a later press has to bring the complete
  // one.
  const fault = { statusCode: 500, message: "잉크가 떨어졌어요", isHalfway: true, times: 1 };
  await backend.operate({ answers: { speed: 4, faults: [fault] } });
  const balance = await getBalance();
  await button(page, "빠른 진행").click();
  // Remembers the position, because a locator's click would wait for the button to be enabled,
  // while the mouse presses whatever is there.
  const box = await button(page, "빠른 진행").boundingBox();
  if (!box) throw new Error("No button");
  await expect(async () => {
    await page.mouse.click(box.x + 20, box.y + box.height / 2);
    // An empty answer doesn't count: the pattern needs at least one character.
    expect(await read()).toMatchObject({ role: "assistant", content: expect.stringMatching(/./) });
  }).toPass({ intervals: [250] });
  expect(await getBalance()).toBe(balance - 25);
});

test("removed members, and members without a host, see why the party has ended for them", async ({
  party: { partyChatId, host, guest },
}) => {
  await guest.input.fill("다 쓰지 못한 말");
  await host.call("POST", `/gen/party-chats/${partyChatId}/kick`, { userPartyChatId: guest.membershipId });
  await expect(guest.page.getByText("파티챗에서 내보내져서 플레이할 수 없어요")).toBeVisible();
  await expect(getList(host.page).getByText("방장이 하늘님을 내보냈어요")).toBeVisible();
  await host.send("이제 혼자네요");
  await expect(getList(host.page).getByText("이제 혼자네요")).toBeVisible();
  // Looked up after the host's window has shown the line, so it has been sent by then.
  await expect(getList(guest.page).getByText("이제 혼자네요")).toHaveCount(0);
  await expect(guest.input).toHaveValue("다 쓰지 못한 말");
});

test("a party ends for all members when its host leaves", async ({ party: { host, guest } }) => {
  const typing = guest.page.getByText("지우님이 입력 중");
  // Focus is enough to count as typing; no text is entered.
  await host.input.focus();
  await expect(typing).toBeVisible();
  await host.call("DELETE", `/gen/user-party-chats/${host.membershipId}`);
  await expect(guest.page.getByText("방장이 파티챗을 삭제해서 플레이할 수 없어요")).toBeVisible();
  // The hint has to go with the host, who can no longer send a sign of having stopped.
  await expect(typing).toBeHidden();
  await expect(getList(guest.page).getByText("지우님이 파티챗을 끝냈어요")).toBeVisible();
});
