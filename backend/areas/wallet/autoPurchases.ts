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

/** The next time that this day of the month comes after the day of `from`; in short months it is the last one. */
export function getNextDue(from: number, day: number): number {
  const date = new Date(from);
  const inMonth = (offset: number) => {
    const last = new Date(date.getFullYear(), date.getMonth() + offset + 1, 0).getDate();
    return new Date(date.getFullYear(), date.getMonth() + offset, Math.min(day, last), 9);
  };
  const next = inMonth(0).getDate() > date.getDate() ? inMonth(0) : inMonth(1);
  return next.getTime();
}

export const createPlan = (choice: PlanChoice, now: number, orderKey?: string): StoredPlan => ({
  ...choice,
  status: "using",
  bonus: getBonus(choice.pebbitQuantity),
  remainBonusSequence: SEQUENCE,
  registeredAt: new Date(now).toISOString(),
  purchases: 0,
  orderKey,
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
