/*
 * Sums cash usages field by field into a new object, with a zero to start from.
 */
import type { CashUsage } from "@/features/chat/records";

export const NOTHING: CashUsage = { free: 0, paid: 0, total: 0 };

export const addUsage = (one: CashUsage, other: CashUsage): CashUsage => ({
  free: one.free + other.free,
  paid: one.paid + other.paid,
  total: one.total + other.total,
});
