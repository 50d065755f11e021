/*
 * Works out what a change of the draft, its caret or the disabled flag means for the chip and the
 * panel, and returns new memory with effects for the caller to apply. The chip is moved first,
 * then a space that completes a shortcut's name is handled, and last the "/" token at the caret
 * decides about the search. The returned memory must go into the next call, because edits are
 * found by comparing the text with it.
 */
import type { ShortcutChip } from "@/features/shortcuts/records";
import { locateShortcutChip, standsInText } from "@/features/shortcuts/text/shortcutChip";
import {
  detectSpaceTerminatedShortcutToken,
  findUniqueExactMatch,
  getShortcutTokenRangeAtCursor,
} from "@/features/shortcuts/text/slashToken";
import { findInsertion } from "./findInsertion";
import type { PanelEffects, PanelInput, PanelMemory, PanelStep } from "./records";

const CLOSED = { isTyping: false, target: null };

/**
 * Goes by object identity: the remembered chip is moved along with the edit, another object is
 * merely checked against the text. A copied chip would therefore lose its tracking.
 */
function trackChip({ text, chip }: PanelInput, memory: PanelMemory): ShortcutChip | null {
  if (!chip || text === memory.text) return chip;
  // A chip that came together with a text has its place in that text.
  if (chip !== memory.chip) return standsInText(chip, text) ? chip : null;
  return locateShortcutChip(chip, text, memory.text);
}

/**
 * The hub is asked only if the chat's own list gives no match. Lists that are still undefined
 * count as empty.
 */
function findTypedShortcut({ text, commands }: PanelInput, previousText: string, cursor: number) {
  const token = detectSpaceTerminatedShortcutToken(previousText, text, cursor);
  if (!token) return undefined;
  const { total = [], hub = [] } = commands ?? {};
  const match = findUniqueExactMatch(total, token.name) ?? findUniqueExactMatch(hub, token.name);
  return match && { match, start: token.tokenStart };
}

/** After each change of the draft or its caret: keeps the chip in its place, and the panel with what is typed. */
export function followInput(memory: PanelMemory, input: PanelInput): PanelStep {
  const { text, selection, isPanelVisible, isDisabled } = input;
  const isSame =
    text === memory.text &&
    selection.start === memory.selection.start &&
    selection.end === memory.selection.end &&
    isDisabled === memory.isDisabled;
  // A chip that changed alone is remembered here, so that the next edit finds the same object.
  if (isSame) return { memory: { ...memory, chip: input.chip }, effects: {} };

  const chip = trackChip(input, memory);
  const next: PanelMemory = { ...memory, text, selection, chip, isDisabled };
  const effects: PanelEffects = chip === input.chip ? {} : { chip };
  const close = (change: PanelEffects = {}): PanelStep => ({
    memory: { ...next, ...CLOSED },
    effects: { ...effects, ...(isPanelVisible && { panel: "closed" }), query: "", ...change },
  });
  // An emptied draft has been sent or given up.
  if (isDisabled || !text) return isPanelVisible ? close() : { memory: { ...next, ...CLOSED }, effects };

  const edit = findInsertion(memory.text, text, selection.end);
  // Only a lone space counts, so pasting "/name " in one go adds no chip.
  if (edit?.inserted === " ") {
    const typed = findTypedShortcut(input, memory.text, edit.cursor);
    // A space behind the existing chip finds that chip's own token, which is no second shortcut.
    if (typed && typed.start !== chip?.start) {
      if (chip) return close({ isRefused: true });
      const { _id, name, isPinned, sourceType } = typed.match;
      const added = {
        _id,
        name,
        isPinned,
        sourceType,
        inputMethod: "slash_key",
        start: typed.start,
      } as const;
      // Memory and effects share one object, as trackChip needs.
      return { ...close({ chip: added }), memory: { ...next, ...CLOSED, chip: added } };
    }
  }

  const caret = edit ? { start: edit.cursor, end: edit.cursor } : selection;
  const target = getShortcutTokenRangeAtCursor(text, caret);
  const isSearching = target.start < target.end && target.start !== chip?.start;
  if (isSearching) {
    const isTyped = edit?.inserted.includes("/") ?? false;
    // A panel opened by its button for another purpose lets the text alone.
    if (isPanelVisible && !memory.isTyping && !isTyped) return { memory: next, effects };
    // Leaves out the "/": in "안녕 /요약" the target 3 to 6 gives the query "요약".
    const query = text.slice(target.start + 1, target.end);
    return {
      memory: { ...next, isTyping: true, target },
      effects: { ...effects, ...(!isPanelVisible && { panel: "slash_key" }), query },
    };
  }
  // Without a token at the caret, only a panel that follows the typing closes.
  return isPanelVisible && memory.isTyping ? close() : { memory: next, effects };
}
