/**
 * Small helpers for values of uncertain type: parsing JSON with a fallback, type checks and
 * picking a value. Parsed JSON is only cast to the expected type, so callers must check its shape
 * themselves.
 */
export function jsonParseSafely<T = Record<string, never>>(
  text: string | null | undefined,
  fallback = {} as T,
): T {
  if (!text) return fallback;
  try {
    return JSON.parse(text) as T;
  } catch {
    return fallback;
  }
}

/** Undefined, null or false, but not 0, "" or []. */
export const isEmpty = (value: unknown): value is null | undefined | false =>
  value === undefined || value === null || value === false;

export const isBoolean = (value: unknown): value is boolean => typeof value === "boolean";

/**
 * Null passes as well, since its `typeof` is "object".
 */
export const isObject = (value: unknown): value is object | null => typeof value === "object";

export const isSymbol = (value: unknown): value is symbol => typeof value === "symbol";

/**
 * The type checks come before the conversion: `Number` throws on symbols and would turn null, true
 * and [] into numbers.
 */
export function isNumeric(value: unknown): boolean {
  return (
    !isEmpty(value) &&
    !isBoolean(value) &&
    !isObject(value) &&
    !isSymbol(value) &&
    Number.isFinite(Number(value))
  );
}

export function validateNoLineHeight(name: string): boolean {
  if (/^\$ex[_-]140/.test(name)) return true;
  const [size = ""] = name.split("-");
  return size.includes("100") || size.includes("140");
}

/**
 * Skips 0 and "" too; undefined when no value is truthy.
 */
export function pickNotFalsy<T>(...values: T[]): T | undefined {
  return values.find(Boolean);
}
