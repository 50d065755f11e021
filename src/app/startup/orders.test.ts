/*
 * Checks against a test backend that an order is carried out and paid once, whatever happens to
 * its request. The first table takes each kind of order through two faults, with a second press in
 * between. Later tests restart the app within the process to see open orders resumed, reported,
 * overtaken or handed back to their writer. The evidence is the balance, the backend's request log
 * and app.readOrders(). A restart replaces `app`, and the balance runs on from test to test, so it
 * is compared with its value at the start of a test.
 */
import { focusManager } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { OrderNews } from "@/services/http/placeOrder";

const CARD = { gameId: "starlight-chronicle", cardId: "card-danbi" };
const NO_POINTS = { high: 0, medium: 0, low: 0 };

/**
 * Runs again at each restart. After jest.resetModules() the same imports give new instances with
 * empty memory, so what they know of earlier orders must come from storage.
 */
const load = async () => ({
  ...(await import("@/features/arpg/api/patchARPGCharacterReroll")),
  ...(await import("@/features/arpg/api/patchARPGStatsRedistribute")),
  ...(await import("@/features/arpg/api/postARPGCharacterCard")),
  ...(await import("@/features/chat/api/postGenerateSituationImage")),
  ...(await import("@/features/imageGeneration/api/postImageGeneration")),
  ...(await import("@/features/storyChat/memory/api/putChatRoomSummaryV1")),
  ...(await import("@/features/wallet/api/postPurchase")),
  ...(await import("@/services/http/ApiInstance")),
  ...(await import("@/services/http/orders")),
  ...(await import("@/services/http/placeOrder")),
  ...(await import("@/services/session/useCurrentUserStore")),
  ...(await import("@/services/storage/userStorage")),
});
let backend: TestBackend;
let app: Awaited<ReturnType<typeof load>>;
/**
 * Filled in by beforeAll. The table of orders reads it inside place(), when a test runs, not when
 * the table is built.
 */
let messageId = "";

beforeAll(async () => {
  backend = await startBackend();
  // Has to precede load(), which runs the modules that may read it.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
  app = await load();
  await backend.operate({
    storyteller: { speed: 9000, failedPictures: 0 },
    flags: { "contents-fe-arpg-config": { isOn: true, payload: { maxCharacterCount: 9 } } },
  });
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { messages } = await app.ApiInstance.TavioGen.get<{ messages: { _id: string }[] }>(
    "/v3/chats/chat-gate-janitor/messages?limit=1",
  );
  messageId = messages[0]?._id ?? "";
  // The first time is free.
  await app.patchARPGStatsRedistribute(CARD);
}, 120_000);
afterAll(() => backend.stop());

const getBalance = async () => (await app.ApiInstance.TavioCash.get<{ quantity: number }>("/cash")).quantity;

/** All that costs something and goes by a request. What goes over a room's line has journeys of its own. */
type Details = {
  path: string;
  /**
   * What the balance falls by. It is negative for the pack, which adds to it: before - (-1050) is
   * before + 1050.
   */
  price: number;
  /**
   * `words` is the text of the order, which kinds without words ignore. `writeKey` ties the order
   * to an earlier one that was handed back.
   */
  place: (words: string, writeKey?: string) => Promise<unknown>;
  /**
   * Marks the kinds that carry text somebody wrote; the test of refused orders runs for these
   * alone.
   */
  hasWords?: boolean;
};
const orders: Record<string, Details> = {
  "a pack of pebbits": {
    path: "/cash/purchases",
    price: -1050,
    place: () => app.postPurchase("pebbit_1000", () => {}),
  },
  "pictures of the studio": {
    path: "/image-generations",
    price: 95,
    place: (prompt) =>
      app.postImageGeneration({ type: "generate", imageCount: 1, prompt, ratio: "1:1", imageStyleId: "" }),
    hasWords: true,
  },
  "a picture of a scene": {
    path: "/situation-images/generate",
    price: 90,
    place: () => app.postGenerateSituationImage({ chatId: "chat-gate-janitor", messageId, type: "story" }),
  },
  "a rewritten memory": {
    path: "/summaries",
    price: 100,
    place: (summary) => app.putChatRoomSummaryV1({ chatId: "chat-orbit-letters", summary }),
    hasWords: true,
  },
  "another character": { path: "/reroll", price: 50, place: () => app.patchARPGCharacterReroll(CARD) },
  "other stats": { path: "/redistribute", price: 5, place: () => app.patchARPGStatsRedistribute(CARD) },
  "a new character": {
    path: "/character-cards",
    price: 50,
    place: (name, writeKey) =>
      app.postARPGCharacterCard(
        {
          ...{ gameId: CARD.gameId, name, brood: "RANDOM", classCategory: "RANDOM" },
          ...{ blessing: NO_POINTS, penalty: NO_POINTS },
        },
        writeKey,
      ),
    hasWords: true,
  },
};

/**
 * `name` is passed to place() as the words, so the two runs of a kind that has words ask for
 * different things.
 */
