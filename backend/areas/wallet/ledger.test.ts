/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { PebbitBalance, UsageHistoryEntry } from "@/features/wallet/records";

let backend: TestBackend;
let accessToken: string;

const call = async (path: string, body?: object) => {
  const answer = await fetch(`${backend.url}/api${path}`, {
    method: body ? "POST" : "GET",
    headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
  return (await answer.json()).data;
};
const getRows = (): Promise<UsageHistoryEntry[]> => call("/cash/cash/history?limit=100");
const getBalance = (): Promise<PebbitBalance> => call("/cash/cash/balance");

/** The rows alone tell the balance, both parts of it. */
async function expectBalanced(): Promise<UsageHistoryEntry[]> {
  const rows = await getRows();
  const sum = (part: keyof PebbitBalance) =>
    rows.reduce((total, { isConsumed, balance }) => total + (isConsumed ? -1 : 1) * balance[part], 0);
  expect(await getBalance()).toEqual({ free: sum("free"), paid: sum("paid") });
  return rows;
}

beforeAll(async () => {
  backend = await startBackend();
  accessToken = (await backend.signIn()).accessToken ?? "";
});
afterAll(() => backend.stop());

test("the rows of the history are the balance, after every way to earn and to spend", async () => {
  await expectBalanced();

  await call("/cash/cash/promotion-session", {});
  await call("/cash/cash/purchases", { productId: "pebbit_1000" });
  await call("/cash/cash/purchases", { productId: "pebbit_2000_first" });
  await call("/cash/marketing-push-rewards/7/reward", {});
  await call("/cash/marketing-push-rewards/7/reward", {});
  const earned = await expectBalanced();
  expect(earned.slice(0, 3).map(({ title, isConsumed }) => [title, isConsumed])).toEqual([
    ["알림 선물", false],
    ["페빗 2,000개", false],
    ["페빗 1,000개", false],
  ]);

  const chatId = "chat-gate-janitor";
  const getMessage = async () => (await call(`/gen/v3/chats/${chatId}/messages?limit=1`)).messages[0];
  const { _id: messageId } = await getMessage();
  const paint = async () => {
    await call("/gen/situation-images/generate", { chatId, messageId, type: "story" });
    while ((await getMessage()).situationImages.at(-1).status === "running")
      await new Promise((resolve) => setTimeout(resolve, 20));
  };
  await backend.operate({ storyteller: { speed: 9000, failedPictures: 1 } });
  await paint();
  // What failed leaves no trace; what came costs its price.
  expect(await expectBalanced()).toHaveLength(earned.length);
  await backend.operate({ storyteller: { speed: 9000, failedPictures: 0 } });
  await paint();
  const [newest] = await expectBalanced();
  expect(newest).toMatchObject({ title: "장면 그림", isConsumed: true, balance: { total: 90 } });
});
