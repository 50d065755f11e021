/** How long after signing up a friend's code can be entered. */
export const CODE_INPUT_MS = 24 * 60 * 60 * 1000;
