/*
 * Works out the terms and the timing of automatic purchases. `createPlan` turns a choice into a
 * stored plan, `takeFromPlan` changes that plan with each purchase and tells what it brings, and
 * `presentPlan` strips the internal fields before a plan is shown. Nothing here moves pebbits or
 * sets the next due date after a purchase, so callers have to do both.
 */
import type { AutoPurchasePlan } from "@/features/wallet/records";
import { SEOUL_OFFSET_MS } from "../../core/time";
import type { StoredPlan } from "./ledger";

export type PlanChoice = Pick<
  StoredPlan,
  "pebbitQuantity" | "price" | "method" | "recurringBalance" | "recurringDay"
>;

const SEQUENCE = 5;
const FIRST_BONUS = 100;
/**
 * For 300 pebbits this gives 15 with each purchase and 90 with every fifth one.
 */
const getBonus = (pebbitQuantity: number): StoredPlan["bonus"] => ({
  defaultBonusQuantity: Math.round(pebbitQuantity * 0.05),
  firstBonusQuantity: FIRST_BONUS,
  bonusSequence: SEQUENCE,
  sequenceBonusQuantity: Math.round(pebbitQuantity * 0.3),
});

const HOUR = 9;

/** The next date after `from` with this day of the month, in Seoul. Shorter months use their last day. */
export function getNextDue(from: number, day: number): number {
  // The UTC fields of this date are Seoul's local time.
  const date = new Date(from + SEOUL_OFFSET_MS);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()];
  // Day 0 of the following month is the last day of the wanted one, so day 31 becomes 28 in
  // February 2027.
  const getDay = (offset: number) =>
    Math.min(day, new Date(Date.UTC(year, month + offset + 1, 0)).getUTCDate());
  // The comparison is strict, so a purchase made on the due day gets next month's date and not the
  // same one again.
  const offset = getDay(0) > date.getUTCDate() ? 0 : 1;
  // A month index of 12 rolls over, so December leads to January of the next year.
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

/** Counts a purchase of the plan. Returns its pebbits and bonuses. */
export function takeFromPlan(plan: StoredPlan) {
  const { bonus, pebbitQuantity } = plan;
  plan.purchases += 1;
  const isRewarded = plan.purchases % SEQUENCE === 0;
  // Counts 4, 3, 2, 1 and is back at 5 with the fifth purchase, the one that is rewarded.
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
