/*
 * Keeps the sheet's state in one value: `options` is null while it is closed and holds the folders
 * and the confirm callback while it is open. `moveToFolder` captures the chat ids and `onMoved` in
 * that callback, so the sheet has to hand back only a folder id.
 */
import { useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { useMoveChats } from "@/features/chatFolders/mutations";
import { useChatFolders } from "@/features/chatFolders/queries";
import type { MoveChatsSheetOptions } from "./MoveChatsSheet";

/** Asks into which folder loose chats shall go, and moves them. `sheetProps` are for a `MoveChatsSheet`. */
export function useMoveToFolder() {
  const { folders, isLoading, failure, retry } = useChatFolders();
  const { mutateAsync: moveChats } = useMoveChats();
  const toast = useToast();
  const [options, setOptions] = useState<MoveChatsSheetOptions | null>(null);

  function moveToFolder(chatIds: string[], onMoved?: () => void) {
    // Until loading ends, an empty `folders` could be mistaken below for having no folder at all.
    if (isLoading || !chatIds.length) return;
    if (failure === "all") {
      retry();
      toast({ title: "잠시 후 다시 시도해주세요" });
      return;
    }
    if (!folders.length) {
      toast({ title: "이동할 보관함이 없어요" });
      return;
    }
    // A `failure` other than "all" gets here too, with the folders that did load.
    setOptions({
      folders,
      analytics: { chatCount: chatIds.length, folderId: "", isInFolder: false },
      // The mutation itself tells of a failure.
      onConfirm: (targetFolderId) => void moveChats({ chatIds, targetFolderId }).then(onMoved, () => {}),
    });
  }
  return {
    moveToFolder,
    sheetProps: { visible: options !== null, options, onDismiss: () => setOptions(null) },
  };
}
