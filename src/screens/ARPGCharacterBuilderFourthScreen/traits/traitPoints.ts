/*
 * Turns typed trait points into numbers, strictly for the sum and leniently for the counts.
 */
import type { ARPGTraitTexts } from "@/features/arpg/characterBuilder";
import type { ARPGTraitCounts } from "@/features/arpg/records/game";

export const MAX_POINTS = 3;

/** NaN unless the text is a non-negative integer. */
function parsePointText(text: string): number {
  // Empty text passes the test and gives 0; "-1" and "1.5" fail it.
  const typed = text.trim();
  return /^\d*$/.test(typed) ? Number(typed) : Number.NaN;
}

/**
 * One bad text makes the whole sum NaN.
 */
export const sumPoints = ({ high, medium, low }: ARPGTraitTexts) =>
  parsePointText(high) + parsePointText(medium) + parsePointText(low);

/**
 * Bad texts become 0 here, so 2, x and 1 give 2, 0 and 1.
 */
export const parsePoints = ({ high, medium, low }: ARPGTraitTexts): ARPGTraitCounts => ({
  high: parsePointText(high) || 0,
  medium: parsePointText(medium) || 0,
  low: parsePointText(low) || 0,
});
