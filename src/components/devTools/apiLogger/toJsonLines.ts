/** Only uploaded pictures, base64 texts of megabytes, are longer. */
const MOST_SHOWN = 100_000;

const shorten = (_key: string, value: unknown) =>
  typeof value === "string" && value.length > MOST_SHOWN
    ? `${value.slice(0, MOST_SHOWN)}… (${value.length.toLocaleString()}자)`
    : value;

export function toJsonLines(value: unknown): string[] {
  try {
    return (JSON.stringify(value, shorten, 2) ?? String(value)).split("\n");
  } catch {
    return [String(value)];
  }
}
