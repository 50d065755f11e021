import type { TextRange } from "@/features/shortcuts/records";
import { getChipRange, isWholeChip } from "@/features/shortcuts/text/shortcutChip";
import {
  getShortcutTokenRangeAtCursor,
  shouldPrependLeadingSpace,
} from "@/features/shortcuts/text/slashToken";
import { closePanel } from "./closePanel";
import type { PanelInput, PanelMemory, PanelStep } from "./records";

function write({ text, chip }: PanelInput, { start, end }: TextRange, slash: string) {
  const after = text.slice(0, start) + slash + text.slice(end);
  return {
    insertion: { range: { start, end }, text: slash },
    written: {
      text: after,
      range: { start, end: start + slash.length },
      replaced: text.slice(start, end),
      chip,
    },
  };
}

/** The input's shortcut button opens the panel, with a "/" to search behind, and closes it. */
export function pressTrigger(memory: PanelMemory, input: PanelInput): PanelStep {
  const { text, selection, chip, isPanelVisible, isDisabled } = input;
  if (isDisabled) return { memory, effects: {} };
  if (isPanelVisible) return closePanel(memory, input);
  const effects = { panel: "btn", query: "" } as const;

  if (chip && isWholeChip(chip, selection)) {
    const range = getChipRange(chip);
    const target = { start: range.start, end: range.start + 1 };
    const { insertion, written } = write(input, range, "/");
    return {
      memory: { ...memory, isTyping: true, target, written },
      effects: { ...effects, chip: null, insertion, focuses: true },
    };
  }
  if (chip) return { memory: { ...memory, isTyping: false, target: null }, effects };

  const token = getShortcutTokenRangeAtCursor(text, selection);
  if (token.start < token.end) return { memory: { ...memory, isTyping: true, target: token }, effects };

  const slash = shouldPrependLeadingSpace(text, selection.start) ? " /" : "/";
  const end = selection.start + slash.length;
  const { insertion, written } = write(input, selection, slash);
  return {
    memory: { ...memory, isTyping: true, target: { start: end - 1, end }, written },
    effects: { ...effects, insertion },
  };
}
