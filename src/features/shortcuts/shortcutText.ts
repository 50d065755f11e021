import { disassemble } from "es-hangul";
import { SHORTCUT_NAME_MAX } from "@/lib/shortcutTokens";
import type { ShortcutChip, ShortcutCommand, ShortcutUsage, TextRange } from "./records";

export const getChipRange = ({ start, name }: ShortcutChip): TextRange => ({
  start,
  end: start + 1 + name.length,
});

export const isWholeChip = (chip: ShortcutChip, selection: TextRange) => {
  const { start, end } = getChipRange(chip);
  return selection.start === start && selection.end === end;
};

export const isChipInText = ({ start, name }: ShortcutChip, text: string) =>
  text.startsWith(`/${name}`, start);

/** The chip where the edit has moved it; nothing when the edit touched its "/name". */
export function locateShortcutChip(
  chip: ShortcutChip,
  text: string,
  previousText: string,
): ShortcutChip | null {
  const { start, end } = getChipRange(chip);
  if (!isChipInText(chip, previousText)) return null;
  if (text.startsWith(previousText.slice(0, end))) return chip;
  if (!text.endsWith(previousText.slice(start))) return null;
  return { ...chip, start: start + text.length - previousText.length };
}

type Change = {
  chip: ShortcutChip | null;
  nextValue: string;
  prevSelection: TextRange;
  prevValue: string;
};

/** The whole chip, when the change would delete only a part of it. */
export function getShortcutSelectionOnBackspace({
  chip,
  nextValue,
  prevSelection,
  prevValue,
}: Change): TextRange | null {
  if (!chip || isWholeChip(chip, prevSelection) || !isChipInText(chip, prevValue)) return null;
  const { start, end } = getChipRange(chip);
  const [before, slashName, behind] = [
    prevValue.slice(0, start),
    prevValue.slice(start, end),
    prevValue.slice(end),
  ];
  const isOnlyChip = nextValue.startsWith(before) && nextValue.endsWith(behind);
  const left = nextValue.slice(start, nextValue.length - behind.length);
  if (!isOnlyChip || nextValue.length <= before.length + behind.length) return null;
  if (prevSelection.start !== prevSelection.end) {
    // Something typed over a part of the chip is no deletion.
    const rest = prevValue.slice(0, prevSelection.start) + prevValue.slice(prevSelection.end);
    return nextValue === rest ? { start, end } : null;
  }
  // Phone keyboards take the last syllable up again, and a backspace leaves the rest of it.
  return disassemble(left).length < disassemble(slashName).length ? { start, end } : null;
}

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

const getSlashName = ({ name }: ShortcutChip) => `/${name}`;

/** The text before and behind the chip, or nothing when its "/name" no longer stands there. */
export function splitAtShortcutChip(draft: string, chip: ShortcutChip): [string, string] | undefined {
  const slashName = getSlashName(chip);
  if (!draft.startsWith(slashName, chip.start)) return undefined;
  return [draft.slice(0, chip.start), draft.slice(chip.start + slashName.length)];
}

/** What is sent: the draft with the chip's "/name" written as a token that the server understands. */
export function composeContentWithShortcutChip(draft: string, chip: ShortcutChip | null): string {
  const parts = chip && splitAtShortcutChip(draft, chip);
  // A ")" would end the token early; the server goes by the id.
  return parts ? parts.join(`(shortcut:${chip._id}:${chip.name.replaceAll(")", "")})`) : draft;
}

const WORD = /[\w\u3131-\u318e가-힣]/;

/** Whether the person wrote words of their own beside the chip. */
function hasNaturalLanguageBesidesShortcut(text: string, chip: ShortcutChip | null): boolean {
  if (!chip?.name || chip.name.length > SHORTCUT_NAME_MAX) return WORD.test(text);
  const end = chip.start + 1 + chip.name.length;
  return WORD.test(`${text.slice(0, chip.start)} ${text.slice(end)}`);
}

/** How the text about to be sent uses its shortcut, if it has one. */
export function describeShortcut(text: string, chip: ShortcutChip | null): ShortcutUsage | undefined {
  if (!chip?.sourceType || !chip.inputMethod || chip.isPinned === undefined) return undefined;
  const { _id, name, sourceType, inputMethod, isPinned } = chip;
  const hasNaturalLanguage = hasNaturalLanguageBesidesShortcut(text, chip);
  return { id: _id, name, sourceType, inputMethod, isPinned, hasNaturalLanguage };
}
