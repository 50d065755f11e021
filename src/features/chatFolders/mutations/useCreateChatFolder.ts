/*
 * Creates a folder and refreshes the lists that it changes. The variables of the request decide
 * how much is invalidated, since a folder can be created with chats already in it.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { postChatFolder } from "@/features/chatFolders/api/postChatFolder";
import { getChatFolderListQueryKey } from "@/features/chatFolders/getChatFolderListQueryKey";
import { invalidateChatFolderQueries } from "@/features/chatFolders/invalidateChatFolderQueries";

export function useCreateChatFolder() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: postChatFolder,
    onSuccess(_folder, { chatIds }) {
      // Given chats leave the lists they were in, so those reload too; without chats only the
      // folder list does.
      if (chatIds?.length) void invalidateChatFolderQueries(queryClient);
      else void queryClient.invalidateQueries({ queryKey: getChatFolderListQueryKey() });
      toast({ title: "보관함이 추가되었어요" });
    },
    onError: () => toast({ title: "보관함 생성에 실패했어요" }),
  });
}
