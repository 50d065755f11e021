import { editDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { EngineMessage } from "@/features/chatEngine/records";

/** A message as its reader has changed it, also while the new text is on its way. */
export function useChangedMessage<Message extends EngineMessage | undefined>(message: Message) {
  const text = useChatInputDraftStore(({ drafts }) => drafts[editDraftKey(message?._id ?? "")]?.pending);
  return { message: message && text ? { ...message, content: text } : message, isSaving: Boolean(text) };
}
