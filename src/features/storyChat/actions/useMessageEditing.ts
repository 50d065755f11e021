import { useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import { useToast } from "@/components/common/popups/useToast";
import type { EditedMessage } from "@/features/chat/drafts/ChatInputDraft";
import { editDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { RoomInput } from "@/features/chatEngine/drafts/useRoomInput";
import { composeContentWithShortcutChip } from "@/features/shortcuts/composeContentWithShortcutChip";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { usePatchEpisodeChatMessage } from "@/features/storyChat/messages/usePatchEpisodeChatMessage";
import { readContentForInput } from "./readContentForInput";

const store = useChatInputDraftStore.getState;

/** Changes stored messages. The new text has a place of its own until the server has it. */
export function useMessageEditing(roomInput: RoomInput, longestMessage: number) {
  const toast = useToast();
  const { chatId, editingMessage } = useEpisodeChatDataState();
  const { clearEditingState, setEditingMessage } = useEpisodeChatDataAction();
  const { updateMessageById } = useEpisodeChatMessageListActions();
  const { mutate } = usePatchEpisodeChatMessage();
  const isEditing = useRef(false);
  useLayoutEffect(() => {
    isEditing.current = editingMessage !== null;
  });

  function save(edited: EditedMessage, message: string) {
    const key = editDraftKey(edited._id);
    mutate({
      params: { chatId, messageId: edited._id, message },
      onSuccessCallback(stored) {
        store().forget(key);
        updateMessageById(stored);
      },
      onErrorCallback() {
        store().flushPending(key);
        if (!isEditing.current) setEditingMessage(edited);
      },
    });
  }

  // The app was closed before the server had answered.
  const saveAgain = useEffectEvent(() => {
    for (const { edited, pending } of Object.values(store().drafts))
      if (edited?.chatId === chatId && pending) save(edited, pending);
  });
  useEffect(() => saveAgain(), []);

  return {
    startEdit({ _id, content }: EditedMessage) {
      const edited = { _id, chatId, content };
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
      if (message !== editingMessage.content) {
        store().cachePending(editDraftKey(editingMessage._id), message);
        save(editingMessage, message);
      }
      clearEditingState();
    },

    /** The message is gone. What was written for it goes into the draft; its old text doesn't. */
    endEdit({ _id, content }: EditedMessage) {
      if (editingMessage?._id !== _id) return;
      const written = roomInput.readText();
      clearEditingState();
      if (written !== readContentForInput(content).text) roomInput.append(written);
    },
  };
}
