/*
 * Holds the state of the folder preview and shapes it into ready props for the section, the two
 * modals and the auto organize sheet. Handlers log first and then act. The section and the modals
 * never talk to each other: a press sets state here, and the next render passes it to the modal.
 */
import { useState } from "react";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useFolderRowActions, useOpenChatFolder } from "@/features/chatFolders/folderRows";
import { useChatFolders } from "@/features/chatFolders/queries";
import type { ChatFolder } from "@/features/chatFolders/records";
import { useAutoOrganize } from "@/features/chatFolders/useAutoOrganize";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** The reader's folders above their loose chats, and what can be done with them. */
export function useFolderPreview() {
  const navigation = useRootNavigation();
  const { folders, isLoading, failure, retry } = useChatFolders();
  const { rowActions } = useFolderRowActions();
  const { logFolderImpression, openFolder } = useOpenChatFolder();
  const autoOrganize = useAutoOrganize();
  // Doubles as the visibility of the rename modal: a folder opens it and null closes it, so it
  // cannot be open without a folder.
  const [renameTarget, setRenameTarget] = useState<ChatFolder | null>(null);
  const [createModalOpen, setCreateModalOpen] = useState(false);
  const isEmpty = folders.length === 0;

  // Logs whether there were no folders at the time of the press, then starts the preview without
  // waiting for it.
  function onPressAutoOrganize() {
    ChatFolderAnalytics.logEvent("click_folder_auto_organize_btn", { is_empty: isEmpty });
    void autoOrganize.startPreview();
  }
  return {
    isEmpty,
    isLoading,
    hasFailed: failure === "all",
    retry,
    /** For `FolderPreviewSection`. */
    sectionProps: {
      folders,
      isLoading,
      rowActions,
      // Turns the section's positional arguments into the named ones that `openFolder` expects.
      onPressFolder: (folder: ChatFolder, index: number) => openFolder({ folder, index }),
      onPressMore() {
        ChatFolderAnalytics.logEvent("click_folder_more_btn", {});
        navigation.navigate("FolderFullViewScreen");
      },
      onPressAutoOrganize,
      onRequestRename: setRenameTarget,
      onFolderImpression: (folder: ChatFolder, index: number, impId: string) =>
        logFolderImpression({ folder, impId, index }),
    },
    onPressAutoOrganize,
    // Opening the modal creates nothing yet; it only sets the flag that `createProps` reads.
    onPressAddFolder() {
      ChatFolderAnalytics.logClickFolderCreateBtn({ isEmpty });
      setCreateModalOpen(true);
    },
    createProps: { visible: createModalOpen, onClose: () => setCreateModalOpen(false) },
    renameProps: {
      visible: renameTarget !== null,
      folder: renameTarget,
      onClose: () => setRenameTarget(null),
    },
    autoOrganizeProps: autoOrganize.sheetProps,
  };
}
