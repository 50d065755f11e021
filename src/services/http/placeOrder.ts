import { CanceledError } from "axios";
import { uuid } from "@/lib/uuid";
import { untilReturn } from "@/services/query/untilReturn";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { ApiInstance } from "./ApiInstance";
import {
  changeState,
  closeOrder,
  getRequestKey,
  getRequestKeys,
  isAlone,
  isOpen,
  isStillOpen,
  isWanted,
  type Order,
  type OrderRequest,
  readOrders,
  removeOrders,
  saveOrder,
} from "./orders";
import { wasAnswered } from "./wasAnswered";

/** So long the server knows a key. */
const KEEP_MS = 24 * 60 * 60 * 1000;
/** Longer than answers usually take. */
const LATE_MS = 10_000;
/** So long an order is waited for, and keeps others from its place. */
const PATIENCE_MS = 10 * 60 * 1000;
const SHORTEST_PAUSE_MS = 2000;

/** `late`: nobody knows yet. Of the others hears only who is told of orders that nobody waits for. */
export type OrderNews = { order: Order; state: "late" | "done" | "refused" | "unknown"; error?: unknown };

type Pursuit = {
  order: Order;
  answer: Promise<unknown>;
  /** Fails once it has taken so long that nobody waits any more. */
  patience: Promise<never>;
  isAwaited: boolean;
  onLate: (() => void)[];
};
const pursuits = new Map<string, Pursuit>();
let tell: (news: OrderNews) => void = () => {};

const getUserId = () => useCurrentUserStore.getState().currentUser?.id;
const isOld = ({ since }: Order) => Date.now() - since > KEEP_MS;

useCurrentUserStore.subscribe(({ currentUser }, before) => {
  if (currentUser?.id !== before.currentUser?.id) pursuits.clear();
});

/** Only the service itself closes an order: a lost line, or whoever else answers in its place, says nothing about it. */
async function ask(order: Order): Promise<unknown> {
  const { service, method = "post", url, data, insteadOf } = order;
  const reader = getUserId();
  const begin = Date.now();
  while (reader === getUserId() && isWanted(order)) {
    if (isOld(order)) throw new Error("The server has forgotten this order");
    try {
      return await ApiInstance[service].request({
        ...{ method, url, data },
        headers: { "Idempotency-Key": getRequestKey(order), "Given-Up-Keys": insteadOf?.join(" ") },
        // It is repeated here, and only while the server knows its key.
        connectionRetries: Number.POSITIVE_INFINITY,
      });
    } catch (error) {
      if (wasAnswered(error)) throw error;
    }
    // What a server can't take must not keep it busy: each time it is left alone for longer.
    await untilReturn(Math.max((Date.now() - begin) / 4, SHORTEST_PAUSE_MS));
  }
  // Whoever has left, or wants it no more, is never told.
  return new Promise(() => {});
}

function pursue(order: Order): Pursuit {
  const { writeKey, since } = order;
  saveOrder(order);
  const timers: ReturnType<typeof setTimeout>[] = [];
  const pursuit: Pursuit = {
    order,
    answer: ask(order),
    patience: new Promise((_, reject) => {
      const left = Math.max(since + PATIENCE_MS - Date.now(), 0);
      timers.push(setTimeout(() => reject(new CanceledError()), left));
    }),
    isAwaited: false,
    onLate: [],
  };
  pursuits.set(writeKey, pursuit);
  const isUnderWay = () => pursuits.get(writeKey) === pursuit;
  function turn(state: Order["state"]) {
    if (!isUnderWay()) return;
    pursuit.order = { ...order, state };
    changeState(order, state);
  }
  function end(state: OrderNews["state"], error?: unknown) {
    for (const timer of timers) clearTimeout(timer);
    if (!isUnderWay()) return;
    pursuits.delete(writeKey);
    // Another window may have heard of it first.
    const isToldElsewhere = !isStillOpen(order);
    closeOrder(order, state !== "done");
    const isStuck = pursuit.order.state === "stuck";
    if (!isToldElsewhere && pursuit.onLate.length === 0 && (isStuck || !pursuit.isAwaited))
      tell({ order, state, error });
  }
  const beLate = () => {
    if (!isUnderWay()) return;
    // It is said once, also over a restart.
    if (pursuit.order.state === "new") {
      tell({ order, state: "late" });
      turn("late");
    }
    for (const each of pursuit.onLate) each();
  };
  timers.push(setTimeout(beLate, LATE_MS));
  pursuit.patience.catch(() => turn("stuck"));
  pursuit.answer.then(
    () => end("done"),
    (error) => end(wasAnswered(error) ? "refused" : "unknown", error),
  );
  return pursuit;
}

/**
 * Sends what costs something, or carries words, until the service itself has answered: also after its screen was left
 * and at the next start, always under one key, so that it is done once. The promise tells the truth, however late;
 * `onLate` is called when that takes longer than usual, and without it nobody waits longer than some minutes. At each
 * `place` one is under way at a time: the same order joins it, another one doesn't start, and its reader is told of the
 * open one.
 */
export async function placeOrder<Result>(request: OrderRequest, onLate?: () => void): Promise<Result> {
  const { place = request.url, writeKey = uuid() } = request;
  const before = readOrders().find((each) => each.writeKey === writeKey && !isOpen(each));
  const refusals = before && (before.refusals ?? 0) + 1;
  const insteadOf = before ? getRequestKeys(before) : request.insteadOf;
  const order: Order = {
    ...{ ...request, place, writeKey, refusals, insteadOf },
    ...{ since: Date.now(), state: "new" },
  };
  // Another window may have heard of one that is still asked about here.
  const known = [...Array.from(pursuits.values(), (pursuit) => pursuit.order), ...readOrders()];
  const open = known.filter((each) => each.place === place && isOpen(each) && !isOld(each));
  const same = open.find(({ data }) => JSON.stringify(data) === JSON.stringify(request.data));
  const other = same || request.sharesPlace ? undefined : open.find(isAlone);
  if (other) {
    tell({ order: other, state: "late" });
    if (order.hasWords) saveOrder({ ...order, state: "returned" });
    throw new CanceledError();
  }
  // Who names its key has come back for it.
  if (same && same.state !== "new" && same.writeKey !== request.writeKey)
    tell({ order: same, state: "late" });
  const pursuit = pursuits.get((same ?? order).writeKey) ?? pursue(same ?? order);
  pursuit.isAwaited = true;
  if (onLate) pursuit.onLate.push(onLate);
  if (pursuit.order.state !== "new") onLate?.();
  return (onLate ? pursuit.answer : Promise.race([pursuit.answer, pursuit.patience])) as Promise<Result>;
}

/**
 * A later one takes the place of those that nobody waits for any more, or their writer throws them away. Tells their
 * keys: one may just be at the server.
 */
export function giveUpOrders(place: string, only?: Order): string[] {
  const isGivenUp = (order: Order) =>
    order.place === place && !isAlone(order) && (!only || order.writeKey === only.writeKey);
  const keys = readOrders().filter(isGivenUp).flatMap(getRequestKeys);
  for (const { order } of pursuits.values()) if (isGivenUp(order)) pursuits.delete(order.writeKey);
  removeOrders(isGivenUp);
  return keys;
}

/** Asks what became of orders that were placed before this start. */
export function resumeOrders(listener: typeof tell) {
  tell = listener;
  for (const order of readOrders()) if (isOpen(order) && !pursuits.has(order.writeKey)) pursue(order);
}
