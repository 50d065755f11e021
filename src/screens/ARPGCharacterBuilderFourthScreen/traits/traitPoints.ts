import type { ARPGTraitTexts } from "@/features/arpg/characterBuilder";
import type { ARPGTraitCounts } from "@/features/arpg/records/game";

export const MOST_POINTS = 3;

/** Whole numbers from 0 only: with others a sum could hide what it is made of. */
function toPoints(text: string): number {
  const typed = text.trim();
  return /^\d*$/.test(typed) ? Number(typed) : Number.NaN;
}

/** Not a number while one of the entries is none. */
export const sumPoints = ({ high, medium, low }: ARPGTraitTexts) =>
  toPoints(high) + toPoints(medium) + toPoints(low);

export const readPoints = ({ high, medium, low }: ARPGTraitTexts): ARPGTraitCounts => ({
  high: toPoints(high) || 0,
  medium: toPoints(medium) || 0,
  low: toPoints(low) || 0,
});
