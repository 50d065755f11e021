/*
 * Filters the events of a text input so that a chip behaves like a single character. An edit that
 * would break the chip is held back and turned into a selection, and a cursor that lands inside it
 * is moved to an edge. Three refs carry what the text event knows over to the selection event that
 * follows it.
 */
import { useRef } from "react";
import type { TextInputSelectionChangeEvent } from "react-native";
import { useShortcutFirstEntryStore } from "./preferences";
import type { ShortcutChip, TextRange } from "./records";
import { getChipRange, getShortcutSelectionOnBackspace, hasInsertedSlash } from "./shortcutText";

type Options = {
  input: string;
  setInput: (text: string) => void;
  chip: ShortcutChip | null;
  selection: TextRange;
  setSelection: (selection: TextRange) => void;
  onSelectionChange: (event: TextInputSelectionChangeEvent) => void;
};

/**
 * Keeps the cursor out of the chip, and selects the whole chip on the first backspace. The input reports each new
 * text before its selection.
 */
export function useShortcutInputRules({
  input,
  setInput,
  chip,
  selection,
  setSelection,
  onSelectionChange,
}: Options) {
  const isRefused = useRef(false);
  const isEdit = useRef(false);
  const lastCaret = useRef(0);

  return {
    onChangeText(text: string) {
      const wholeChip = getShortcutSelectionOnBackspace({
        chip,
        nextValue: text,
        prevSelection: selection,
        prevValue: input,
      });
      if (wholeChip) {
        // `setInput` isn't called, so the text stays. The selection event still to come belongs to
        // the refused edit and must not replace the selection set here. With the whole chip
        // selected, the next backspace passes.
        isRefused.current = true;
        setSelection(wholeChip);
        return;
      }
      const { hasUsedShortcut, markUsed } = useShortcutFirstEntryStore.getState();
      if (!hasUsedShortcut && hasInsertedSlash(input, text, selection)) markUsed();
      if (chip && text !== input) isEdit.current = true;
      setInput(text);
    },
    onSelectionChange(event: TextInputSelectionChangeEvent) {
      const { start, end } = event.nativeEvent.selection;
      if (isRefused.current) {
        isRefused.current = false;
        return;
      }
      // The cursor after an edit is taken as it comes, without a check against the chip.
      if (isEdit.current) {
        isEdit.current = false;
        lastCaret.current = start;
      } else if (chip && start === end) {
        const range = getChipRange(chip);
        if (range.start < start && start < range.end) {
          // The cursor leaves on the side opposite to where it came from. For a chip from 3 to 7,
          // a step right from 3 to 4 ends at 7, and a step left from 7 to 6 ends at 3.
          const edge = lastCaret.current <= range.start ? range.end : range.start;
          lastCaret.current = edge;
          setSelection({ start: edge, end: edge });
          return;
        }
        lastCaret.current = start;
      }
      onSelectionChange(event);
    },
  };
}
