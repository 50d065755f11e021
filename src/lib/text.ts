/** Cuts a text to `max` UTF-16 units without splitting an emoji. */
export function cutBetweenCharacters(text: string, max: number): string {
  // True when the cut would fall between the two halves of a surrogate pair; the whole pair is
  // then left out.
  const splitsPair = /[\uD800-\uDBFF]/.test(text.charAt(max - 1)) && /[\uDC00-\uDFFF]/.test(text.charAt(max));
  return text.slice(0, splitsPair ? max - 1 : max);
}

/**
 * The ellipsis comes on top of `max`, so a cut text can be `max` + 1 units long.
 */
export const cutString = (text: string, max: number): string =>
  text.length <= max ? text : `${cutBetweenCharacters(text, max)}…`;

const NAMED_ENTITIES: Record<string, string> = {
  amp: "&",
  apos: "'",
  gt: ">",
  lt: "<",
  nbsp: "\u00A0",
  quot: '"',
};

const MAX_CODE_POINT = 0x10ffff;

/**
 * Returns an unknown entity unchanged, which lets the loop in `decodeHTMLEntities` come to an end.
 */
function decodeEntity(entity: string, name: string): string {
  const lower = name.toLowerCase();
  // `Object.hasOwn` keeps inherited keys such as "constructor" from being taken for entities.
  const named = Object.hasOwn(NAMED_ENTITIES, lower) ? NAMED_ENTITIES[lower] : undefined;
  if (named !== undefined) return named;
  if (!lower.startsWith("#")) return entity;
  const code = lower.startsWith("#x")
    ? Number.parseInt(lower.slice(2), 16)
    : Number.parseInt(lower.slice(1), 10);
  // NaN from "&#x;" fails both comparisons, and a code above the maximum would make
  // `String.fromCodePoint` throw.
  return code >= 0 && code <= MAX_CODE_POINT ? String.fromCodePoint(code) : entity;
}

export function decodeHTMLEntities(text: unknown): string {
  if (typeof text !== "string") return "";
  let current = text;
  // Repeats until nothing changes, for text that was encoded more than once. It ends because each
  // replacement makes the text shorter.
  for (;;) {
    const decoded = current.replace(/&([a-z\d#]+);/gi, decodeEntity);
    if (decoded === current) return decoded;
    current = decoded;
  }
}

export function sanitizeFileName(name: unknown): string {
  return typeof name === "string" ? name.replace(/[/\\:*?"<>|]/g, "_").trim() : "";
}

/** Whether a search text is a "#tag". */
export function checkHashString(text: string): boolean {
  return /^#\S/.test(text);
}

/**
 * Leaves out empty strings as well as undefined, so no blank lines arise from them.
 */
export const joinLines = (...lines: (string | undefined)[]) => lines.filter(Boolean).join("\n");
