/*
 * Deletes one folder; getIds wraps its id in an array.
 */
import { deleteChatFolder } from "@/features/chatFolders/api/deleteChatFolder";
import { useFolderDeletion } from "./useFolderDeletion";

export const useDeleteChatFolder = () =>
  useFolderDeletion({ remove: deleteChatFolder, getIds: (folderId) => [folderId] });
