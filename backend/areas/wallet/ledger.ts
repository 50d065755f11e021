/*
 * Defines what a wallet holds and the arithmetic on its history. A wallet keeps movements, from
 * which the balance is summed, next to its payments, plans and spent cash. `createRow` makes the
 * entries, and `countLeft` replays them to see what remains of one grant. The functions here
 * compute and return values without changing a wallet, so storing an entry at the front of `rows`
 * is up to the caller.
 */
import type { CashUsage } from "@/features/chat/records";
import type {
  AutoPurchasePlan,
  PaymentHistoryEntry,
  PebbitBalance,
  UsageHistoryEntry,
} from "@/features/wallet/records";

export type Movement = UsageHistoryEntry & { type: "consumed" | "rewarded" | "supported" | "expired" };
export type Payment = PaymentHistoryEntry & { type: "pebbit" | "auto-purchase" | "etc" };

export type PlanKind = "balance" | "term";
/**
 * `purchases` and `dueAt` are bookkeeping that `presentPlan` removes before a plan is shown.
 */
export type StoredPlan = AutoPurchasePlan & {
  purchases: number;
  /** Next purchase of a monthly plan. */
  dueAt?: number;
};

export type Wallet = {
  /** Latest first. The balance is their sum. */
  rows: Movement[];
  /** Latest first. */
  payments: Payment[];
  /**
   * Keyed by kind, so a wallet holds at most one plan of each.
   */
  plans: { [Kind in PlanKind]?: StoredPlan };
  offersEndAt?: number;
  /** Part of a creator's cash that has been spent. */
  spentCash?: number;
};

type Details = Partial<Pick<Movement, "isConsumed" | "date" | "expiredAt" | "type">>;

/** Creates a history entry. */
export const createRow = (
  title: string,
  { free, paid }: PebbitBalance,
  {
    isConsumed = false,
    date = new Date().toISOString(),
    expiredAt,
    type = isConsumed ? "consumed" : "rewarded",
  }: Details = {},
): Movement => ({
  date,
  title,
  isConsumed,
  balance: { free, paid, total: free + paid },
  consumedType: free && paid ? "mix" : paid ? "paid" : "free",
  product: "pebbit",
  type,
  ...(expiredAt && { expiredAt }),
});

/**
 * Grants without an end sort last and are used up after those that expire.
 */
const endOf = ({ expiredAt }: Movement) => (expiredAt ? Date.parse(expiredAt) : Number.POSITIVE_INFINITY);

/** What is left of a grant. Grants that expire first are used first. */
export function countLeft(rows: Movement[], grant: Movement): number {
  // The keys are the row objects themselves, so a copy of a grant isn't found and counts as 0.
  const left = new Map<Movement, number>();
  // Goes from the oldest row to the newest, so a use draws only on grants that were there before
  // it.
  for (const row of rows.toReversed()) {
    if (!row.isConsumed) {
      left.set(row, row.balance.free);
      continue;
    }
    let open = row.balance.free;
    // With 100 that expire and 50 that don't, a use of 120 empties the first and leaves 30 of the
    // second.
    for (const [each, amount] of [...left].sort(([one], [other]) => endOf(one) - endOf(other))) {
      const taken = Math.min(amount, open);
      open -= taken;
      left.set(each, amount - taken);
    }
  }
  return left.get(grant) ?? 0;
}

export const NO_USAGE: CashUsage = { free: 0, paid: 0, total: 0 };

export const addUsage = (one: CashUsage, other: CashUsage): CashUsage => ({
  free: one.free + other.free,
  paid: one.paid + other.paid,
  total: one.total + other.total,
});
