/** Shortens base64 texts of uploaded pictures. */
const MAX_TEXT_LENGTH = 100_000;

/**
 * Replacer for JSON.stringify, which calls it for nested values too. A text of exactly 100,000
 * characters is kept; one of 100,001 is cut and its full length appended.
 */
const shorten = (_key: string, value: unknown) =>
  typeof value === "string" && value.length > MAX_TEXT_LENGTH
    ? `${value.slice(0, MAX_TEXT_LENGTH)}… (${value.length.toLocaleString()}자)`
    : value;

/**
 * JSON.stringify returns undefined for undefined or a function, hence the fallback to String.
 */
export function toJsonLines(value: unknown): string[] {
  try {
    // Line breaks inside JSON strings are escaped, so the split only cuts at the formatting.
    return (JSON.stringify(value, shorten, 2) ?? String(value)).split("\n");
  } catch {
    // Circular structures and BigInt values make JSON.stringify throw; they become a single line.
    return [String(value)];
  }
}
