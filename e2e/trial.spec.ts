import { randomInt } from "node:crypto";
import type { BrowserContext, Page } from "@playwright/test";
import { createRandom } from "../backend/covers/random";
import type { TestBackend } from "../testing/startBackend";
import { addLineFaults, type LineFault } from "./lostLines";
import { expect, test } from "./test";

/**
 * Many messages over a bad line: none may be lost, stored twice or paid twice, and no room may be
 * left waiting. `TRIAL_MESSAGES=500 TRIAL_SEED=7 npx playwright test trial` tries more of them, or others.
 */
const MESSAGES = Number(process.env.TRIAL_MESSAGES ?? 10);
// Kept for the other processes of this run: the test bears it in its name.
process.env.TRIAL_SEED ??= MESSAGES > 10 ? String(randomInt(1_000_000)) : "small";
const SEED = process.env.TRIAL_SEED;
/** So long nothing keeps a room waiting but a fault, however busy the computer. */
const PATIENCE_MS = 120_000;

/** The second one has stats: its answers are replayed at an even pace. */
const ROOMS = ["winter-duke", "gate-janitor"];
const LINE_FAULTS: LineFault[] = ["before", "after", "midway"];

const getInput = (page: Page) => page.getByLabel("메시지", { exact: true });
const getSendButton = (page: Page) => page.getByRole("button", { name: /^(보내기|이어서 진행)$/ });

const openRoom = (page: Page, story: string) => page.goto(`/episode-chat/${story}/chat-${story}`);

/** The room takes the next message. */
async function waitUntilReady(page: Page) {
  const reconnect = page.getByText("다시 연결");
  await expect(async () => {
    if (await reconnect.isVisible()) await reconnect.click({ timeout: 1000 });
    await expect(getSendButton(page)).toBeEnabled({ timeout: 1000 });
  }).toPass({ timeout: PATIENCE_MS });
}

/** Writes behind whatever stands in the input, as a person does. */
async function write(page: Page, text: string) {
  await expect(async () => {
    const input = getInput(page);
    if ((await input.inputValue()).includes(text)) return;
    await input.focus({ timeout: 2000 });
    await page.keyboard.press("Control+End");
    await page.keyboard.insertText(` ${text}`);
    await expect(input).toHaveValue(new RegExp(text), { timeout: 1000 });
  }).toPass({ timeout: PATIENCE_MS });
}

const readInput = async (page: Page) => (await getInput(page).inputValue()).trim();

async function createReader(context: BrowserContext, backend: TestBackend) {
  const call = async (path: string, body?: object) => {
    const { accessToken } = await backend.signIn();
    const answer = await context.request.fetch(`${backend.url}/api${path}`, {
      method: body ? "POST" : "GET",
      headers: { Authorization: `Bearer ${accessToken}` },
      data: body,
    });
    return (await answer.json()).data;
  };
  type Stored = { role: string; content: string; cashUsage?: { total: number } };
  return {
    fillWallet: () => call("/cash/cash/purchases", { productId: "pebbit_10000" }),
    getBalance: async (): Promise<number> => (await call("/cash/cash")).quantity,
    async getMessages(): Promise<Stored[]> {
      const messages: Stored[] = [];
      for (const story of ROOMS) {
        let cursor = "";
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

test(`${MESSAGES} messages over a bad line: none is lost, stored twice or paid twice (${SEED})`, async ({
  openSignedIn,
  context,
  backend,
}) => {
  test.setTimeout(300_000 + MESSAGES * 30_000);
  const { between, pick } = createRandom(`trial ${SEED}`);
  const happens = (share: number) => between(0, 1) < share;

  const reader = await createReader(context, backend);
  await reader.fillWallet();
  const before = { balance: await reader.getBalance(), count: (await reader.getMessages()).length };
  const line = await addLineFaults(context);
  await backend.operate({ answers: { speed: 20 } });

  const page = await openSignedIn(`/episode-chat/${ROOMS[0]}/chat-${ROOMS[0]}`);
  // From here on each token is refused soon, and renewed.
  await backend.operate({ accessTokenSeconds: 20 });

  const sent: string[] = [];
  async function send() {
    const text = `글${sent.length + 1}끝`;
    sent.push(text);
    if (happens(0.2)) await openRoom(page, pick(ROOMS));
    await waitUntilReady(page);
    await write(page, text);
    if (happens(0.1)) await page.reload();
    await waitUntilReady(page);
    if (happens(0.5)) line.next = pick(LINE_FAULTS);
    if (MESSAGES > 100 && happens(0.03)) line.next = "mute";
    if (happens(0.1)) {
      const fault = { statusCode: 500, message: "답변을 쓰지 못했어요", isHalfway: happens(0.5), times: 1 };
      await backend.operate({ answers: { faults: [fault] } });
    }
    const button = getSendButton(page);
    await (happens(0.2) ? button.dblclick({ timeout: 3000 }) : button.click({ timeout: 3000 })).catch(
      () => {},
    );
    if (happens(0.2)) {
      await page.waitForTimeout(between(0, 400));
      await page.reload();
    }
  }

  while (sent.length < MESSAGES) await send();

  // The line is good again: what came back into an input goes out now.
  line.next = undefined;
  await backend.operate({ answers: { faults: [] } });
  // Opening a room anew would hide that it still waits.
  await waitUntilReady(page);
  for (const story of ROOMS) {
    await openRoom(page, story);
    await expect(async () => {
      await waitUntilReady(page);
      await page.waitForTimeout(500);
      if (await readInput(page)) await getSendButton(page).click({ timeout: 3000 });
      expect(await readInput(page)).toBe("");
      await waitUntilReady(page);
      await page.waitForTimeout(300);
      expect(await readInput(page)).toBe("");
    }).toPass({ timeout: 2 * PATIENCE_MS });
  }

  const all = await reader.getMessages();
  const mine = all.filter(({ role }) => role === "user").map(({ content }) => content);
  const count = (text: string) => mine.join("\n").split(text).length - 1;
  expect({
    lost: sent.filter((text) => count(text) === 0),
    twice: sent.filter((text) => count(text) > 1),
  }).toEqual({ lost: [], twice: [] });

  const answers = all.filter(({ cashUsage }) => cashUsage);
  expect((all.length - before.count) / 2).toBe(answers.length);
  const paid = answers.reduce((sum, { cashUsage }) => sum + (cashUsage?.total ?? 0), 0);
  expect(before.balance - (await reader.getBalance())).toBe(paid);
});
