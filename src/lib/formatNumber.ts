/**
 * Shortens numbers for display: with commas, with a unit letter, or cut off at a maximum. The
 * first two formatters print null, undefined, NaN and 0 alike as "0".
 */
type MaybeNumber = number | null | undefined;

const isNothing = (value: MaybeNumber): value is null | undefined | 0 => !value || Number.isNaN(value);

export function formatNumberWithCommas(value: MaybeNumber): string {
  return isNothing(value) ? "0" : value.toLocaleString("en-US");
}

export function formatNumberWithMillion(value: MaybeNumber): string {
  if (isNothing(value)) return "0";
  if (value >= 1_000_000) return `${(value / 1_000_000).toFixed(1).replace(/\.0$/, "")}M`;
  if (value >= 1_000) return `${(value / 1_000).toFixed(1).replace(/\.0$/, "")}K`;
  return String(value);
}

/**
 * Largest first, because the loop stops at the first unit that fits.
 */
const STAT_UNITS = [
  [1e12, "T"],
  [1e9, "B"],
  [1e6, "M"],
  [1e3, "K"],
] as const;

export function formatStatWithSuffix(value = 0): string {
  for (const [unit, suffix] of STAT_UNITS) {
    // Only a full ".00" is dropped, so 1500 gives "1.50K" and 1000 gives "1K".
    if (value >= unit) return `${(value / unit).toFixed(2).replace(/\.00$/, "")}${suffix}`;
  }
  return String(value);
}

/**
 * A count equal to the maximum is still shown exactly.
 */
export function formatCountWithOverflow(count: number, max: number): string {
  return count > max ? `${max}+` : String(count);
}
