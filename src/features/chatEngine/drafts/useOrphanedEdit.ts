import { useEffectEvent, useLayoutEffect } from "react";
import type { EditedMessage } from "@/features/chat/drafts/ChatInputDraft";
import { editDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { RoomInput } from "./useRoomInput";

type Options = {
  editingMessage: EditedMessage | null;
  clearEditingState: () => void;
  roomInput: RoomInput;
  /** A message's text as the input shows it. */
  toInputText?: (content: string) => string;
};

/**
 * An edit ends when its message is gone. What the reader wrote for one of their own goes into the draft; its old text
 * doesn't, nor does an answer's.
 */
export function useOrphanedEdit({
  editingMessage,
  clearEditingState,
  roomInput,
  toInputText = (content) => content,
}: Options) {
  const key = editDraftKey(editingMessage?._id ?? "");
  const isOrphaned = useChatInputDraftStore(({ drafts }) => drafts[key]?.isOrphaned === true);
  const end = useEffectEvent(() => {
    const written = roomInput.readText();
    clearEditingState();
    if (!editingMessage?.role.endsWith("user")) return;
    if (written !== toInputText(editingMessage.content)) roomInput.append(written);
  });
  const orphan = isOrphaned ? key : undefined;
  useLayoutEffect(() => {
    if (orphan) end();
  }, [orphan]);
}
