import { notifyManager } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import type { EditedMessage } from "@/features/chat/drafts/ChatInputDraft";
import { editDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { isNotFound } from "@/services/http/isNotFound";

const store = useChatInputDraftStore.getState;

type Options = {
  chatId: string;
  editingMessage: EditedMessage | null;
  setEditingMessage: (edited: EditedMessage) => void;
  /** Writes the stored message into the list, or tells why there is none. */
  patch: (messageId: string, message: string) => Promise<unknown>;
};

/** Saves changed messages. The new text has a place of its own until the server has it, or goes back into the input. */
export function useSaveEdit({ chatId, editingMessage, setEditingMessage, patch }: Options) {
  const isEditing = useRef(false);
  useLayoutEffect(() => {
    isEditing.current = editingMessage !== null;
  });

  async function save(edited: EditedMessage, message: string) {
    const key = editDraftKey(edited._id);
    store().cachePending(key, message);
    try {
      await patch(edited._id, message);
      // Not before the list shows it: the old text would come back for a moment.
      notifyManager.schedule(() => store().forget(key));
    } catch (error) {
      store().flushPending(key);
      if (isNotFound(error)) store().orphanEdit(edited._id);
      if (!isEditing.current) setEditingMessage(edited);
    }
  }

  // The app was closed before the server had answered.
  const saveAgain = useEffectEvent(() => {
    for (const { edited, pending } of Object.values(store().drafts))
      if (edited?.chatId === chatId && pending) void save(edited, pending);
  });
  useEffect(() => saveAgain(), []);

  return save;
}
