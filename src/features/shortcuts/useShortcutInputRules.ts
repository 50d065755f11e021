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
 * What a chat's input does around its chip: the caret never rests in it, and the first backspace selects it whole.
 * The field tells each new text first and its caret right after.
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
      if (isEdit.current) {
        isEdit.current = false;
        lastCaret.current = start;
      } else if (chip && start === end) {
        const range = getChipRange(chip);
        if (range.start < start && start < range.end) {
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
