import { showDialog } from "@/components/common/design/dialog/showDialog";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useDeleteChatFolder } from "@/features/chatFolders/mutations/useDeleteChatFolder";
import { usePinChatFolder } from "@/features/chatFolders/mutations/usePinChatFolder";
import type { ChatFolder } from "@/features/chatFolders/records";

export type FolderRowActions = {
  onPressDelete: (folder: ChatFolder) => void;
  deleteDisabled: boolean;
  onPressPin: (folder: ChatFolder) => void;
  pinDisabled: boolean;
};

/** What a folder's row offers in every list. */
export function useFolderRowActions(): { rowActions: FolderRowActions } {
  const { mutateAsync: deleteFolder, isPending: deleteDisabled } = useDeleteChatFolder();
  const { mutate: pinFolder, isPending: pinDisabled } = usePinChatFolder();

  async function onPressDelete({ _id }: ChatFolder) {
    if (deleteDisabled) return;
    const answer = await showDialog({
      title: "보관함을 삭제할까요?",
      description: "채팅 목록은 미분류로 이동돼요",
      primaryLabel: "확인",
      secondaryLabel: "취소",
    });
    // The mutation itself tells of a failure.
    if (answer === "primary") await deleteFolder(_id).catch(() => undefined);
  }
  function onPressPin({ _id: folderId, pinnedAt }: ChatFolder) {
    if (pinDisabled) return;
    const pinned = Boolean(pinnedAt);
    ChatFolderAnalytics.logEvent("click_folder_pin_btn", { folder_id: folderId, is_pinned: !pinned });
    pinFolder({ folderId, pinned });
  }
  return {
    rowActions: {
      onPressDelete: (folder) => void onPressDelete(folder),
      deleteDisabled,
      onPressPin,
      pinDisabled,
    },
  };
}
