export const PADDING = 16;
export const AVATAR = 28;
/** Left edge of a comment's text and of replies. */
export const INDENT = 52;
