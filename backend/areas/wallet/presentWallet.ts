/*
 * Prepares wallet rows for reading: cuts them into pages and adjusts what a payment says about
 * refunds. The stored rows stay as they are.
 */
import type { PaymentHistoryEntry } from "@/features/wallet/records";
import type { Payment, Wallet } from "./Wallet";

const REFUND_MS = 7 * 24 * 60 * 60 * 1000;

type Question = { page?: string; limit?: string; type?: string };

/** One numbered page of the rows of a type. */
export function takePage<Row extends { type: string }>(rows: Row[], { type = "all", ...query }: Question) {
  // Anything that isn't a number, and 0 or less, means the first page.
  const page = Math.max(1, Number(query.page) || 1);
  // A missing limit or 0 becomes 10, -5 becomes 1 and 500 becomes 100.
  const limit = Math.min(100, Math.max(1, Number(query.limit) || 10));
  return rows.filter((row) => type === "all" || type === row.type).slice((page - 1) * limit, page * limit);
}

export const hasPaid = ({ payments }: Wallet) => payments.some(({ status }) => status !== "failPurchase");

export function presentPayment({ type, ...payment }: Payment): PaymentHistoryEntry {
  // Lateness is worked out at each read, so no job has to update payments when their seven days
  // are over.
  const isLate = Date.now() - Date.parse(payment.paymentDate) > REFUND_MS;
  return payment.status === "possibleRefund" && isLate ? { ...payment, status: "impossibleRefund" } : payment;
}
