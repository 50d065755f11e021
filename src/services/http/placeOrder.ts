import { CanceledError } from "axios";
import { create } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { untilReturn } from "@/services/query/untilReturn";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/userStorage";
import { ApiInstance } from "./ApiInstance";
import { wasAnswered } from "./wasAnswered";

export const OPEN_ORDERS = "open-orders";
/** So long the server knows a key. */
const KEEP_MS = 24 * 60 * 60 * 1000;
/** Longer than answers usually take. */
const LATE_MS = 10_000;
const SHORTEST_PAUSE_MS = 2000;

type Request = {
  service: "Tavio" | "TavioCash" | "TavioGen";
  method?: "post" | "put" | "patch";
  url: string;
  data?: object;
  /** Where one is under way at a time, if the address doesn't tell. */
  place?: string;
  /** Where what is ordered has a key of its own. */
  writeKey?: string;
  /** It carries words, which leave the device with who wrote them. */
  hasWords?: boolean;
};
export type Order = Request & { place: string; writeKey: string; since: number; isLate?: boolean };

/** `late`: nobody knows yet. Of the others hears only who is told of orders that were placed before this start. */
export type OrderNews = { order: Order; state: "late" | "done" | "refused" | "unknown"; error?: unknown };

type Pursuit = { order: Order; answer: Promise<unknown>; isAwaited: boolean; onLate: (() => void)[] };
const pursuits = new Map<string, Pursuit>();
let tell: (news: OrderNews) => void = () => {};

const read = () => jsonParseSafely<Record<string, Order>>(userStorage.getString(OPEN_ORDERS));
/** What costs something, or carries words, while nobody knows what became of it. */
const useOrderStore = create<Record<string, Order | undefined>>(read);
const getUserId = () => useCurrentUserStore.getState().currentUser?.id;
const isOld = ({ since }: Order) => Date.now() - since > KEEP_MS;

useCurrentUserStore.subscribe(({ currentUser }, before) => {
  if (currentUser?.id === before.currentUser?.id) return;
  pursuits.clear();
  useOrderStore.setState(read(), true);
});

function save(place: string, order: Order | undefined) {
  userStorage.set(OPEN_ORDERS, JSON.stringify({ ...read(), [place]: order }));
  useOrderStore.setState({ [place]: order });
}

/** Only the service itself closes an order: a lost line, or whoever else answers in its place, says nothing about it. */
async function ask(order: Order): Promise<unknown> {
  const { service, method = "post", url, data, writeKey } = order;
  const reader = getUserId();
  const begin = Date.now();
  while (reader === getUserId()) {
    if (isOld(order)) throw new Error("The server has forgotten this order");
    try {
      return await ApiInstance[service].request({
        ...{ method, url, data },
        headers: { "Idempotency-Key": writeKey },
        // It is repeated here, and only while the server knows its key.
        connectionRetries: Number.POSITIVE_INFINITY,
      });
    } catch (error) {
      if (wasAnswered(error)) throw error;
    }
    // What a server can't take must not keep it busy: each time it is left alone for longer.
    await untilReturn(Math.max((Date.now() - begin) / 4, SHORTEST_PAUSE_MS));
  }
  // Whoever has left is never told.
  return new Promise(() => {});
}

function pursue(order: Order): Pursuit {
  const { place, writeKey } = order;
  save(place, order);
  const pursuit: Pursuit = { order, isAwaited: false, onLate: [], answer: Promise.resolve() };
  const isUnderWay = () => pursuits.get(place) === pursuit;
  const timer = setTimeout(() => {
    if (!isUnderWay()) return;
    // It is said once, also over a restart.
    if (!order.isLate) tell({ order, state: "late" });
    pursuit.order = { ...order, isLate: true };
    save(place, pursuit.order);
    for (const each of pursuit.onLate) each();
  }, LATE_MS);
  pursuit.answer = ask(order).finally(() => {
    clearTimeout(timer);
    if (isUnderWay()) pursuits.delete(place);
    // Another window may have placed the next one.
    if ((read()[place] ?? order).writeKey === writeKey) save(place, undefined);
  });
  pursuits.set(place, pursuit);
  return pursuit;
}

/**
 * Sends what costs something, or carries words, until the service itself has answered: also after its screen was left
 * and at the next start, always under one key, so that it is done once. The promise tells the truth, however late;
 * `onLate` is called when that takes longer than usual. At each `place` one is under way at a time: the same order joins
 * it, another one doesn't start, and its reader is told of the open one.
 */
export async function placeOrder<Result>(request: Request, onLate?: () => void): Promise<Result> {
  const { place = request.url } = request;
  const known = read()[place];
  const open = pursuits.get(place) ?? (known && !isOld(known) ? pursue(known) : undefined);
  const isOther = open && JSON.stringify(open.order.data) !== JSON.stringify(request.data);
  // Who names its key has come back for it.
  const isPressed = open?.order.writeKey !== request.writeKey;
  if (open && isPressed && (isOther || open.order.isLate)) tell({ order: open.order, state: "late" });
  if (isOther) throw new CanceledError();
  const pursuit =
    open ?? pursue({ ...request, writeKey: request.writeKey ?? uuid(), place, since: Date.now() });
  pursuit.isAwaited = true;
  if (pursuit.order.isLate) onLate?.();
  else if (onLate) pursuit.onLate.push(onLate);
  return pursuit.answer as Promise<Result>;
}

/** Asks what became of orders that were placed before this start. */
export function resumeOrders(listener: typeof tell) {
  tell = listener;
  for (const order of Object.values(read())) {
    if (pursuits.has(order.place)) continue;
    const pursuit = pursue(order);
    const report = (state: OrderNews["state"], error?: unknown) =>
      pursuit.isAwaited || tell({ order, state, error });
    pursuit.answer.then(
      () => report("done"),
      (error) => report(wasAnswered(error) ? "refused" : "unknown", error),
    );
  }
}

/** What was ordered in words leaves the device with who wrote them; all else is still asked for when they are back. */
export const forgetOrdersInWords = () =>
  userStorage.set(
    OPEN_ORDERS,
    JSON.stringify(Object.fromEntries(Object.entries(read()).filter(([, { hasWords }]) => !hasWords))),
  );

/** On its way, or so for longer than usual. There is none once its fate is known. */
export type OrderState = "new" | "late";
export const useOrderState = (place: string): OrderState | undefined =>
  useOrderStore(({ [place]: order }) => order && (order.isLate ? "late" : "new"));

/** What is open at a place, and at those whose names begin with it. */
export const getOpenOrders = (place: string, orders = useOrderStore.getState()): Order[] =>
  Object.values(orders).flatMap((order) => (order?.place.startsWith(place) ? [order] : []));
export const useOpenOrders = (place: string) =>
  useOrderStore(useShallow((orders) => getOpenOrders(place, orders)));
