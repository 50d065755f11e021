/*
 * Reduces the two plans to short labels with a failure flag, balance first. A missing plan has an
 * undefined status and drops out: a failed balance plan without a monthly plan gives one entry,
 * 잔액형 with isFailed true.
 */
import type { AutoPurchasePlan } from "@/features/wallet/records";

export type AutoPurchaseType = { label: string; isFailed: boolean };
type Plan = AutoPurchasePlan | null | undefined;

/** The plans that run or have to be looked after. */
export const getAutoPurchaseTypes = (balance: Plan, term: Plan): AutoPurchaseType[] =>
  [
    { label: "잔액형", status: balance?.status },
    { label: "날짜형", status: term?.status },
  ]
    .filter(({ status }) => status === "using" || status === "failed")
    .map(({ label, status }) => ({ label, isFailed: status === "failed" }));
