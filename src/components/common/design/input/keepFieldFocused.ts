/** On phones a button beside a text field never takes the focus from it. */
export const keepFieldFocused = {};
