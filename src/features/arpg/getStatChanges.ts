/*
 * Compares two stat maps and lists what changed, with display names and signed differences.
 */
import { ARPG_STAT_NAMES } from "@/lib/arpg/constants";
import type { ARPGStatKey, ARPGStatMap } from "./records/history";

export type ARPGStatChange = {
  statKey: ARPGStatKey;
  statName?: string;
  beforeValue: number;
  afterValue: number;
  change: number;
};

/** Stats whose values differ, in the order of `beforeStat`. */
export function getStatChanges(beforeStat?: ARPGStatMap, afterStat?: ARPGStatMap): ARPGStatChange[] {
  // Without both maps there is nothing to compare, so the result is empty.
  if (!beforeStat || !afterStat) return [];
  return (Object.keys(beforeStat) as ARPGStatKey[]).flatMap((statKey) => {
    const beforeValue = beforeStat[statKey];
    const afterValue = afterStat[statKey];
    // Returning an empty array makes `flatMap` skip the stat; a value of 0 still counts as
    // present.
    if (beforeValue === undefined || afterValue === undefined || beforeValue === afterValue) return [];
    // From 7 to 5 the change is -2.
    return {
      statKey,
      statName: ARPG_STAT_NAMES[statKey],
      beforeValue,
      afterValue,
      change: afterValue - beforeValue,
    };
  });
}
