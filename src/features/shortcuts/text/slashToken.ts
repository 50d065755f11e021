import type { ShortcutCommand, TextRange } from "@/features/shortcuts/records";

/** The "/…" that ends at the caret and begins a word; a range without length when there is none. */
export function getShortcutTokenRangeAtCursor(text: string, { start, end }: TextRange): TextRange {
  const token = start === end && /(?:^|\s)(\/\S*)$/.exec(text.slice(0, end))?.[1];
  return { start: start - (token ? token.length : 0), end: start };
}

/** The "/name" that the space just typed before the caret has closed. */
export function detectSpaceTerminatedShortcutToken(previousText: string, text: string, cursor: number) {
  const end = cursor - 1;
  if (text[end] !== " " || !previousText.startsWith(text.slice(0, end))) return null;
  const { start } = getShortcutTokenRangeAtCursor(text, { start: end, end });
  const name = text.slice(start + 1, end);
  return name ? { tokenStart: start, name } : null;
}

/** Which of several with the same name is meant can't be known. */
export function findUniqueExactMatch(items: ShortcutCommand[], name: string): ShortcutCommand | null {
  const [match, other] = items.filter((item) => item.name === name);
  return match && !other ? match : null;
}

export const hasInsertedSlash = (previousText: string, text: string, { start, end }: TextRange) =>
  text === `${previousText.slice(0, start)}/${previousText.slice(end)}`;

const isText = (character: string | undefined) => character !== undefined && /\S/.test(character);

/** Whether an inserted "/name" would stick to the word before it. */
export const shouldPrependLeadingSpace = (text: string, start: number) => isText(text[start - 1]);

/** A space goes behind it, to write on, unless there is one. */
export const shouldAppendTrailingSpace = (text: string, end: number) =>
  text[end] === undefined || isText(text[end]);
