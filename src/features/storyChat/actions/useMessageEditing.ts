/*
 * Moves a stored message into the room's input and saves what the reader makes of it. startEdit
 * sets editingMessage in the room's data, and onPressSubmitEdit does nothing without it. The edit
 * ends when the text is unchanged or in the success callback, so after a failed save both the text
 * and edit mode are still there.
 */
import { useToast } from "@/components/common/popups/useToast";
import type { RoomInput } from "@/features/chat/roomInput";
import { composeContentWithShortcutChip } from "@/features/shortcuts/composeContentWithShortcutChip";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { usePatchEpisodeChatMessage } from "@/features/storyChat/messages/usePatchEpisodeChatMessage";
import type { ChatMessage } from "@/features/storyRooms/records";
import { readContentForInput } from "./readContentForInput";

/** Edits stored messages. Edit mode lasts until the server has saved the text. */
export function useMessageEditing(roomInput: RoomInput, longestMessage: number) {
  const toast = useToast();
  const { chatId, editingMessage } = useEpisodeChatDataState();
  const { clearEditingState, setEditingMessage } = useEpisodeChatDataAction();
  const { updateMessageById } = useEpisodeChatMessageListActions();
  const { mutate, isPending: isSavingEdit } = usePatchEpisodeChatMessage();

  return {
    isSavingEdit,
    startEdit(message: ChatMessage) {
      // Stored shortcuts must become a chip again: "go " followed by a shortcut named map gives
      // "go /map" with the chip starting at 3.
      roomInput.fillEdit(readContentForInput(message.content));
      setEditingMessage(message);
      roomInput.inputRef.current?.focus();
    },

    onPressSubmitEdit() {
      // A second press during a running save is ignored, so the same edit is not sent twice.
      if (!editingMessage || isSavingEdit) return;
      const text = roomInput.readText();
      if (text.length > longestMessage) {
        toast({ title: `${longestMessage}글자 이하로 입력해 주세요` });
        return;
      }
      const message = composeContentWithShortcutChip(text, roomInput.chip);
      if (message === editingMessage.content) return clearEditingState();
      mutate({
        params: { chatId, messageId: editingMessage._id, message },
        onSuccessCallback(saved) {
          updateMessageById(saved);
          clearEditingState();
        },
      });
    },
  };
}
