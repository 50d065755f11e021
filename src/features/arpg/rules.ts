import { ARPG_STAT_NAMES, HIDDEN_ITEM_DESCRIPTION } from "@/lib/arpg";
import type { ARPGOption, ARPGOptionKind } from "./records/game";
import type { ARPGStatKey, ARPGStatMap } from "./records/history";

/** Hidden broods and classes can't be selected; only a random choice yields them. */
export function checkHiddenItem(kind: ARPGOptionKind, option: ARPGOption): boolean {
  const text = kind === "brood" ? option.passiveSkillDescription : option.description;
  return text !== undefined && (text === HIDDEN_ITEM_DESCRIPTION || option.isHiddenOpen);
}

const TIERS = [
  { from: 1, to: 5, tier: 1 },
  { from: 6, to: 10, tier: 2 },
  { from: 11, to: 14, tier: 3 },
  { from: 15, to: 19, tier: 4 },
  { from: 20, to: 20, tier: 5 },
] as const;

export type ARPGGradeTier = (typeof TIERS)[number]["tier"];

/** Unknown grades belong to the lowest tier. */
export const getGradeTier = (grade: number): ARPGGradeTier =>
  TIERS.find(({ from, to }) => from <= grade && grade <= to)?.tier ?? 1;

const COLORS = { 1: "gray", 2: "green", 3: "blue", 4: "purple", 5: "red" } as const;

/** Badge colour for the grade of an item or skill. */
export const getGradeColor = (grade: number) => COLORS[getGradeTier(grade)];

export type ARPGStatChange = {
  statKey: ARPGStatKey;
  statName?: string;
  beforeValue: number;
  afterValue: number;
  change: number;
};

/** Stats whose values differ, in the order of `beforeStat`. */
export function getStatChanges(beforeStat?: ARPGStatMap, afterStat?: ARPGStatMap): ARPGStatChange[] {
  if (!beforeStat || !afterStat) return [];
  return (Object.keys(beforeStat) as ARPGStatKey[]).flatMap((statKey) => {
    const beforeValue = beforeStat[statKey];
    const afterValue = afterStat[statKey];
    if (beforeValue === undefined || afterValue === undefined || beforeValue === afterValue) return [];
    return {
      statKey,
      statName: ARPG_STAT_NAMES[statKey],
      beforeValue,
      afterValue,
      change: afterValue - beforeValue,
    };
  });
}
