/*
 * Deletes several folders with one call, which takes the ids inside an object.
 */
import { deleteChatFolders } from "@/features/chatFolders/api/deleteChatFolders";
import { useFolderDeletion } from "./useFolderDeletion";

export const useDeleteChatFolders = () =>
  useFolderDeletion({
    remove: (folderIds: string[]) => deleteChatFolders({ folderIds }),
    getIds: (folderIds) => folderIds,
  });
