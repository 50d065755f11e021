import { useEffect, useEffectEvent, useState } from "react";
import type { EditedMessage } from "@/features/chat/drafts/ChatInputDraft";
import { editDraftKey } from "@/features/chat/drafts/draftKeys";
import { findUnfinishedEdit } from "@/features/chat/drafts/findUnfinishedEdit";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";

const store = useChatInputDraftStore.getState;
const readEntry = ({ _id }: EditedMessage) => store().drafts[editDraftKey(_id)];

const keepText = (content: string) => content;

/** The message that is being changed. One that was left half-written is taken up again with the room. */
export function useEditedMessage(chatId: string, toInputText: (content: string) => string = keepText) {
  const isUnchanged = (edited: EditedMessage) => readEntry(edited)?.draft === toInputText(edited.content);
  const [editingMessage, setEditingMessage] = useState<EditedMessage | null>(() => {
    const edited = findUnfinishedEdit(chatId);
    return edited && !isUnchanged(edited) ? edited : null;
  });

  // Where nothing was changed there is nothing to take up.
  const forgetUnchanged = useEffectEvent(() => {
    const edited = findUnfinishedEdit(chatId);
    if (edited && isUnchanged(edited)) store().forget(editDraftKey(edited._id));
  });
  useEffect(() => {
    forgetUnchanged();
    return () => forgetUnchanged();
  }, []);

  // Rows depend on these actions: they stay the same for the room's life.
  const [actions] = useState(() => {
    let current = editingMessage;
    const edit = (edited: EditedMessage | null) => {
      current = edited;
      setEditingMessage(edited);
    };
    return {
      setEditingMessage: edit,
      /** Gives up the new text, unless it is being saved. */
      clearEditingState() {
        if (!current) return;
        const { _id, chatId: room } = current;
        if (!readEntry(current)?.pending) store().forget(editDraftKey(_id));
        // Another one, which could not be saved, may still wait.
        edit(findUnfinishedEdit(room) ?? null);
      },
    };
  });
  return { editingMessage, ...actions };
}
