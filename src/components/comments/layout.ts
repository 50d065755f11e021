export const PADDING = 16;
export const AVATAR = 28;
/** Where a comment's words begin; replies stand there with all they have. */
export const INDENT = 52;
