/** On phones only keyboards and screen readers set the focus. */
export const isUsingKeyboard = () => true;