const faults = [
  {
    name: "보리차",
    what: "the server acts, and a gateway answers 502",
    fault: { drop: "after", status: 502 },
  },
  { name: "결명자", what: "the line swallows the request", fault: { drop: "before" } },
] as const;

/**
 * Pairs every kind of order with every fault: 7 kinds and 2 faults give 14 tests.
 */
const cases = Object.entries(orders).flatMap(([order, details]) =>
  faults.map((fault) => ({ order, ...details, ...fault })),
);

test.each(cases)("$order: $what", async ({ path, price, place, name, fault }) => {
  const before = await getBalance();
  // GET requests to the same path order nothing and are left out.
  const countRequests = async () =>
    (await backend.getRequests(path)).filter((each) => !each.startsWith("GET")).length;
  const sent = await countRequests();
  const outcome = jest.fn();
  await backend.operate({ faults: [{ path, ...fault }] });
  const placed = place(name);
  // Both outcomes go to one mock, which shows whether the order has settled in either way. It also
  // keeps a rejection from going unhandled.
  placed.then(outcome, outcome);
  // Announces a regained focus in each round until three requests have gone out, the first attempt
  // and two repeats. With 4 counted before, the loop ends at 7.
  while ((await countRequests()) < sent + 3) focusManager.onFocus();
  // Pressed while the first order has no answer yet. The second press must join it: one order is
  // on file, and the first is still pending.
  const pressedAgain = place(name);
  expect(app.readOrders()).toHaveLength(1);
  expect(outcome).not.toHaveBeenCalled();

  await backend.operate({ faults: [] });
  focusManager.onFocus();
  // Both promises resolve through the one order, so the price is taken once. A balance of 1000 and
  // a price of 95 must give 905, not 810.
  await Promise.all([placed, pressedAgain]);
  expect(app.readOrders()).toHaveLength(0);
  expect(await getBalance()).toBe(before - price);
});

/**
 * Starts the app anew inside the test process: the old user is cleared, the module registry
 * emptied and the app loaded again into `app`. The returned array goes on filling as resumeOrders
 * reports, so callers can wait for its length.
 */
async function restart() {
  // What is left of the earlier one asks no more.
  app.useCurrentUserStore.getState().clearCurrentUser();
  jest.resetModules();
  await signIn(backend);
  app = await load();
  const news: OrderNews[] = [];
  app.resumeOrders((each) => news.push(each));
  return news;
}
/**
 * Looks every 50 ms and has no limit of its own; if the check doesn't come true, the test's
 * timeout ends it.
 */
const until = async (check: () => boolean) => {
  while (!check()) await new Promise((resolve) => setTimeout(resolve, 50));
};

/** The next start finds an order that has been under way for longer than anybody waits. */
async function waitTooLong() {
  const old = app.readOrders().find(app.isOpen);
  if (!old) throw new Error("No order");
  // Dates the order back by 11 minutes, just past the ten after which another may start, so no
  // test has to wait. It must be saved before the restart, since the new start reads it from
  // storage.
  app.saveOrder({ ...old, since: Date.now() - 11 * 60_000 });
  const news = await restart();
  // The new start marks the order in its own time, so the test waits for the state "stuck" before
  // it goes on.
  await until(() => app.readOrders().some(({ state }) => state === "stuck"));
  return news;
}

test("an order of an earlier start is finished, told of once, and lets no other one start meanwhile", async () => {
  const { postImageGeneration } = app;
  const options = { type: "generate", imageCount: 1, ratio: "1:1" } as const;
  const before = await getBalance();
  await backend.operate({ faults: [{ path: "/image-generations", drop: "after" }] });
  // Not awaited, and its rejection is swallowed: the start that this promise belongs to is about
  // to end.
  void postImageGeneration({ ...options, prompt: "등대" }).catch(() => {});
  // A changed balance is the sign that the server has acted although its answer was dropped. A
  // restart before that would test another situation.
  while ((await getBalance()) === before) focusManager.onFocus();

  const news = await restart();
  // Other words make this a different order, which must be turned away while the earlier one is
  // open.
  await expect(app.postImageGeneration({ ...options, prompt: "등대와 달" })).rejects.toThrow();
  expect(news).toMatchObject([{ state: "late" }]);
  await backend.operate({ faults: [] });
  // With the faults gone the resumed order gets its answer and adds a second piece of news to the
  // first.
  await until(() => news.length === 2);
  expect(news).toMatchObject([{ state: "late" }, { state: "done" }]);
  // 95 is taken once: neither the repeats nor the rejected order cost anything.
  expect(await getBalance()).toBe(before - 95);
});

test("after ten minutes another order may start, and the old one is still asked about", async () => {
  const { postImageGeneration } = app;
  const options = { type: "generate", imageCount: 1, ratio: "1:1" } as const;
  const before = await getBalance();
  await backend.operate({ faults: [{ path: "/image-generations", status: 500 }] });
  void postImageGeneration({ ...options, prompt: "등대와 별" }).catch(() => {});
  const news = await waitTooLong();
  // `app` is the restarted one by now, and its stuck order no longer holds up a new one.
  const next = app.postImageGeneration({ ...options, prompt: "등대와 배" });
  await backend.operate({ faults: [] });
  focusManager.onFocus();
  await next;
  await until(() => news.length === 1);
  // The news tells of the old order alone. The new one is answered through the promise of its
  // caller.
  expect(news).toMatchObject([{ state: "done", order: { data: { prompt: "등대와 별" } } }]);
  // Both orders are carried out in the end, 2 x 95 = 190.
  expect(await getBalance()).toBe(before - 190);
});

