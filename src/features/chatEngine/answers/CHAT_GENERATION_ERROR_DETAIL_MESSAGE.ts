/** What to say about failures that the server gives a code. */
export const CHAT_GENERATION_ERROR_DETAIL_MESSAGE: Record<string, string> = {
  NOT_FOUND_SHORTCUT_COMMAND: "사용할 수 없는 단축어예요.",
};
