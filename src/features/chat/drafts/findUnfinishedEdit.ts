import type { EditedMessage } from "./ChatInputDraft";
import { useChatInputDraftStore } from "./useChatInputDraftStore";

/** A message of this chat whose new text is still being written. */
export const findUnfinishedEdit = (chatId: string): EditedMessage | undefined =>
  Object.values(useChatInputDraftStore.getState().drafts).find(
    ({ edited, pending }) => edited?.chatId === chatId && !pending,
  )?.edited;
