import type { AutoPurchasePlan } from "@/features/wallet/records";
import { SEOUL_OFFSET_MS } from "../../core/time";
import type { StoredPlan } from "./ledger";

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

const HOUR = 9;

/**
 * The next time that this day of the month comes in Seoul after the day of `from`; in short months it is the last one.
 */
export function getNextDue(from: number, day: number): number {
  // Its UTC fields are those of Seoul.
  const date = new Date(from + SEOUL_OFFSET_MS);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()];
  const getDay = (offset: number) =>
    Math.min(day, new Date(Date.UTC(year, month + offset + 1, 0)).getUTCDate());
  const offset = getDay(0) > date.getUTCDate() ? 0 : 1;
  return Date.UTC(year, month + offset, getDay(offset), HOUR) - SEOUL_OFFSET_MS;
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

export function presentPlan(plan?: StoredPlan): AutoPurchasePlan | null {
  if (!plan) return null;
  const { purchases, dueAt, ...record } = plan;
  return record;
}
