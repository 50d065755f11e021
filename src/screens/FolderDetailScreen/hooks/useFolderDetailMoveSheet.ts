/*
 * Keeps the state of the move sheet for one folder. A long press on a chat or the button for the
 * selection fills the sheet's options, which are null while it is closed. Confirming a target runs
 * the mutation, and dismissing sets the options back to null.
 */
import { useState } from "react";
import type { MoveChatsSheetOptions } from "@/components/chatFolders/MoveChatsSheet";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useMoveChats } from "@/features/chatFolders/mutations";
import type { ChatFolder } from "@/features/chatFolders/records";
import type { EpisodeChatRoomListItem } from "@/features/storyRooms/records";

type Options = {
  folderId: string;
  folders: ChatFolder[];
  selectedChatIds: string[];
  onMoveSelectedSuccess: () => void;
};

/** Asks where chats of the folder shall go, and moves them. */
export function useFolderDetailMoveSheet({
  folderId,
  folders,
  selectedChatIds,
  onMoveSelectedSuccess,
}: Options) {
  const { mutateAsync: moveChats } = useMoveChats();
  const [moveChatsSheetOptions, setOptions] = useState<MoveChatsSheetOptions | null>(null);

  // Ids and folders are captured when the sheet opens, so a later change of the selection doesn't
  // alter what is moved.
  const ask = (chatIds: string[], onSuccess?: () => void) =>
    setOptions({
      folders,
      excludeFolderId: folderId,
      analytics: { chatCount: chatIds.length, folderId, isInFolder: true },
      onConfirm: (targetFolderId) =>
        // The mutation itself tells of a failure.
        void moveChats({ chatIds, targetFolderId }).then(onSuccess, () => {}),
    });

  return {
    moveChatsSheetOptions,
    handleDismissMoveChatsSheet: () => setOptions(null),
    // Takes this one chat whatever is selected: for `_id` "a" the sheet gets ["a"] and a count of
    // 1. Without a success callback the selection isn't touched.
    handleLongPressMoveToFolder: ({ _id }: EpisodeChatRoomListItem) => ask([_id]),
    handlePressMoveSelected() {
      const chatCount = selectedChatIds.length;
      // With nothing selected there is neither a log entry nor a sheet.
      if (!chatCount) return;
      ChatFolderAnalytics.logClickFolderChatManageBtn({
        btnType: "move",
        chatCount,
        folderId,
        isInFolder: true,
      });
      ask(selectedChatIds, onMoveSelectedSuccess);
    },
  };
}
