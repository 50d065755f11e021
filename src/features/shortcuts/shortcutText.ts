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

/** The chip at its new position; null if the edit has changed its "/name". */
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

/** The range of the whole chip, if the change deletes only a part of it. */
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
    // Typing over a part of the chip isn't a deletion.
    const rest = prevValue.slice(0, prevSelection.start) + prevValue.slice(prevSelection.end);
    return nextValue === rest ? { start, end } : null;
  }
  // Phone keyboards delete single letters of the last Hangul syllable.
  return disassemble(left).length < disassemble(slashName).length ? { start, end } : null;
}

/** The word that starts with "/" and ends at the cursor, else an empty range. */
export function getShortcutTokenRangeAtCursor(text: string, { start, end }: TextRange): TextRange {
  const token = start === end && /(?:^|\s)(\/\S*)$/.exec(text.slice(0, end))?.[1];
  return { start: start - (token ? token.length : 0), end: start };
}

/** The "/name" that was completed by typing a space. */
export function detectSpaceTerminatedShortcutToken(previousText: string, text: string, cursor: number) {
  const end = cursor - 1;
  if (text[end] !== " " || !previousText.startsWith(text.slice(0, end))) return null;
  const { start } = getShortcutTokenRangeAtCursor(text, { start: end, end });
  const name = text.slice(start + 1, end);
  return name ? { tokenStart: start, name } : null;
}

/** Undefined if several shortcuts have the name. */
export function findUniqueExactMatch(items: ShortcutCommand[], name: string): ShortcutCommand | null {
  const [match, other] = items.filter((item) => item.name === name);
  return match && !other ? match : null;
}

export const hasInsertedSlash = (previousText: string, text: string, { start, end }: TextRange) =>
  text === `${previousText.slice(0, start)}/${previousText.slice(end)}`;

const isText = (character: string | undefined) => character !== undefined && /\S/.test(character);

/** Whether an inserted "/name" needs a space before it. */
export const shouldPrependLeadingSpace = (text: string, start: number) => isText(text[start - 1]);

/** Whether an inserted "/name" needs a space after it. */
export const shouldAppendTrailingSpace = (text: string, end: number) =>
  text[end] === undefined || isText(text[end]);

const getSlashName = ({ name }: ShortcutChip) => `/${name}`;

/** The text before and after the chip; undefined if the text doesn't contain it any more. */
export function splitAtShortcutChip(draft: string, chip: ShortcutChip): [string, string] | undefined {
  const slashName = getSlashName(chip);
  if (!draft.startsWith(slashName, chip.start)) return undefined;
  return [draft.slice(0, chip.start), draft.slice(chip.start + slashName.length)];
}

/** The message to send: the draft with the chip's "/name" as a token. */
export function composeContentWithShortcutChip(draft: string, chip: ShortcutChip | null): string {
  const parts = chip && splitAtShortcutChip(draft, chip);
  // A ")" would end the token early. The server only uses the id.
  return parts ? parts.join(`(shortcut:${chip._id}:${chip.name.replaceAll(")", "")})`) : draft;
}

const WORD = /[\w\u3131-\u318e가-힣]/;

/** Whether the message contains more than the chip. */
function hasNaturalLanguageBesidesShortcut(text: string, chip: ShortcutChip | null): boolean {
  if (!chip?.name || chip.name.length > SHORTCUT_NAME_MAX) return WORD.test(text);
  const end = chip.start + 1 + chip.name.length;
  return WORD.test(`${text.slice(0, chip.start)} ${text.slice(end)}`);
}

/** The shortcut's properties for the events of a message. */
export function describeShortcut(text: string, chip: ShortcutChip | null): ShortcutUsage | undefined {
  if (!chip?.sourceType || !chip.inputMethod || chip.isPinned === undefined) return undefined;
  const { _id, name, sourceType, inputMethod, isPinned } = chip;
  const hasNaturalLanguage = hasNaturalLanguageBesidesShortcut(text, chip);
  return { id: _id, name, sourceType, inputMethod, isPinned, hasNaturalLanguage };
}
