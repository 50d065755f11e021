/** Native buttons don't take the focus from a text field. */
export const keepFieldFocused = {};
