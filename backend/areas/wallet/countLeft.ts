/*
 * Replays a wallet's history to find how much of one grant's free pebbits is unspent. `rows` must
 * be newest first and contain the `grant` object itself, because the map compares by identity.
 */
import type { Movement } from "./Wallet";

const endOf = ({ expiredAt }: Movement) => (expiredAt ? Date.parse(expiredAt) : Number.POSITIVE_INFINITY);

/** What is left of one grant: those that end first are used first. */
export function countLeft(rows: Movement[], grant: Movement): number {
  const left = new Map<Movement, number>();
  for (const row of rows.toReversed()) {
    if (!row.isConsumed) {
      left.set(row, row.balance.free);
      continue;
    }
    let open = row.balance.free;
    for (const [each, amount] of [...left].sort(([one], [other]) => endOf(one) - endOf(other))) {
      const taken = Math.min(amount, open);
      open -= taken;
      left.set(each, amount - taken);
    }
  }
  return left.get(grant) ?? 0;
}
