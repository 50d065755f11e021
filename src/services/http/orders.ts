import { create } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { jsonParseSafely } from "@/lib/value";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/userStorage";

export const OPEN_ORDERS = "open-orders";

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
  /** It carries words, which leave the device with who wrote them. */
  hasWords?: boolean;
};

/** On its way, or so for longer than usual. */
export type OrderState = "new" | "late";
export type Order = OrderRequest & {
  place: string;
  writeKey: string;
  since: number;
  /** `stuck`: still asked about, but nobody waits for it any more. `returned`: refused; its words wait for their writer. */
  state: OrderState | "stuck" | "returned";
};

const read = () => jsonParseSafely<Record<string, Order>>(userStorage.getString(OPEN_ORDERS));
/** What costs something, or carries words, until it is done; by its key. */
const useOrderStore = create<Record<string, Order | undefined>>(read);

useCurrentUserStore.subscribe(({ currentUser }, before) => {
  if (currentUser?.id !== before.currentUser?.id) useOrderStore.setState(read(), true);
});

export const readOrders = (): Order[] => Object.values(read());

export function saveOrder(order: Order, isKept = true) {
  const change = { [order.writeKey]: isKept ? order : undefined };
  userStorage.set(OPEN_ORDERS, JSON.stringify({ ...read(), ...change }));
  useOrderStore.setState(change);
}

/** What was refused in words waits for its writer. */
export const closeOrder = (order: Order, isRefused = true) =>
  saveOrder({ ...order, state: "returned" }, isRefused && Boolean(order.hasWords));

export const isOpen = ({ state }: Order) => state !== "returned";
/** At its place no other one starts. */
export const isAlone = ({ state }: Order) => state === "new" || state === "late";

const findOrders = (place: string, orders: Record<string, Order | undefined>) =>
  Object.values(orders)
    .filter((order) => order !== undefined)
    .filter((order) => order.place === place);

/** There is none once its fate is known. */
export const useOrderState = (place: string) =>
  useOrderStore((orders) => findOrders(place, orders).find(isAlone)?.state as OrderState | undefined);
/** The last one at a place, also if it was refused. */
export const useLastOrder = (place: string) => useOrderStore((orders) => findOrders(place, orders).at(-1));
export const useOpenOrders = (place: string) =>
  useOrderStore(useShallow((orders) => findOrders(place, orders).filter(isOpen)));

/** What was refused at a place, until its words go out again or their writer throws them away: its form begins with it. */
export const findReturned = <Data extends object>(place: string) =>
  findOrders(place, read()).find((order) => !isOpen(order)) as (Order & { data: Data }) | undefined;
export function forgetReturned(isGone: (order: Order) => boolean) {
  for (const order of readOrders()) if (!isOpen(order) && isGone(order)) saveOrder(order, false);
}

/** What was ordered in words leaves the device with who wrote them; all else is still asked for when they are back. */
export const forgetOrdersInWords = () =>
  userStorage.set(
    OPEN_ORDERS,
    JSON.stringify(Object.fromEntries(Object.entries(read()).filter(([, { hasWords }]) => !hasWords))),
  );
