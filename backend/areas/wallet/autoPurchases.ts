import type { StoredPlan } from "./Wallet";

export type PlanChoice = Pick<
  StoredPlan,
  "pebbitQuantity" | "price" | "method" | "recurringBalance" | "recurringDay"
>;

const SEQUENCE = 5;
const FIRST_BONUS = 100;
const getBonus = (pebbitQuantity: number): StoredPlan["bonus"] => ({
  defaultBonusQuantity: Math.round(pebbitQuantity * 0.05),
  firstBonusQuantity: FIRST_BONUS,
  bonusSequence: SEQUENCE,
  sequenceBonusQuantity: Math.round(pebbitQuantity * 0.3),
});

/** The day of the month after `from`; in short months the last one. */
export function getNextDue(from: number, day: number): number {
  const date = new Date(from);
  const inMonth = (offset: number) => {
    const last = new Date(date.getFullYear(), date.getMonth() + offset + 1, 0).getDate();
    return new Date(date.getFullYear(), date.getMonth() + offset, Math.min(day, last), 9).getTime();
  };
  return inMonth(0) > from ? inMonth(0) : inMonth(1);
}

export const createPlan = (choice: PlanChoice, now: number): StoredPlan => ({
  ...choice,
  status: "using",
  bonus: getBonus(choice.pebbitQuantity),
  remainBonusSequence: SEQUENCE,
  registeredAt: new Date(now).toISOString(),
  purchases: 0,
  ...(choice.recurringDay && { dueAt: getNextDue(now, choice.recurringDay) }),
});

/** Counts a purchase of a plan, and says what it brings. */
export function takeFromPlan(plan: StoredPlan) {
  const { bonus, pebbitQuantity } = plan;
  plan.purchases += 1;
  const isRewarded = plan.purchases % SEQUENCE === 0;
  plan.remainBonusSequence = SEQUENCE - (plan.purchases % SEQUENCE);
  return {
    defaultQuantity: pebbitQuantity,
    defaultBonusQuantity: bonus.defaultBonusQuantity,
    ...(plan.purchases === 1 && { firstBonusQuantity: bonus.firstBonusQuantity }),
    ...(isRewarded && { sequenceBonusQuantity: bonus.sequenceBonusQuantity, bonusSequence: SEQUENCE }),
  };
}
