import { create } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/userStorage";

export const OPEN_ORDERS = "orders";

export type OrderRequest = {
  service: "Tavio" | "TavioCash" | "TavioGen";
  method?: "post" | "put" | "patch";
  url: string;
  data?: object;
  /** Where one is under way at a time, if the address doesn't tell. */
  place?: string;
  /** Others may be under way there, too. */
  sharesPlace?: boolean;
  /** Where what is ordered has a key of its own. */
  writeKey?: string;
  /** The keys of those that it takes the place of: the server leaves them undone. */
  insteadOf?: string[];
  /** It carries words, which leave the device with who wrote them. */
  hasWords?: boolean;
};

/** On its way, or so for longer than usual. */
export type OrderState = "new" | "late";
export type Order = OrderRequest & {
  place: string;
  writeKey: string;
  since: number;
  /** How often it was refused: each time it goes out again it is another request. */
  refusals?: number;
  /** `stuck`: still asked about, but nobody waits for it any more. `returned`: refused; its words wait for their writer. */
  state: OrderState | "stuck" | "returned";
};

export const readOrders = () => jsonParseSafely<Order[]>(userStorage.getString(OPEN_ORDERS), []);
/** What costs something, or carries words, until it is done; without what other windows have ordered meanwhile. */
const useOrderStore = create(readOrders);

useCurrentUserStore.subscribe(({ currentUser }, before) => {
  if (currentUser?.id !== before.currentUser?.id) useOrderStore.setState(readOrders(), true);
});

// What was refused waits in all windows, and leaves all of them at once.
deviceStorage.watchOtherTabs(() =>
  useOrderStore.setState(
    (orders) => [...orders.filter(isOpen), ...readOrders().filter((order) => !isOpen(order))],
    true,
  ),
);

function edit(change: (orders: Order[]) => Order[]) {
  userStorage.set(OPEN_ORDERS, JSON.stringify(change(readOrders())));
  useOrderStore.setState(change, true);
}
export const removeOrders = (isGone: (order: Order) => boolean) =>
  edit((orders) => orders.filter((order) => !isGone(order)));

export const saveOrder = (order: Order) =>
  edit((orders) =>
    [...orders.filter(({ writeKey }) => writeKey !== order.writeKey), order].sort(
      (a, b) => a.since - b.since,
    ),
  );

export const isOpen = ({ state }: Order) => state !== "returned";
const isStill =
  ({ writeKey }: Order) =>
  (order: Order) =>
    order.writeKey === writeKey && isOpen(order);
/** Not once another window has heard of its fate. */
export const isStillOpen = (order: Order) => readOrders().some(isStill(order));
/** Not once its writer has taken it back. */
export const isWanted = (order: Order) => useOrderStore.getState().some(isStill(order));
/** What the service knows it by. */
export const getRequestKey = ({ writeKey, refusals }: Order) =>
  refusals ? `${writeKey}.${refusals}` : writeKey;
/** Requests older than these have long arrived. */
const MOST_KEYS = 9;
/** Of the requests that one in its place stands for. */
export const getRequestKeys = (order: Order) =>
  [...(order.insteadOf ?? []), getRequestKey(order)].slice(-MOST_KEYS);
export const changeState = (order: Order, state: Order["state"]) =>
  edit((orders) => orders.map((each) => (isStill(order)(each) ? { ...each, state } : each)));
/** What was refused in words waits for its writer. */
export function closeOrder(order: Order, isRefused: boolean) {
  if (isRefused && order.hasWords && isStillOpen(order)) changeState(order, "returned");
  else removeOrders(isStill(order));
}
/** At its place no other one starts. */
export const isAlone = ({ state }: Order) => state === "new" || state === "late";

/** There is none once its fate is known. */
export const useOrderState = (place: string) =>
  useOrderStore((orders) => orders.find((each) => each.place === place && isAlone(each))?.state) as
    | OrderState
    | undefined;
/** All at a place, also what was refused. */
export const useOrdersAt = (place: string) =>
  useOrderStore(useShallow((orders) => orders.filter((each) => each.place === place)));

/** What was refused at a place, until its words go out again or their writer throws them away: its form begins with it. */
export const findReturned = <Data extends object>(place: string) =>
  readOrders().find((each) => each.place === place && !isOpen(each)) as (Order & { data: Data }) | undefined;
/** Tells the keys of their requests, for what goes out in their place. */
export function forgetReturned(isGone: (order: Order) => boolean): string[] {
  const isForgotten = (order: Order) => !isOpen(order) && isGone(order);
  const keys = readOrders().filter(isForgotten).flatMap(getRequestKeys);
  removeOrders(isForgotten);
  return keys;
}
const replaceReturned = (writeKey: string, change: (order: Order) => Order) =>
  edit((orders) =>
    orders.map((order) => (order.writeKey === writeKey && !isOpen(order) ? change(order) : order)),
  );

/** Gives what was refused to one form, under a new key: whatever else held it lets go. */
export function takeReturned(writeKey: string): string {
  const ownKey = uuid();
  replaceReturned(writeKey, (order) => ({
    ...order,
    writeKey: ownKey,
    insteadOf: getRequestKeys(order),
  }));
  return ownKey;
}
export const changeReturned = (writeKey: string, change: object) =>
  replaceReturned(writeKey, (order) => ({ ...order, data: { ...order.data, ...change } }));

/** What was ordered in words leaves the device with who wrote them; all else is still asked for when they are back. */
export const forgetOrdersInWords = () => removeOrders(({ hasWords = false }) => hasWords);
