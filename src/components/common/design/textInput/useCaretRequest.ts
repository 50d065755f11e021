import { useLayoutEffect, useRef, useState } from "react";
import { Platform, type TextInputChangeEvent, type TextInputSelectionChangeEvent } from "react-native";
import type { TextSelection } from "./TextInputProps";

/** Native fields report intermediate carets after a programmatic change. */
const SETTLING_MS = Platform.OS === "web" ? 0 : 100;

type Options = {
  value: string;
  wanted: TextSelection;
  onMove: (event: TextInputSelectionChangeEvent) => void;
};

/** Sets the field's selection for one render, only when the requested caret differs from the reported one. */
export function useCaretRequest({ value, wanted, onMove }: Options) {
  const start = Math.min(wanted.start, value.length);
  const end = Math.min(wanted.end, value.length);
  const [reported, setReported] = useState<TextSelection>({ start, end });
  const requestedAt = useRef(Number.NEGATIVE_INFINITY);
  const change = useRef<TextInputChangeEvent>(null);
  const isRequested = start !== reported.start || end !== reported.end;
  useLayoutEffect(() => {
    if (!isRequested) return;
    requestedAt.current = Date.now();
    setReported({ start, end });
  }, [isRequested, start, end]);

  function move(event: TextInputSelectionChangeEvent) {
    setReported(event.nativeEvent.selection);
    onMove(event);
  }

  return {
    selection: isRequested ? { start, end } : undefined,
    keepChange(event: TextInputChangeEvent) {
      change.current = event;
    },
    /** Updates the caret with the text, so that a button inserts at the right place. */
    followChange() {
      const event = change.current as unknown as TextInputSelectionChangeEvent | null;
      if (event?.nativeEvent.selection) move(event);
    },
    onSelectionChange(event: TextInputSelectionChangeEvent) {
      const isSettling = Date.now() - requestedAt.current < SETTLING_MS;
      // A caret beyond the text belongs to a pending edit.
      if (!isSettling && event.nativeEvent.selection.end <= value.length) move(event);
    },
  };
}
