/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { ARPGItem, ARPGRankingEntry, ARPGStat } from "@/features/arpg/records/game";

const GAME = "/games/starlight-chronicle";
/**
 * Seeded with turns already played, so it is the one that has to be refused where the new card is
 * accepted.
 */
const EXPERIENCED_CARD = `${GAME}/character-cards/card-seori`;
const NEW_CARD = `${GAME}/character-cards/card-danbi`;

let backend: TestBackend;
const tokens: Record<string, string> = {};

/**
 * Merges the HTTP status with the fields of the JSON answer, so a test can match both at once. A
 * field named status in the answer would win, as it is spread last. GET goes without a body
 * because fetch rejects one.
 */
async function call(path: string, method = "GET", { service = "tavio", who = "jiu", body = {} } = {}) {
  const response = await fetch(`${backend.url}/api/${service}${path}`, {
    method,
    headers: { Authorization: `Bearer ${tokens[who]}`, "Content-Type": "application/json" },
    body: method === "GET" ? undefined : JSON.stringify(body),
  });
  return { status: response.status, ...(await response.json()) };
}
async function getBalance() {
  const { data } = await call("/cash/balance", "GET", { service: "cash" });
  // The sum is compared, so a test does not depend on which of the two balances a price is taken
  // from.
  return data.free + data.paid;
}
const getSum = (stats: ARPGStat[]) => stats.reduce((sum, { point }) => sum + point, 0);

beforeAll(async () => {
  backend = await startBackend();
  // Shortens the waits of the backend: the 1800 ms of a reroll become 36 ms.
  await backend.operate({ answers: { speed: 50 } });
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

test("the character sheet is only available to its player", async () => {
  const { items }: { items: ARPGItem[] } = (await call(`${EXPERIENCED_CARD}/items`)).data;
  // Equal sizes mean that no name is listed twice, so equal items have been grouped.
  expect(new Set(items.map(({ name }) => name)).size).toBe(items.length);
  expect((await call(`${EXPERIENCED_CARD}/skills`)).data.skills[0]).toMatchObject({
    cost: { type: expect.any(String) },
  });
  expect((await call(`${EXPERIENCED_CARD}/status`)).data).toMatchObject({
    currentLevel: expect.any(Number),
    nextLevel: expect.any(Number),
  });
  // Swaps the game's id alone, which gives a path to a real card under the wrong game.
  const elsewhere = EXPERIENCED_CARD.replace(/games\/[^/]+/, "games/another");
  for (const part of ["stats", "items", "skills", "traits", "status", "histories"]) {
    // Another signed-in user gets the same 404 as for a card that does not exist.
    expect(await call(`${EXPERIENCED_CARD}/${part}`, "GET", { who: "haneul" })).toMatchObject({
      status: 404,
    });
    expect(await call(`${elsewhere}/${part}`)).toMatchObject({ status: 404 });
  }
});

test("redistributing stats is free once, then costs five pebbits, and ends with the first turn", async () => {
  // The points may move between stats, but their total has to survive a redistribution.
  const before = getSum((await call(`${NEW_CARD}/stats`)).data.stats);
  const balance = await getBalance();
  const redistribute = () => call(`${NEW_CARD}/stats/redistribute`, "PATCH");
  expect(getSum((await redistribute()).data.stats)).toBe(before);
  expect(await getBalance()).toBe(balance);
  await redistribute();
  expect(await getBalance()).toBe(balance - 5);
  // The free redistribution counts too. The reroll test below expects this 2 again, so the tests
  // have to run in this order.
  expect((await call(NEW_CARD)).data.redistributeStatsCount).toBe(2);
  expect(await call(`${EXPERIENCED_CARD}/stats/redistribute`, "PATCH")).toMatchObject({ status: 409 });
});

test("a reroll keeps the name, resets the log and is rejected after the first turn", async () => {
  const balance = await getBalance();
  const reroll = (card: string) => call(`${card}/reroll`, "PATCH", { service: "gen" });
  const getLog = async () => (await call(`${NEW_CARD}/histories`)).data.gameHistories;
  // Kept to show below that the opening entry was replaced and not merely left in place.
  const [first] = await getLog();
  expect(await reroll(NEW_CARD)).toMatchObject({ status: 200 });
  expect(await getBalance()).toBe(balance - 50);
  expect((await call(NEW_CARD)).data).toMatchObject({ name: "단비", redistributeStatsCount: 2 });
  const log = await getLog();
  expect(log).toHaveLength(1);
  expect(log[0]).toMatchObject({ characterCardId: "card-danbi", content: { type: "firstSituation" } });
  expect(log[0]._id).not.toBe(first._id);
  expect(await reroll(EXPERIENCED_CARD)).toMatchObject({ status: 409 });
  // Still only one reroll paid for: the refusal has to come before the payment.
  expect(await getBalance()).toBe(balance - 50);
});

// The number is the rank that the experienced character is expected to hold in that ranking.
test.each([
  ["turn", 40],
  ["stat", 120],
])("the ranking by %s has pages and the player's own entry", async (type, rank) => {
  const all: ARPGRankingEntry[] = [];
  // The text "0" is truthy, so the loop starts, and it ends with the null cursor of the last page.
  // At 100 a page, 250 entries take three calls.
  for (let cursor: string | null = "0"; cursor; ) {
    const { data } = await call(`${GAME}/rankings?type=${type}&limit=100&cursor=${cursor}`);
    all.push(...data.rankings);
    cursor = data.cursor;
  }
  // Ranks from 1 to 250 without a gap or a repeat show that the pages neither overlap nor skip an
  // entry.
  expect(all.map((entry) => entry.rank)).toEqual(Array.from({ length: 250 }, (_, index) => index + 1));
  const own = `${GAME}/rankings/character-cards/card-seori`;
  // Ranks start at 1 and positions at 0, so rank 40 is found at position 39.
  expect((await call(`${own}?type=${type}`)).data.ranking).toEqual(all[rank - 1]);
  expect(all[rank - 1]?.detail.characterCardName).toBe("서리");

  const getUpdatedTypes = async () => (await call(`${own}/check-update`)).data.rankingUpdatedTypes;
  // The case for "stat" runs after "turn" has been marked as read, so reading one type must leave
  // the other pending.
  expect(await getUpdatedTypes()).toContain(type);
  await call(`${own}/read-update`, "PATCH", { body: { rankingUpdatedTypes: [type] } as object });
  expect(await getUpdatedTypes()).not.toContain(type);
  // The new character has no entry in either ranking.
  expect(await call(`${GAME}/rankings/character-cards/card-danbi?type=${type}`)).toMatchObject({
    status: 404,
  });
});
