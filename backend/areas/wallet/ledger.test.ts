/** @jest-environment node */
import { randomUUID } from "node:crypto";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io } from "socket.io-client";
import type { PebbitBalance, UsageHistoryEntry } from "@/features/wallet/records";

const DUKE = "chat-winter-duke";
const EPILOGUE = "/gen/story-endings/stories/winter-duke/epilogues/epilogue-duke-1/ending-cards/custom";
const CARDS = "/gen/games/starlight-chronicle/character-cards";

/**
 * One backend serves all tests in this file, so the history that one test leaves behind is where
 * the next one starts. That is why the tests compare with a state read beforehand and not with
 * fixed totals.
 */
let backend: TestBackend;
const tokens: Record<string, string> = {};

/**
 * Each call gets a new idempotency key unless one is passed, so two plain calls count as separate
 * requests. A body makes it a POST unless `method` says otherwise.
 */
const call = async (
  path: string,
  body?: object,
  { who = "jiu", key = randomUUID() as string, method = "" } = {},
) => {
  const response = await fetch(`${backend.url}/api${path}`, {
    method: method || (body ? "POST" : "GET"),
    headers: {
      Authorization: `Bearer ${tokens[who]}`,
      "Content-Type": "application/json",
      "Idempotency-Key": key,
    },
    body: JSON.stringify(body),
  });
  // The status isn't looked at, so a refused request doesn't throw here. Tests notice it by the
  // history or by the missing data.
  return (await response.json())?.data;
};
/** Sends the request twice at once with the same idempotency key. */
const callWithRetry = async (path: string, body: object = {}, method = "") => {
  const key = randomUUID();
  // Both requests are under way before either is answered, which also covers a retry that arrives
  // while the first is still being handled.
  const [answer] = await Promise.all([1, 2].map(() => call(path, body, { key, method })));
  return answer;
};
/**
 * The two requests have different keys here, so the key can't be what keeps a reward from being
 * given twice.
 */
const callTwice = (path: string, body: object = {}) => Promise.all([call(path, body), call(path, body)]);

/** Sends a request over a socket and returns the event that answers it. */
async function sendEvent(space: string, room: object, event: string, request: object, result: string) {
  // `forceNew` gives each event its own connection, so an earlier, disconnected socket isn't
  // reused.
  const socket = io(`${backend.url}${space}`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: tokens.jiu },
    forceNew: true,
  });
  await new Promise((resolve) => socket.once("connect", () => resolve(undefined)));
  // Waiting for the acknowledgement makes sure that the room is entered before the event is sent
  // to it.
  await socket.emitWithAck("enter", room);
  // The listener is in place before the event goes out; otherwise a result that comes before the
  // acknowledgement would be missed.
  const done = new Promise((resolve) => socket.once(result, resolve));
  await socket.emitWithAck(event, { ...room, ...request, requestId: randomUUID() });
  // There is no time limit of its own here: if the result never comes, the test's timeout ends the
  // wait.
  await done;
  socket.disconnect();
}

async function getRows(who: string): Promise<UsageHistoryEntry[]> {
  const pages: UsageHistoryEntry[][] = [];
  // A full page means that more rows may follow. With exactly 100 rows, a second request returns
  // an empty page and ends the loop.
  do pages.push(await call(`/cash/cash/history?limit=100&page=${pages.length + 1}`, undefined, { who }));
  while (pages.at(-1)?.length === 100);
  return pages.flat();
}

/** Compares both balances with the sum of the history. */
async function expectBalanced(who = "jiu"): Promise<UsageHistoryEntry[]> {
  const rows = await getRows(who);
  // Amounts are stored without a sign, so uses are subtracted: a gain of 350 and a use of 90 sum
  // up to 260.
  const sum = (part: keyof PebbitBalance) =>
    rows.reduce((total, { isConsumed, balance }) => total + (isConsumed ? -1 : 1) * balance[part], 0);
  // Free and paid are compared separately, so a use taken from the wrong part fails even when the
  // total is right.
  expect(await call("/cash/cash/balance", undefined, { who })).toEqual({
    free: sum("free"),
    paid: sum("paid"),
  });
  return rows;
}

/**
 * Requests a picture for the latest message and waits until it is finished or has failed, so that
 * the caller reads the history after the outcome is settled.
 */
