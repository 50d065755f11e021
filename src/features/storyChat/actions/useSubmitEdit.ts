/*
 * Returns the submit handler for an edit, which closes the editor at once and saves afterwards.
 * The text, chip and edited message are captured when the handler is created, so the error
 * callback can bring them back after the input was cleared.
 */
import { useToast } from "@/components/common/popups/useToast";
import { composeContentWithShortcutChip } from "@/features/shortcuts/composeContentWithShortcutChip";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { usePatchEpisodeChatMessage } from "@/features/storyChat/messages/usePatchEpisodeChatMessage";
import type { RoomInput } from "./useRoomInput";

/** Saves the message being edited; when that fails the editing goes on. */
export function useSubmitEdit({ input, chip, giveBack, clear }: RoomInput, longestMessage: number) {
  const toast = useToast();
  const { chatId, editingMessage } = useEpisodeChatDataState();
  const { clearEditingState, setEditingMessage } = useEpisodeChatDataAction();
  const { updateMessageById } = useEpisodeChatMessageListActions();
  const { mutate } = usePatchEpisodeChatMessage();

  return function onPressSubmitEdit() {
    if (!editingMessage) return;
    if (input.length > longestMessage) {
      toast({ title: `${longestMessage}글자 이하로 입력해 주세요` });
      return;
    }
    // Composed before the clearing so that it can be compared with the stored content; an
    // unchanged message closes the editor without a request.
    const message = composeContentWithShortcutChip(input, chip);
    clearEditingState();
    clear();
    if (message === editingMessage.content) return;
    mutate({
      params: { chatId, messageId: editingMessage._id, message },
      onSuccessCallback: updateMessageById,
      // Restores edit mode and the text. Anything typed meanwhile is kept, because giveBack puts
      // the old text in front of it.
      onErrorCallback() {
        setEditingMessage(editingMessage);
        giveBack({ text: input, chip });
      },
    });
  };
}
