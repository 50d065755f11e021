/**
 * Inclusive, gapless ranges for whole grades from 1 to 20: 12 gives tier 3, while 0 or 21 matches
 * none.
 */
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