async function generateSituationImage() {
  const getMessage = async () => (await call(`/gen/v3/chats/${DUKE}/messages?limit=1`)).messages[0];
  const { _id: messageId } = await getMessage();
  await callWithRetry("/gen/situation-images/generate", { chatId: DUKE, messageId, type: "story" });
  // Anything other than "running" ends the loop, so a failed picture doesn't block it.
  while ((await getMessage()).situationImages.at(-1).status === "running")
    await new Promise((resolve) => setTimeout(resolve, 20));
}

async function openParty() {
  const profile = { nickname: "지우" };
  const party = { storyId: "lighthouse-42", title: "등대", maxMemberCount: 3, chatModelId: "megatalk" };
  const { partyChatId } = await call("/gen/party-chats", { ...party, visibility: "public", profile });
  // The second member joins before the party is started.
  await call("/gen/user-party-chats", { partyChatId, profile: { nickname: "하늘" } }, { who: "haneul" });
  // Returns only after a character has spoken, so the user's message that follows is sent into a
  // running party.
  await sendEvent("/party-chats", { partyChatId }, "startPartyChat", {}, "playingCharacterMessageGenerated");
  return { partyChatId };
}

beforeAll(async () => {
  backend = await startBackend({ scenario: "creator" });
  for (const who of ["jiu", "haneul", "saebom"])
    tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
  // Set before any test runs. The second test changes `failedPictures` for its own case.
  await backend.operate({
    clock: "2027-01-05T08:00+09:00",
    partyCompanions: 0,
    answers: { speed: 9000, failedPictures: 0 },
  });
});
afterAll(() => backend.stop());

/** Title, amount, and the request that causes the entry. */
const PAYMENTS: [string, number, () => Promise<unknown>][] = [
  ["페빗 10,000개", 12000, () => callWithRetry("/cash/cash/purchases", { productId: "pebbit_10000" })],
  [
    "페빗 2,000개",
    2200,
    async () => {
      // `findOnSale` knows the half-price pack only while an offer runs, so the session is opened
      // first. The expected 2200 is its 2000 pebbits plus a bonus of 200.
      await call("/cash/cash/promotion-session", {});
      await callWithRetry("/cash/cash/purchases", { productId: "pebbit_2000_first" });
    },
  ],
  ["캐시로 받은 페빗", 500, () => callWithRetry("/cash/cash-store/exchanges", { quantity: 500 })],
  ["알림 선물", 200, () => callTwice("/cash/marketing-push-rewards/7/reward")],
  ["알림 선물", 200, () => callTwice("/cash/marketing-push-rewards/crm/9/reward")],
  ["출석 체크", 350, () => callTwice("/cash/attendance")],
  [
    "친구 초대 보상",
    2000,
    async () => {
      const { inviteCode } = await call("/cash/referral/my-code");
      const who = "saebom";
      await call("/auth/v2/verifications", { type: "megatalk", birth: "2003-04-12" }, { who });
      // The new user claims with the inviter's code, but the entry checked is the inviter's. The
      // other side is covered by the balance check at the end of the test.
      await call("/cash/referral/claim-reward", { inviteCode }, { who });
    },
  ],
  [
    "자동 구매 페빗 300개",
    415,
    () =>
      callWithRetry("/cash/auto-purchases/term", {
        pebbitQuantity: 300,
        limit: 31,
        cardName: "누리카드",
        cardLastNo: "0001",
      }),
  ],
  [
    "스토리 채팅 · 여울",
    -15,
    () =>
      sendEvent("/v3/chats", { chatId: DUKE }, "send", { message: "문을 연다" }, "characterMessageGenerated"),
  ],
  [
    "캐릭터 채팅 · 오로라",
    -30,
    async () => {
      const { _id: chatId } = await call("/gen/character-chats", { characterId: "seoha", title: "" });
      // The model is changed before the message is sent, since the expected title and cost are
      // those of the chosen model.
      await call(`/gen/character-chats/${chatId}`, { chatModelId: "aurora" }, { method: "PATCH" });
      const message = { message: "안녕하세요" };
      await sendEvent("/v1/character/chats", { chatId }, "send", message, "characterMessageGenerated");
    },
  ],
  [
    "별무리 연대기 · 지켜보기",
    -55,
    () => sendEvent("/games", { characterCardId: "card-danbi" }, "watch", {}, "endTurn"),
  ],
  ["상황별 이미지", -90, generateSituationImage],
  [
    "이미지 생성 2장",
    -190,
    () =>
      callWithRetry("/gen/image-generations", {
        type: "generate",
        imageCount: 2,
        prompt: "등대",
        ratio: "2:3",
        imageStyleId: "retro",
      }),
  ],
  [
    "요약 메모리 수정",
    -100,
    () => callWithRetry("/gen/v3/chats/chat-orbit-letters/summaries", { summary: "봉투를 열었다." }, "PUT"),
  ],
  ["나만의 엔딩 카드", -200, () => callWithRetry(EPILOGUE)],
  [
    "별무리 연대기 · 캐릭터 생성",
    -50,
    () => {
      const none = { high: 0, medium: 0, low: 0 };
      const body = { name: "보리차", brood: "roof-folk", classCategory: "RANDOM" };
      return callWithRetry(CARDS, { ...body, blessing: { ...none, high: 1 }, penalty: none });
    },
  ],
  [
    "밤하늘서점님에게 선물",
    -300,
    () =>
      callWithRetry("/tavio/stories/winter-duke/comments", {
        content: "응원해요",
        supportPebbitQuantity: 300,
      }),
  ],
  [
    "밤하늘서점님에게 선물",
    -100,
    () => callWithRetry("/tavio/profiles/support", { receiverUserId: "user-haneul", supportQuantity: 100 }),
  ],
  [
    "파티챗 · 플레이 메시지",
    -25,
    async () =>
      sendEvent(
        "/party-chats",
        await openParty(),
        "sendPlayingMessage",
        { message: "간다" },
        "playingUserMessageReceived",
      ),
  ],
];

