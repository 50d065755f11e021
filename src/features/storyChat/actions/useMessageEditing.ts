import { useToast } from "@/components/common/popups/useToast";
import type { EditedMessage } from "@/features/chat/drafts/ChatInputDraft";
import { editDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { useOrphanedEdit } from "@/features/chatEngine/drafts/useOrphanedEdit";
import type { RoomInput } from "@/features/chatEngine/drafts/useRoomInput";
import { useSaveEdit } from "@/features/chatEngine/drafts/useSaveEdit";
import { composeContentWithShortcutChip } from "@/features/shortcuts/composeContentWithShortcutChip";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { usePatchEpisodeChatMessage } from "@/features/storyChat/messages/usePatchEpisodeChatMessage";
import { readContentForInput } from "./readContentForInput";

const store = useChatInputDraftStore.getState;

/** Changes stored messages. */
export function useMessageEditing(roomInput: RoomInput, longestMessage: number) {
  const toast = useToast();
  const { chatId, editingMessage } = useEpisodeChatDataState();
  const { clearEditingState, setEditingMessage } = useEpisodeChatDataAction();
  const { updateMessageById } = useEpisodeChatMessageListActions();
  const { mutateAsync } = usePatchEpisodeChatMessage();
  const save = useSaveEdit({
    chatId,
    editingMessage,
    setEditingMessage,
    patch: (messageId, message) =>
      mutateAsync({ params: { chatId, messageId, message }, onSuccessCallback: updateMessageById }),
  });

  useOrphanedEdit({
    editingMessage,
    clearEditingState,
    roomInput,
    toInputText: (content) => readContentForInput(content).text,
  });

  return {
    startEdit({ _id, role, content }: EditedMessage) {
      const edited = { _id, chatId, role, content };
      // One whose saving has failed goes on from its new text.
      const { draft: text, chip = null } = store().drafts[editDraftKey(_id)] ?? {};
      roomInput.fillEdit(edited, text ? { text, chip } : readContentForInput(content));
      setEditingMessage(edited);
      roomInput.inputRef.current?.focus();
    },

    onPressSubmitEdit() {
      if (!editingMessage) return;
      const text = roomInput.readText();
      if (text.length > longestMessage) {
        toast({ title: `${longestMessage}글자 이하로 입력해 주세요` });
        return;
      }
      const message = composeContentWithShortcutChip(text, roomInput.readChip());
      if (message !== editingMessage.content) void save(editingMessage, message);
      clearEditingState();
    },
  };
}
