import { deleteChatFolders } from "@/features/chatFolders/api/deleteChatFolders";
import { useFolderDeletion } from "./useFolderDeletion";

const remove = (folderIds: string[]) => deleteChatFolders({ folderIds });

export const useDeleteChatFolders = () => useFolderDeletion(remove);
