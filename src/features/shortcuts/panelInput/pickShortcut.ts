/*
 * Turns a picked command into a chip and the insertion of its text, and closes the panel. Both
 * effects belong together, because the chip's start refers to the text after the insertion.
 */
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { getChipRange } from "@/features/shortcuts/text/shortcutChip";
import {
  getShortcutTokenRangeAtCursor,
  shouldAppendTrailingSpace,
  shouldPrependLeadingSpace,
} from "@/features/shortcuts/text/slashToken";
import type { PanelInput, PanelMemory, PanelStep } from "./records";

/** A shortcut chosen in the panel goes into the draft as "/name"; beside another one it is refused. */
export function pickShortcut(memory: PanelMemory, input: PanelInput, item: ShortcutCommand): PanelStep {
  const { text, selection, chip } = input;
  const { _id, name, isPinned, sourceType } = item;
  // The chip starts at its "/", behind an added space: with range 2 to 2 and " " before, it starts
  // at 3.
  const put = (range: { start: number; end: number }, before: string, behind: string): PanelStep => ({
    memory: { ...memory, isTyping: false, target: null },
    effects: {
      chip: { _id, name, isPinned, sourceType, inputMethod: "btn", start: range.start + before.length },
      insertion: { range, text: `${before}/${name}${behind}` },
      panel: "closed",
      query: "",
      focuses: true,
    },
  });

  // A caret at either edge of the chip still counts as being at it, but a selection doesn't.
  if (chip) {
    const range = getChipRange(chip);
    const isAtChip =
      selection.start === selection.end && range.start <= selection.start && selection.start <= range.end;
    return isAtChip ? put(range, "", "") : { memory, effects: { isRefused: true } };
  }
  // The target is null once the panel was closed, and the token at the caret takes its place.
  const range = memory.target ?? getShortcutTokenRangeAtCursor(text, selection);
  return put(
    range,
    shouldPrependLeadingSpace(text, range.start) ? " " : "",
    shouldAppendTrailingSpace(text, range.end) ? " " : "",
  );
}
