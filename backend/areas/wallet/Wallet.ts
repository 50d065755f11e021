import type { AutoPurchasePlan, PaymentHistoryEntry, UsageHistoryEntry } from "@/features/wallet/records";

export type Movement = UsageHistoryEntry & { type: "consumed" | "rewarded" | "supported" | "expired" };
export type Payment = PaymentHistoryEntry & { type: "pebbit" | "auto-purchase" | "etc" };

export type PlanKind = "balance" | "term";
export type StoredPlan = AutoPurchasePlan & {
  purchases: number;
  /** The next purchase of a monthly plan. */
  dueAt?: number;
};

export type Wallet = {
  /** Every movement, the newest first. Their sum is the balance. */
  rows: Movement[];
  /** The newest first. */
  payments: Payment[];
  plans: { [Kind in PlanKind]?: StoredPlan };
  offersEndAt?: number;
  /** Of what a creator has earned. */
  spentCash?: number;
};
