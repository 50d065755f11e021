import type { MouseEvent } from "react";

/** For the box around a text field: a press on a button in it leaves the keyboard open, as on phones. */
export const keepFieldFocused: object = {
  onMouseDown(event: MouseEvent) {
    const isField = (event.target as Element).matches("input, textarea");
    if (!isField) event.preventDefault();
  },
};
