/*
 * Turns the balance and consumption type of one movement into the Korean label shown on its row.
 */
import type { UsageHistoryEntry } from "@/features/wallet/records";

type Movement = Pick<UsageHistoryEntry, "balance" | "consumedType" | "isConsumed">;

/** Which pebbits moved: bought or granted ones. */
export function describeKind({ balance, consumedType, isConsumed }: Movement): string | undefined {
  if (consumedType === "unlimited") return undefined;
  const { free, paid } = balance;
  // 100 paid and 20 free pebbits spent together give "유료100+무료20".
  if (isConsumed && consumedType === "mix" && free > 0 && paid > 0)
    return `유료${paid.toLocaleString()}+무료${free.toLocaleString()}`;
  return consumedType === "paid" ? "유료" : "무료";
}
