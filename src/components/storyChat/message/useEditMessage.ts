import { askToDropDraft } from "@/features/chat/drafts";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatMessage } from "@/features/storyChat/records";

/** Takes a message into the input for editing; what is written there is given up only when the reader agrees. */
export function useEditMessage() {
  const { editingMessage } = useEpisodeChatDataState();
  const { startEdit, readInput, setInput, setChip } = useEpisodeChatAction();
  const { logClickModifyChat } = useLogEpisodeChatEvent();

  function start(message: ChatMessage) {
    logClickModifyChat(message);
    startEdit(message);
  }

  return function editMessage(message: ChatMessage) {
    if (editingMessage) start(message);
    else
      askToDropDraft({ purpose: "edit", written: readInput() }, () => {
        setInput("");
        setChip(null);
        start(message);
      });
  };
}
