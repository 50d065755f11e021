/** What a reader is told when nothing has answered. */
export const NO_LINE = "연결이 불안정해요.\n잠시 후 다시 시도해 주세요.";
