/*
 * Sends numbered messages in two chat rooms while connections break, answers fail, tokens expire
 * and the page reloads, then compares what the backend has stored and charged. The random choices
 * come from a seed that stands in the test's name, so a run can be repeated. `send` may leave a
 * message unsent in the input; later rounds append to it, and a last pass over both rooms sends
 * the rest. Only then are messages, answers and the balance counted, through API calls of the
 * test's own.
 */
import { randomInt } from "node:crypto";
import type { BrowserContext, Page } from "@playwright/test";
import { createRandom } from "../backend/covers/random";
import type { TestBackend } from "../testing/startBackend";
import { addConnectionFaults, type ConnectionFault } from "./connectionFaults";
import { expect, test } from "./test";

/** For more messages, or others: `TRIAL_MESSAGES=500 TRIAL_SEED=7 npx playwright test trial`. */
const MESSAGES = Number(process.env.TRIAL_MESSAGES ?? 10);
// Shared with the other processes of this run, since it is part of the test's name.
process.env.TRIAL_SEED ??= MESSAGES > 10 ? String(randomInt(1_000_000)) : "small";
/**
 * Up to ten messages use the seed "small" and thus the same choices each time. Longer runs draw a
 * number unless one is given.
 */
const SEED = process.env.TRIAL_SEED;
/** Longer than any delay without a fault, also on a busy computer. */
const READY_TIMEOUT_MS = 120_000;

/** The second room has stats: its answers are shown at a constant speed. */
const ROOMS = ["winter-duke", "gate-janitor"];
const CONNECTION_FAULTS: ConnectionFault[] = ["before", "after", "midway"];

const getInput = (page: Page) => page.getByLabel("메시지", { exact: true });
/**
 * The button has one of two names, depending on the state of the chat; both count as the way to
 * send.
 */
const getSendButton = (page: Page) => page.getByRole("button", { name: /^(보내기|이어서 진행)$/ });

const openRoom = (page: Page, story: string) => page.goto(`/episode-chat/${story}/chat-${story}`);

/** Ready for the next message. */
async function waitUntilReady(page: Page) {
  // Each round reconnects if the page offers it, then gives the button a second to become enabled.
  // The short limits let a round fail quickly when an element disappears in between, so that the
  // next one looks again.
  const reconnect = page.getByText("다시 연결");
  await expect(async () => {
    if (await reconnect.isVisible()) await reconnect.click({ timeout: 1000 });
    await expect(getSendButton(page)).toBeEnabled({ timeout: 1000 });
  }).toPass({ timeout: READY_TIMEOUT_MS });
}

/** Appends to the text in the input. */
async function write(page: Page, text: string) {
  await expect(async () => {
    const input = getInput(page);
    // This makes a retry harmless. If the text went in but a later step failed, the next round
    // finds it and stops; without the check it would be written again and counted as sent twice.
    if ((await input.inputValue()).includes(text)) return;
    await input.focus({ timeout: 2000 });
    await page.keyboard.press("Control+End");
    await page.keyboard.insertText(` ${text}`);
    await expect(input).toHaveValue(new RegExp(text), { timeout: 1000 });
  }).toPass({ timeout: READY_TIMEOUT_MS });
}

const readInput = async (page: Page) => (await getInput(page).inputValue()).trim();

async function createUser(context: BrowserContext, backend: TestBackend) {
  const call = async (path: string, body?: object) => {
    // Signs in anew for each call, because the tokens expire after 20 seconds during the trial and
    // an earlier one could be out of date.
    const { accessToken } = await backend.signIn();
    const response = await context.request.fetch(`${backend.url}/api${path}`, {
      method: body ? "POST" : "GET",
      headers: { Authorization: `Bearer ${accessToken}` },
      data: body,
    });
    return (await response.json()).data;
  };
  type Stored = { role: string; content: string; cashUsage?: { total: number } };
  return {
    fillWallet: () => call("/cash/cash/purchases", { productId: "pebbit_10000" }),
    getBalance: async (): Promise<number> => (await call("/cash/cash")).quantity,
    async getMessages(): Promise<Stored[]> {
      const messages: Stored[] = [];
      for (const story of ROOMS) {
        let cursor = "";
        // An empty cursor asks for the first page and, once no next cursor comes back, also ends
        // the loop. That is why the condition stands at the end.
        do {
          const page = await call(`/gen/v3/chats/chat-${story}/messages?limit=100&cursor=${cursor}`);
          messages.push(...page.messages);
          cursor = page.nextCursor ?? "";
        } while (cursor);
      }
      return messages;
    },
  };
}

