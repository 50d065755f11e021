import type { MouseEvent } from "react";

/** Props for the box around a text field: a press on a button inside keeps the keyboard open. */
export const keepFieldFocused: object = {
  onMouseDown(event: MouseEvent) {
    const isField = (event.target as Element).matches("input, textarea");
    if (!isField) event.preventDefault();
  },
};