test("a memory that the server couldn't take is never saved over a later one", async () => {
  const path = "/chats/chat-orbit-letters/summaries";
  const save = (summary: string) => app.putChatRoomSummaryV1({ chatId: "chat-orbit-letters", summary });
  const before = await getBalance();
  await backend.operate({ faults: [{ path, status: 500 }] });
  void save("첫째 글").catch(() => {});
  // Leaves the first memory stuck, so that the second can be saved after it.
  await waitTooLong();
  await backend.operate({ faults: [] });
  await save("둘째 글");
  // Counted once the second memory is saved. From here on no request may be added.
  const sent = (await backend.getRequests(path)).length;
  // The restarted app has one of its own.
  (await import("@tanstack/react-query")).focusManager.onFocus();
  // Gives the first memory time to go out again after the focus; if it did, the count below would
  // be higher.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(await backend.getRequests(path)).toHaveLength(sent);
  // Only the second memory is paid for: 100, not 200.
  expect(await getBalance()).toBe(before - 100);
});

test("a memory that still hangs at the server as a later one is saved comes to nothing", async () => {
  const path = "/chats/chat-orbit-letters/summaries";
  const save = (summary: string) => app.putChatRoomSummaryV1({ chatId: "chat-orbit-letters", summary });
  const before = await getBalance();
  // The server holds this request for 1500 ms, so it is still there when the later memory is
  // saved.
  await backend.operate({ faults: [{ path, delayMs: 1500 }] });
  void save("느린 글").catch(() => {});
  await waitTooLong();

  await backend.operate({ faults: [] });
  await save("나중 글");
  // Longer than the 1500 ms of the delay, so the slow request has had its turn before the list is
  // read.
  await new Promise((resolve) => setTimeout(resolve, 2000));
  const { summaries } = await app.ApiInstance.TavioGen.get<{ summaries: { summary: string }[] }>(
    `/v3${path}`,
  );
  // The later text must stand first even though the slow request was due after it.
  expect(summaries[0]?.summary).toBe("나중 글");
  expect(await getBalance()).toBe(before - 100);
});

test("an order that another window has seen answered is joined as long as this one asks, and never paid twice", async () => {
  const before = await getBalance();
  const path = "/cash/purchases";
  await backend.operate({ faults: [{ path, drop: "after" }] });
  const place = () => app.postPurchase("pebbit_1000", () => {});
  const first = place();
  // Waits until the server has added the pack, while this window still has no answer.
  while ((await getBalance()) === before) focusManager.onFocus();
  // Empties the stored list as another window would after seeing the answer. The request of this
  // window is still under way, and the next press has to find it without the list.
  app.userStorage.set(app.OPEN_ORDERS, "[]");
  const again = place();
  await backend.operate({ faults: [] });
  focusManager.onFocus();
  await Promise.all([first, again]);
  // One pack of 1050 is added, not two.
  expect(await getBalance()).toBe(before + 1050);
});

/**
 * Three kinds carry words: the studio's pictures, the rewritten memory and the new character.
 */
const inWords = Object.entries(orders).filter(([, { hasWords }]) => hasWords);
test.each(inWords)(
  "%s, refused after its writer has left, waits for them until it goes out again",
  async (_name, { path, place }) => {
    const words = "결명자차";
    // With drop "before" the server doesn't get the request, so the order is still open when the
    // app restarts.
    await backend.operate({ faults: [{ path, drop: "before" }] });
    void place(words).catch(() => {});
    const news = await restart();
    // The resumed order now meets a refusal. Its writer is no longer waiting for an answer, so it
    // must stay on file with its words.
    await backend.operate({ faults: [{ path, status: 409 }] });
    await until(() => news.length === 1);
    const [returned] = app.readOrders();
    expect(JSON.stringify(returned?.data)).toContain(words);
    expect(app.findReturned(returned?.place ?? "")).toEqual(returned);

    await backend.operate({ faults: [] });
    // The returned writeKey marks this as the same order going out again. The check that follows
    // stands before the await on purpose: the order must stop being offered as soon as it is sent,
    // not when it is answered.
    const again = place(words, returned?.writeKey);
    expect(app.findReturned(returned?.place ?? "")).toBeUndefined();
    await again;
    expect(app.readOrders()).toHaveLength(0);
  },
);

test("a refusal by the service itself ends an order", async () => {
  await backend.operate({ faults: [{ path: "/reroll", status: 409 }] });
  // The fault is still in force here, so the promise can reject only because a 409 of the service
  // itself is taken as final and not repeated like a lost answer.
  await expect(app.patchARPGCharacterReroll(CARD)).rejects.toMatchObject({ metadata: { statusCode: 409 } });
  await backend.operate({ faults: [] });
});
