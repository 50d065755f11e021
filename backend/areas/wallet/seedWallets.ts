/*
 * Fills wallets by replaying lists of movements, each at its own moment in the past. The first
 * person gets the signed-in movements, the others the default ones. `writeHistory` moves the
 * wallets' clock for one movement, and `applyMovement` picks the wallet method by the key that the
 * movement has.
 */
import { people } from "../../seed/people";
import { defaultMovements, signedInMovements, type WalletMovement } from "../../seed/wallets";
import type { Wallets } from "./wallets";

const DAY_MS = 24 * 60 * 60 * 1000;

function applyMovement(wallets: Wallets, userId: string, movement: WalletMovement, now: number) {
  const at = now - movement.daysAgo * DAY_MS;
  if ("uses" in movement) wallets.spend(userId, movement.uses, movement.title);
  else if ("grants" in movement) {
    // The lifetime counts from the day of the grant, not from today: 7 days granted 10 days ago
    // ended 3 days ago.
    const expiredAt = movement.forDays ? new Date(at + movement.forDays * DAY_MS).toISOString() : undefined;
    wallets.grant(userId, movement.grants, movement.title, expiredAt);
  } else if ("buys" in movement) {
    const { quantity, bonus, firstBonus, ...purchase } = movement.buys;
    // Without a quantity, the purchase is listed as a payment but adds no pebbits.
    const pebbit = quantity && {
      defaultQuantity: quantity,
      ...(bonus && { defaultBonusQuantity: bonus }),
      ...(firstBonus && { firstBonusQuantity: firstBonus }),
    };
    wallets.buy(userId, { ...purchase, ...(pebbit && { pebbit }) });
  } else if ("refunds" in movement) wallets.refund(userId);
  else if ("failsPlan" in movement) wallets.failPlan(userId, movement.failsPlan);
  else {
    const { startsPlan: kind, quantity, won, method } = movement;
    const rhythm = kind === "term" ? { recurringDay: new Date(at).getDate() } : { recurringBalance: 100 };
    wallets.startPlan(userId, kind, { pebbitQuantity: quantity, price: won, method, ...rhythm });
  }
}

/** Fills the wallets of the seed's users. */
export function seedWallets(wallets: Wallets, now = Date.now()) {
  for (const [index, { id }] of people.entries()) {
    const movements = index === 0 ? signedInMovements : defaultMovements;
    // Spending checks the balance built up so far, so a list must name grants and purchases before
    // the spending that needs them.
    for (const movement of movements)
      wallets.writeHistory(now - movement.daysAgo * DAY_MS, () =>
        applyMovement(wallets, `user-${id}`, movement, now),
      );
  }
}
