/*
 * Deletes one folder or several through one shared mutation, which differs only in the request
 * passed in. Success invalidates the folder lists and the chat lists together, because the chats
 * of a deleted folder have to appear elsewhere.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { deleteChatFolder } from "@/features/chatFolders/api/deleteChatFolder";
import { deleteChatFolders } from "@/features/chatFolders/api/deleteChatFolders";
import { invalidateChatFolderQueries } from "@/features/chatFolders/invalidateChatFolderQueries";

function useFolderDeletion<Target>(mutationFn: (target: Target) => Promise<void>) {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn,
    onSuccess() {
      // Not awaited, so the message appears without waiting for the lists to reload.
      void invalidateChatFolderQueries(queryClient);
      toast({ title: "보관함이 삭제되었어요" });
    },
    onError: () => toast({ title: "보관함 삭제에 실패했어요" }),
  });
}

export const useDeleteChatFolder = () => useFolderDeletion(deleteChatFolder);
export const useDeleteChatFolders = () =>
  useFolderDeletion((folderIds: string[]) => deleteChatFolders({ folderIds }));
