/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { broods } from "../../seed/game/broods";

const CARDS = "/games/starlight-chronicle/character-cards";
/**
 * Spread into the cases below, so that each names only the points it is about.
 */
const NONE = { high: 0, medium: 0, low: 0 };
/**
 * A valid request; each rejected case replaces one field of it, so only that field can cause the
 * refusal.
 */
const CHARACTER = {
  name: "보리차",
  brood: "roof-folk",
  classCategory: "RANDOM",
  blessing: { ...NONE, high: 1 },
  penalty: NONE,
};

let backend: TestBackend;
/**
 * Access tokens by short user name, filled before the tests run.
 */
const tokens: Record<string, string> = {};

async function call(method: string, path: string, body?: object, { who = "haneul", key = "" } = {}) {
  // Creating a card is registered on the other service than the remaining card routes, and it is
  // the only POST here.
  const service = method === "POST" ? "gen" : "tavio";
  const response = await fetch(`${backend.url}/api/${service}${path}`, {
    method,
    headers: {
      Authorization: `Bearer ${tokens[who]}`,
      ...(key && { "Idempotency-Key": key }),
      ...(body && { "Content-Type": "application/json" }),
    },
    body: body && JSON.stringify(body),
  });
  // Puts the HTTP status next to the fields of the answer. It parses the body each time, so
  // answers without JSON would fail here.
  return { status: response.status, ...(await response.json()) };
}
async function getBalance() {
  const response = await fetch(`${backend.url}/api/cash/cash/balance`, {
    headers: { Authorization: `Bearer ${tokens.haneul}` },
  });
  const { data } = await response.json();
  // Adds both kinds of money, so the tests don't depend on which one is charged.
  return data.free + data.paid;
}

beforeAll(async () => {
  backend = await startBackend();
  // Shortens the wait in creation from 2,500 ms to 50 ms.
  await backend.operate({ answers: { speed: 50 } });
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

const hidden = broods.flatMap(({ options }) => options).find(({ hint }) => hint);

// The negative points add up to 3, so only the check for the sign refuses them; 2 + 1 + 1 = 4 is
// over the limit of 3.
test.each([
  ["special characters in the name", { name: "보리_차" }, 400],
  ["a taken name", { name: "두부장군" }, 409],
  ["a hidden brood", { brood: hidden?.id }, 400],
  ["negative points", { penalty: { high: 8, medium: -5, low: 0 } }, 400],
  ["a fraction of a point", { penalty: { ...NONE, low: 0.5 } }, 400],
  ["too many points", { blessing: { high: 2, medium: 1, low: 1 } }, 400],
  ["a concept that is too long", { concept: "가".repeat(301) }, 400],
])("creating a character with %s is rejected without payment", async (_case, change, status) => {
  const balance = await getBalance();
  expect(await call("POST", CARDS, { ...CHARACTER, ...change })).toMatchObject({ status });
  // The status alone wouldn't show a charge made before the refusal.
  expect(await getBalance()).toBe(balance);
});

test("a repeated request creates and charges one character, which only its player can change", async () => {
  const balance = await getBalance();
  // Sends both requests at once with the same key, so the second arrives without waiting for the
  // first answer.
  const answers = await Promise.all([1, 2].map(() => call("POST", CARDS, CHARACTER, { key: "draft" })));
  const [card, again] = answers.map(({ data }) => data);
  expect(card).toMatchObject({ name: "보리차", level: 1, turnCount: 0, brood: { name: "지붕사람" } });
  expect(again._id).toBe(card._id);
  // The price of one character, although two requests were answered.
  expect(await getBalance()).toBe(balance - 50);

  const exists = `${CARDS}/name/exists?name=`;
  // Asked by another player, because a name is taken for everyone in the game.
  expect((await call("GET", exists + encodeURIComponent("보리차"), undefined, { who: "jiu" })).status).toBe(
    409,
  );
  expect((await call("GET", exists + encodeURIComponent("결명자"))).status).toBe(200);

  const path = `${CARDS}/${card._id}`;
  const foreignPicture = { profileImage: "https://elsewhere.example/a.webp" };
  expect((await call("PATCH", path, foreignPicture)).status).toBe(400);
  // 404 and not 403: a foreign card is treated as missing.
  expect((await call("DELETE", path, undefined, { who: "jiu" })).status).toBe(404);

  // Without a key, each request creates its own card. With the first one this makes three, the
  // default limit.
  for (const name of ["둘째", "셋째"])
    expect((await call("POST", CARDS, { ...CHARACTER, name })).status).toBe(200);
  const refusal = await call("POST", CARDS, { ...CHARACTER, name: "넷째" });
  expect(refusal).toMatchObject({ status: 409, userMessage: expect.stringContaining("최대 3개") });
  // The owner's deletion works where the other player's failed.
  await call("DELETE", path);
  const { data } = await call("GET", CARDS);
  // Newest first, without the deleted card or the refused fourth.
  expect(data.characterCards.map(({ name }: { name: string }) => name)).toEqual(["셋째", "둘째"]);
});
