import { askToEditOverDraft } from "@/features/storyChat/actions/dialogs";
import { readContentForInput } from "@/features/storyChat/actions/readContentForInput";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatMessage } from "@/features/storyChat/records";

/** Takes a message into the input for editing; what is written there is given up only when the reader agrees. */
export function useEditMessage() {
  const { editingMessage } = useEpisodeChatDataState();
  const { clearEditingState, setEditingMessage } = useEpisodeChatDataAction();
  const { fillInput, inputRef, readInput } = useEpisodeChatAction();
  const { logClickModifyChat } = useLogEpisodeChatEvent();

  function start(message: ChatMessage) {
    logClickModifyChat(message);
    setEditingMessage(message);
    fillInput(readContentForInput(message.content));
    inputRef.current?.focus();
  }

  return {
    editMessage(message: ChatMessage) {
      if (!readInput() || editingMessage) start(message);
      else askToEditOverDraft(() => start(message));
    },
    /** For a message that is gone. What was written for it stays in the input; its old text doesn't. */
    endEditing(message: ChatMessage) {
      if (editingMessage?._id !== message._id) return;
      clearEditingState();
      if (readInput() === readContentForInput(message.content).text) fillInput({ text: "", chip: null });
    },
  };
}
