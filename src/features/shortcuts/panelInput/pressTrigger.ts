/*
 * Toggles the panel for the button and picks the range that a later choice will replace: a
 * selected chip, a token at the caret or a newly inserted "/". It only returns memory and effects,
 * and does nothing while shortcuts are disabled.
 */
import { getChipRange, isWholeChip } from "@/features/shortcuts/text/shortcutChip";
import {
  getShortcutTokenRangeAtCursor,
  shouldPrependLeadingSpace,
} from "@/features/shortcuts/text/slashToken";
import type { PanelInput, PanelMemory, PanelStep } from "./records";

/** The input's shortcut button opens the panel, with a "/" to search behind, and closes it. */
export function pressTrigger(memory: PanelMemory, input: PanelInput): PanelStep {
  const { text, selection, chip, isPanelVisible, isDisabled } = input;
  if (isDisabled) return { memory, effects: {} };
  if (isPanelVisible) return { memory: { ...memory, target: null }, effects: { panel: "closed" } };
  const effects = { panel: "btn", query: "" } as const;

  if (chip && isWholeChip(chip, selection)) {
    const range = getChipRange(chip);
    // Covers just the "/" that takes the chip's place.
    const target = { start: range.start, end: range.start + 1 };
    return {
      memory: { ...memory, isTyping: true, target },
      effects: { ...effects, chip: null, insertion: { range, text: "/" }, focuses: true },
    };
  }
  // Beside an existing chip the panel opens without a search, so the draft stays unchanged.
  if (chip) return { memory: { ...memory, isTyping: false, target: null }, effects };

  const token = getShortcutTokenRangeAtCursor(text, selection);
  if (token.start < token.end) return { memory: { ...memory, isTyping: true, target: token }, effects };

  const slash = shouldPrependLeadingSpace(text, selection.start) ? " /" : "/";
  // For "안녕|" the slash text is " /", so `end` is 4 and the target 3 to 4 leaves out the space.
  const end = selection.start + slash.length;
  return {
    memory: { ...memory, isTyping: true, target: { start: end - 1, end } },
    effects: { ...effects, insertion: { range: selection, text: slash } },
  };
}