test("every payment and reward adds one history entry, and the entries sum up to the balance", async () => {
  // Moves along with each request, so every step is measured against the one before it.
  let before = await expectBalanced();
  // The requests run in order and one at a time, because each check reads the newest entry. The
  // plan's 415 is made of 300 pebbits, 15 as its 5 percent and 100 as the first bonus.
  for (const [title, amount, request] of PAYMENTS) {
    await request();
    const rows = await expectBalanced();
    // The history comes latest first, so the entry just added is at the top.
    const [newest] = rows;
    const moved = newest && (newest.isConsumed ? -1 : 1) * newest.balance.total;
    // The difference of 1 is what catches a repeated request that was booked twice. Comparing all
    // three values at once shows the whole entry when it fails.
    expect([newest?.title, moved, rows.length - before.length]).toEqual([title, amount, 1]);
    before = rows;
  }
  // Gifts and the invitation also change these two wallets, which the loop doesn't look at.
  for (const who of ["haneul", "saebom"]) await expectBalanced(who);
}, 60_000);

test("failed and rejected requests add no history entry", async () => {
  const before = await expectBalanced();
  await backend.operate({ answers: { failedPictures: 1 } });
  // Returns once the failed picture has left the "running" state, so a late charge can't slip past
  // the comparison.
  await generateSituationImage();
  await backend.operate({ barsFromBuying: true });
  await call("/cash/cash/purchases", { productId: "pebbit_300" });
  const plan = { pebbitQuantity: 300, limit: 1, cardName: "누리카드", cardLastNo: "0001" };
  await call("/cash/auto-purchases/term", plan);
  // Lifted again because the next test starts a plan on the same backend.
  await backend.operate({ barsFromBuying: false });
  // Compares whole entries and not their number, so a charge followed by a refund would fail as
  // well.
  expect(await expectBalanced()).toEqual(before);
});

test("a plan for low balances buys when a gift lowers the balance", async () => {
  const plan = { pebbitQuantity: 500, limit: 1000, cardName: "누리카드", cardLastNo: "0001" };
  await call("/cash/auto-purchases/balance", plan, { who: "haneul" });
  // Read after the plan has started, so anything the start itself adds is included in the size of
  // the gift.
  const { free, paid } = await call("/cash/cash/balance", undefined, { who: "haneul" });
  // Leaves 999, one below the plan's limit of 1000, whatever the balance was.
  const gift = { receiverUserId: "user-jiu", supportQuantity: free + paid - 999 };
  await call("/tavio/profiles/support", gift, { who: "haneul" });
  // The refill stands above the gift, which means it was booked after the gift had lowered the
  // balance.
  const [refill, given] = await expectBalanced("haneul");
  const [received] = await expectBalanced();
  expect([refill?.title, given?.title]).toEqual(["자동 구매 페빗 500개", "지우개가루님에게 선물"]);
  expect(received?.title).toBe("밤하늘서점님의 선물");
  const { histories } = await call("/cash/cash/payment-history?type=auto-purchase", undefined, {
    who: "haneul",
  });
  expect(histories).toHaveLength(2);
});
