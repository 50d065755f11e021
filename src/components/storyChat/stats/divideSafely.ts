/**
 * Divides, but gives 0 instead of Infinity or NaN for a zero divisor.
 */
export const divideSafely = (a: number, b: number) => (b === 0 ? 0 : a / b);
