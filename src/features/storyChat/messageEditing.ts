/*
 * Turns a sent message back into input text and saves what the reader makes of it. startEdit fills
 * the input and remembers the message; onPressSubmitEdit reads the input, checks it, composes the
 * content again and sends it. Edit mode ends after a save or when nothing has changed, and a
 * failed save leaves it on.
 */
import { useToast } from "@/components/common/popups/useToast";
import type { InputContent, RoomInput } from "@/features/chat/roomInput";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { composeContentWithShortcutChip } from "@/features/shortcuts/shortcutText";
import { parseShortcutTokens } from "@/lib/shortcutTokens";
import { useEpisodeChatDataAction, useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions, usePatchEpisodeChatMessage } from "./messages";
import type { ChatMessage } from "./records";

/** Converts a sent message to the input's text, with its shortcut as a chip. */
function readContentForInput(content: string): InputContent {
  let text = "";
  let chip: ShortcutChip | null = null;
  // The input has room for one chip, so the first shortcut becomes it and later ones are written
  // out as text.
  for (const part of parseShortcutTokens(content)) {
    if (part.type === "text") text += part.value;
    else if (chip) text += `(shortcut:${part.id}:${part.name})`;
    else {
      // The start is taken before the name is added, so it points at the slash: "Hi " and a
      // shortcut named Map give start 3 and the text "Hi /Map".
      chip = { _id: part.id, name: part.name, start: text.length };
      text += `/${part.name}`;
    }
  }
  return { text, chip };
}

/** Edits sent messages. Edit mode ends when the server has saved the text. */
export function useMessageEditing(roomInput: RoomInput, maxLength: number) {
  const toast = useToast();
  const { chatId, editingMessage } = useEpisodeChatDataState();
  const { clearEditingState, setEditingMessage } = useEpisodeChatDataAction();
  const { updateMessageById } = useEpisodeChatMessageListActions();
  const { mutate, isPending: isSavingEdit } = usePatchEpisodeChatMessage();

  return {
    isSavingEdit,
    startEdit(message: ChatMessage) {
      roomInput.fillEdit(readContentForInput(message.content));
      setEditingMessage(message);
      roomInput.inputRef.current?.focus();
    },

    onPressSubmitEdit() {
      // A second press during a running save is dropped.
      if (!editingMessage || isSavingEdit) return;
      const text = roomInput.readText();
      // Counts the text of the input, before the chip is composed into it. Exactly maxLength
      // passes.
      if (text.length > maxLength) {
        toast({ title: `${maxLength}글자 이하로 입력해 주세요` });
        return;
      }
      const message = composeContentWithShortcutChip(text, roomInput.chip);
      // Compared only after composing, as the stored content holds shortcuts as tokens. An
      // unchanged message costs no request.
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
