import { useLayoutEffect, useRef, useState } from "react";
import { Platform, type TextInputChangeEvent, type TextInputSelectionChangeEvent } from "react-native";
import type { TextSelection } from "./TextInputProps";

/** Phones report the caret of a refused edit, and others on the way, after an order. */
const SETTLING_MS = Platform.OS === "web" ? 0 : 100;

type Options = {
  value: string;
  wanted: TextSelection;
  onMove: (event: TextInputSelectionChangeEvent) => void;
};

/**
 * The field owns its caret while somebody types. It is given one for a single drawing, and only when the wanted
 * caret is not where the field has told it to be.
 */
export function useOrderedCaret({ value, wanted, onMove }: Options) {
  const start = Math.min(wanted.start, value.length);
  const end = Math.min(wanted.end, value.length);
  const [told, setTold] = useState<TextSelection>({ start, end });
  const orderedAt = useRef(Number.NEGATIVE_INFINITY);
  const change = useRef<TextInputChangeEvent>(null);
  const isOrder = start !== told.start || end !== told.end;
  useLayoutEffect(() => {
    if (!isOrder) return;
    orderedAt.current = Date.now();
    setTold({ start, end });
  }, [isOrder, start, end]);

  function move(event: TextInputSelectionChangeEvent) {
    setTold(event.nativeEvent.selection);
    onMove(event);
  }

  return {
    /** For the field's `selection`. */
    order: isOrder ? { start, end } : undefined,
    keepChange(event: TextInputChangeEvent) {
      change.current = event;
    },
    /** Text and caret change together, or a button would insert at the place before. */
    followChange() {
      const event = change.current as unknown as TextInputSelectionChangeEvent | null;
      if (event?.nativeEvent.selection) move(event);
    },
    onSelectionChange(event: TextInputSelectionChangeEvent) {
      const isSettling = Date.now() - orderedAt.current < SETTLING_MS;
      // A caret behind the text belongs to an edit that is still to come.
      if (!isSettling && event.nativeEvent.selection.end <= value.length) move(event);
    },
  };
}
