/*
 * Connects the delete and pin actions of a folder row to their mutations. Deleting first asks for
 * confirmation; pinning logs the tap and sends the request at once. The disabled flags come from
 * the pending mutations, so they apply to all rows sharing this hook call.
 */
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useDeleteChatFolder } from "@/features/chatFolders/mutations/useFolderDeletion";
import { usePinChatFolder } from "@/features/chatFolders/mutations/usePinChatFolder";
import type { ChatFolder } from "@/features/chatFolders/records";
import { confirmFolderDeletion } from "./confirmFolderDeletion";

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
    // Checked before the dialog opens, so no second question appears while a deletion runs.
    if (deleteDisabled) return;
    // The mutation itself tells of a failure.
    if (await confirmFolderDeletion()) await deleteFolder(_id).catch(() => undefined);
  }
  function onPressPin({ _id: folderId, pinnedAt }: ChatFolder) {
    if (pinDisabled) return;
    const pinned = Boolean(pinnedAt);
    // The event carries the state after the tap, the mutation the state before it: with pinnedAt
    // null, is_pinned is true and pinned is false.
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
