/*
 * Holds the deleting and moving actions of a folder in two hooks. The deletion hook asks for
 * confirmation before it starts a mutation; the move hook stores the options of a sheet and starts
 * its mutation once a target is confirmed. Both get the folder and the selection from the caller
 * and report success through callbacks, so they neither change the selection nor navigate
 * themselves.
 */
import { useState } from "react";
import type { MoveChatsSheetOptions } from "@/components/chatFolders/MoveChatsSheet";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { confirmFolderDeletion } from "@/features/chatFolders/folderRows";
import { useDeleteChatFolder, useMoveChats } from "@/features/chatFolders/mutations";
import type { ChatFolder } from "@/features/chatFolders/records";
import { useDeleteChat, useDeleteChatsInline } from "@/features/chatList/storyChats";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";

type DeleteActionsOptions = {
  folderId: string;
  screenName: string;
  selectedChatIds: string[];
  onClearSelection: () => void;
  onFolderDeleted: () => void;
};

/**
 * Callers go on only when the answer is "primary"; with another answer nothing is deleted.
 */
const confirmChatDeletion = () =>
  showDialog({
    title: "채팅방을 삭제할까요?",
    description: "삭제된 채팅방은 다시 복구할 수 없어요",
    primaryLabel: "삭제",
    secondaryLabel: "취소",
  });

/** Deletes chats or the folder after a confirmation. The mutations show errors. */
export function useFolderDetailDeleteActions({
  folderId,
  screenName,
  selectedChatIds,
  onClearSelection,
  onFolderDeleted,
}: DeleteActionsOptions) {
  // `mutate` returns no promise, so the single deletion has no rejection to handle. The two
  // `mutateAsync` calls below do return one, because a callback of the caller has to follow their
  // success.
  const { mutate: deleteChat } = useDeleteChat();
  const { mutateAsync: deleteChats, isPending: isDeleting } = useDeleteChatsInline();
  const { mutateAsync: deleteFolder } = useDeleteChatFolder();

  // Several chats make one event, with the ids joined: ["a", "b"] is logged as "a,b".
  const logDeletion = (chatIds: string[]) =>
    Analytics.logEvent("delete_character_chat_btn", {
      chat_id: chatIds.join(","),
      feature_name: "character",
      screen_name: screenName,
      service_detail: "chat",
    });

  async function handlePressDeleteSingleChat({ _id: chatId }: EpisodeChatRoomListItem) {
    if ((await confirmChatDeletion()) !== "primary") return;
    logDeletion([chatId]);
    deleteChat({ chatId });
  }

  async function handlePressDeleteSelected() {
    const chatCount = selectedChatIds.length;
    // Stops on an empty selection and while a bulk deletion is pending, before anything is logged
    // or asked.
    if (!chatCount || isDeleting) return;
    ChatFolderAnalytics.logClickFolderChatManageBtn({
      btnType: "delete",
      chatCount,
      folderId,
      isInFolder: true,
    });
    // The button press above is logged even if the user cancels here; the deletion event follows
    // only after consent.
    if ((await confirmChatDeletion()) !== "primary") return;
    logDeletion(selectedChatIds);
    // The selection is cleared only on success, so after a failure the same chats stay selected
    // for another try. The empty handler keeps the rejection from going unhandled.
    await deleteChats(selectedChatIds).then(onClearSelection, () => {});
  }

  async function handlePressDeleteFolder() {
    // Both answers are logged, which is why the event sits between the dialog and the check of its
    // result.
    const isConfirmed = await confirmFolderDeletion();
    ChatFolderAnalytics.logClickFolderDeleteModalBtn({
      btnType: isConfirmed ? "delete" : "cancel",
      entryPoint: "in_folder",
      folderCount: 1,
      folderId,
      isSelectAll: false,
    });
    // A failed deletion skips `onFolderDeleted`, so the caller doesn't leave a folder that still
    // exists.
    if (isConfirmed) await deleteFolder(folderId).then(onFolderDeleted, () => {});
  }

  return {
    isDeleting,
    // The `void` wrappers turn the async functions into press handlers that return nothing.
    handlePressDeleteSingleChat: (chat: EpisodeChatRoomListItem) => void handlePressDeleteSingleChat(chat),
    handlePressDeleteSelected: () => void handlePressDeleteSelected(),
    handlePressDeleteFolder: () => void handlePressDeleteFolder(),
  };
}

type MoveSheetOptions = {
  folderId: string;
  folders: ChatFolder[];
  selectedChatIds: string[];
  onMoveSelectedSuccess: () => void;
};

/** Selects a target folder and moves the chats. */
export function useFolderDetailMoveSheet({
  folderId,
  folders,
  selectedChatIds,
  onMoveSelectedSuccess,
}: MoveSheetOptions) {
  const { mutateAsync: moveChats } = useMoveChats();
  // Null means that the sheet is closed.
  const [moveChatsSheetOptions, setOptions] = useState<MoveChatsSheetOptions | null>(null);

  // The options keep the ids given at opening, so the count that is logged and the chats that are
  // moved belong together even if the selection changes meanwhile.
  const openSheet = (chatIds: string[], onSuccess?: () => void) =>
    setOptions({
      folders,
      excludeFolderId: folderId,
      analytics: { chatCount: chatIds.length, folderId, isInFolder: true },
      onConfirm: (targetFolderId) =>
        // The mutation shows the error.
        void moveChats({ chatIds, targetFolderId }).then(onSuccess, () => {}),
    });

  return {
    moveChatsSheetOptions,
    handleDismissMoveChatsSheet: () => setOptions(null),
    handleLongPressMoveToFolder: ({ _id }: EpisodeChatRoomListItem) => openSheet([_id]),
    handlePressMoveSelected() {
      const chatCount = selectedChatIds.length;
      if (!chatCount) return;
      ChatFolderAnalytics.logClickFolderChatManageBtn({
        btnType: "move",
        chatCount,
        folderId,
        isInFolder: true,
      });
      // Only this path passes the success callback, as a long press moves a chat without using the
      // selection.
      openSheet(selectedChatIds, onMoveSelectedSuccess);
    },
  };
}
