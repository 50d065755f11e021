import { disassemble } from "es-hangul";
import type { ShortcutChip, TextRange } from "@/features/shortcuts/records";

export const getChipRange = ({ start, name }: ShortcutChip): TextRange => ({
  start,
  end: start + 1 + name.length,
});

export const isWholeChip = (chip: ShortcutChip, selection: TextRange) => {
  const { start, end } = getChipRange(chip);
  return selection.start === start && selection.end === end;
};

export const standsInText = ({ start, name }: ShortcutChip, text: string) =>
  text.startsWith(`/${name}`, start);

/** The chip where the edit has moved it; nothing when the edit touched its "/name". */
export function locateShortcutChip(
  chip: ShortcutChip,
  text: string,
  previousText: string,
): ShortcutChip | null {
  const { start, end } = getChipRange(chip);
  if (!standsInText(chip, previousText)) return null;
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
  if (!chip || isWholeChip(chip, prevSelection) || !standsInText(chip, prevValue)) return null;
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
