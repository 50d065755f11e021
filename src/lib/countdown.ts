/**
 * Formats durations as two-digit clock parts and measures the time left until a moment. Negative
 * durations become 0, fractions are rounded down, and the largest part is not wrapped, so it can
 * outgrow two digits. The whole seconds from getRemainingSeconds suit the formatters that take
 * seconds.
 */
const two = (value: number) => String(value).padStart(2, "0");
const positive = (value: number) => Math.max(0, value);

/**
 * There is no part for hours: 3661 seconds give "61:01".
 */
export function formatTimeInSeconds(seconds: number): string {
  const left = positive(seconds);
  return `${two(Math.floor(left / 60))}:${two(Math.floor(left % 60))}`;
}

export function formatTimeInCentiseconds(centiseconds: number): string {
  const left = positive(centiseconds);
  return `${two(Math.floor(left / 100))}:${two(Math.floor(left % 100))}`;
}

export function getRemainingSeconds(moment: string | number | Date): number {
  const left = Math.floor((new Date(moment).getTime() - Date.now()) / 1000);
  // An unreadable moment gives NaN, which Math.max would pass on; it counts as already over.
  return Number.isNaN(left) ? 0 : positive(left);
}

/**
 * Hours run on past a day: 90061 seconds give "25", "01" and "01".
 */
export function getCountdownParts(seconds: number) {
  const left = positive(seconds);
  return {
    hours: two(Math.floor(left / 3600)),
    minutes: two(Math.floor((left % 3600) / 60)),
    seconds: two(Math.floor(left % 60)),
  };
}

export function formatTimeAsCountdown(seconds: number): string {
  const { hours, minutes, seconds: rest } = getCountdownParts(seconds);
  return `${hours} : ${minutes} : ${rest}`;
}
