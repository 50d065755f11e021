import { people } from "../../seed/people";
import { firstActs, type PurseAct, readersYear } from "../../seed/purses";
import type { Wallets } from "./wallets";

const DAY_MS = 24 * 60 * 60 * 1000;

function runAct(wallets: Wallets, userId: string, act: PurseAct, now: number) {
  const at = now - act.daysAgo * DAY_MS;
  if ("uses" in act) wallets.spend(userId, act.uses, act.title);
  else if ("grants" in act) {
    const expiredAt = act.forDays ? new Date(at + act.forDays * DAY_MS).toISOString() : undefined;
    wallets.grant(userId, act.grants, act.title, expiredAt);
  } else if ("buys" in act) {
    const { quantity, bonus, firstBonus, ...purchase } = act.buys;
    const pebbit = quantity && {
      defaultQuantity: quantity,
      ...(bonus && { defaultBonusQuantity: bonus }),
      ...(firstBonus && { firstBonusQuantity: firstBonus }),
    };
    wallets.buy(userId, { ...purchase, ...(pebbit && { pebbit }) });
  } else if ("refunds" in act) wallets.refund(userId);
  else if ("failsPlan" in act) wallets.failPlan(userId, act.failsPlan);
  else {
    const { startsPlan: kind, quantity, won, method } = act;
    const rhythm = kind === "term" ? { recurringDay: new Date(at).getDate() } : { recurringBalance: 100 };
    wallets.startPlan(userId, kind, { pebbitQuantity: quantity, price: won, method, ...rhythm });
  }
}

/** Fills the wallets of the seed's users. */
export function seedWallets(wallets: Wallets, now = Date.now()) {
  for (const [index, { id }] of people.entries()) {
    const acts = index === 0 ? readersYear : firstActs;
    for (const act of acts)
      wallets.writeHistory(now - act.daysAgo * DAY_MS, () => runAct(wallets, `user-${id}`, act, now));
  }
}
