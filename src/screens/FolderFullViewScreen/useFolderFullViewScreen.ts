/*
 * Keeps the mode, selection and dialog state of a folder list and joins them with the loaded
 * folders and their mutations. Data flows from the folder query into the selection, and the
 * handlers returned here are what changes mode, opens dialogs or deletes.
 */
import { useState } from "react";
import { useSelection } from "@/components/chatList/selection";
import { usePullToRefresh } from "@/components/common/lists/RefreshFrame";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import {
  confirmFolderDeletion,
  useFolderRowActions,
  useOpenChatFolder,
} from "@/features/chatFolders/folderRows";
import { useDeleteChatFolders } from "@/features/chatFolders/mutations";
import { useChatFolders } from "@/features/chatFolders/queries";
import type { ChatFolder } from "@/features/chatFolders/records";
import { unionLogger } from "@/services/unionLogger";

export function useFolderFullViewScreen() {
  const { folders, refetch, ...list } = useChatFolders();
  const { selectedIds, allSelected, toggle, toggleAll, clear } = useSelection(folders.map(({ _id }) => _id));
  const { rowActions } = useFolderRowActions();
  const { logFolderImpression, openFolder } = useOpenChatFolder();
  const { mutateAsync: deleteFolders, isPending: isDeleting } = useDeleteChatFolders();
  const [isEditing, setEditing] = useState(false);
  const [createOpen, setCreateOpen] = useState(false);
  const [renameTarget, setRenameTarget] = useState<ChatFolder | null>(null);

  // Returns a handler for the given mode. The selection is emptied in both directions, so editing
  // starts with nothing selected and no ids outlive it.
  const changeMode = (next: boolean) => () => {
    clear();
    setEditing(next);
  };

  async function handlePressDelete() {
    // Without a selection, or while a deletion runs, the confirmation is not even opened.
    if (!selectedIds.length || isDeleting) return;
    const isConfirmed = await confirmFolderDeletion();
    // Both answers are logged, so this comes before the cancel return. selectedIds is the array
    // from the render of the tap, so the log and the deletion cover the same ids.
    ChatFolderAnalytics.logClickFolderDeleteModalBtn({
      btnType: isConfirmed ? "delete" : "cancel",
      entryPoint: "folder_list",
      folderCount: selectedIds.length,
      folderId: ChatFolderAnalytics.joinFolderIds(selectedIds),
      isSelectAll: allSelected,
    });
    if (!isConfirmed) return;
    try {
      await deleteFolders(selectedIds);
      // Runs only after success. A failed deletion leaves the selection in place for another try,
      // and edit mode stays on either way.
      clear();
    } catch {
      unionLogger.warn("[performDelete] failed to delete folders", { type: "delete_folders" });
    }
  }

  return {
    ...list,
    ...usePullToRefresh(refetch),
    folders,
    rowActions,
    isEditing,
    isDeleting,
    selectedIds,
    allSelected,
    createOpen,
    renameTarget,
    handleEnterEdit: changeMode(true),
    handleExitEdit: changeMode(false),
    handleToggleSelectAll: toggleAll,
    // One tap handler serves both modes: it toggles the id while editing and opens the folder
    // otherwise.
    handlePressFolder: (folder: ChatFolder, index: number) =>
      isEditing ? toggle(folder._id) : openFolder({ folder, index }),
    handleItemImpression: ({ item, ...seen }: { item: ChatFolder; index: number; impId: string }) =>
      logFolderImpression({ folder: item, ...seen }),
    handlePressAddNewFolder() {
      ChatFolderAnalytics.logClickFolderCreateBtn({ isEmpty: folders.length === 0 });
      setCreateOpen(true);
    },
    handleCloseCreate: () => setCreateOpen(false),
    handleRequestRename: setRenameTarget,
    handlePressDelete: () => void handlePressDelete(),
  };
}