test(`${MESSAGES} messages over a bad connection: none is lost, stored twice or charged twice (${SEED})`, async ({
  openSignedIn,
  context,
  backend,
}) => {
  // Ten messages get 300 + 10 * 30 = 600 seconds.
  test.setTimeout(300_000 + MESSAGES * 30_000);
  const { between, pick } = createRandom(`trial ${SEED}`);
  const happens = (share: number) => between(0, 1) < share;

  const user = await createUser(context, backend);
  await user.fillWallet();
  // Taken after the wallet is filled, so the purchase does not distort the cost worked out at the
  // end.
  const before = { balance: await user.getBalance(), count: (await user.getMessages()).length };
  const connection = await addConnectionFaults(context);
  await backend.operate({ answers: { speed: 20 } });

  const page = await openSignedIn(`/episode-chat/${ROOMS[0]}/chat-${ROOMS[0]}`);
  // From here on, access tokens expire quickly.
  await backend.operate({ accessTokenSeconds: 20 });

  const sent: string[] = [];
  async function send() {
    // The closing 끝 keeps numbers apart: 글1끝 is not found in 글10끝, while 글1 would be.
    const text = `글${sent.length + 1}끝`;
    sent.push(text);
    if (happens(0.2)) await openRoom(page, pick(ROOMS));
    await waitUntilReady(page);
    await write(page, text);
    // The text is not written again after this reload. If the app forgets what stood in the input,
    // the message counts as lost.
    if (happens(0.1)) await page.reload();
    await waitUntilReady(page);
    if (happens(0.5)) connection.next = pick(CONNECTION_FAULTS);
    // One fault is armed at a time, so "mute" replaces any chosen just before. It is kept for long
    // runs.
    if (MESSAGES > 100 && happens(0.03)) connection.next = "mute";
    if (happens(0.1)) {
      const fault = { statusCode: 500, message: "답변을 쓰지 못했어요", isHalfway: happens(0.5), times: 1 };
      await backend.operate({ answers: { faults: [fault] } });
    }
    const button = getSendButton(page);
    // A click that fails is no error here: the text stays in the input and goes out with a later
    // message or in the last pass. The double click checks that two quick presses do not send
    // twice.
    await (happens(0.2) ? button.dblclick({ timeout: 3000 }) : button.click({ timeout: 3000 })).catch(
      () => {},
    );
    if (happens(0.2)) {
      await page.waitForTimeout(between(0, 400));
      await page.reload();
    }
  }

  while (sent.length < MESSAGES) await send();

  // The connection is stable again: send the messages that returned to the input.
  connection.next = undefined;
  await backend.operate({ answers: { faults: [] } });
  // Without reloading, which would hide a message that still waits.
  await waitUntilReady(page);
  for (const story of ROOMS) {
    await openRoom(page, story);
    await expect(async () => {
      await waitUntilReady(page);
      // A failed message may return to the input late, so the emptiness is checked after a pause,
      // and once more after sending.
      await page.waitForTimeout(500);
      if (await readInput(page)) await getSendButton(page).click({ timeout: 3000 });
      expect(await readInput(page)).toBe("");
      await waitUntilReady(page);
      await page.waitForTimeout(300);
      expect(await readInput(page)).toBe("");
    }).toPass({ timeout: 2 * READY_TIMEOUT_MS });
  }

  const all = await user.getMessages();
  const mine = all.filter(({ role }) => role === "user").map(({ content }) => content);
  // Counts occurrences and not messages, since one message can hold several texts: "글1끝 글2끝"
  // counts once for each. Splitting at a text found n times gives n + 1 pieces.
  const count = (text: string) => mine.join("\n").split(text).length - 1;
  expect({
    lost: sent.filter((text) => count(text) === 0),
    twice: sent.filter((text) => count(text) > 1),
  }).toEqual({ lost: [], twice: [] });

  const answers = all.filter(({ cashUsage }) => cashUsage);
  // Every new question has to come with one answer, so half of the new messages must equal the
  // answers with a `cashUsage`. This expects that no message from before the trial has one.
  expect((all.length - before.count) / 2).toBe(answers.length);
  const paid = answers.reduce((sum, { cashUsage }) => sum + (cashUsage?.total ?? 0), 0);
  expect(before.balance - (await user.getBalance())).toBe(paid);
});
