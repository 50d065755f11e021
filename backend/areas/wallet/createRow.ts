/*
 * Builds a movement from a title and a balance, deriving its total and its kind of pebbits.
 */
import type { PebbitBalance } from "@/features/wallet/records";
import type { Movement } from "./Wallet";

/**
 * The type follows `isConsumed` unless given, and a zero balance counts as "free". `expiredAt` is
 * left out entirely when there is none.
 */
type Details = Partial<Pick<Movement, "isConsumed" | "date" | "expiredAt" | "type">>;

/** One movement. Those without any type are uses and gains. */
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
