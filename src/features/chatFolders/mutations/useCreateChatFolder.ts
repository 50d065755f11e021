import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { type NewChatFolder, postChatFolder } from "@/features/chatFolders/api/postChatFolder";
import { invalidateChatFolderQueries } from "@/features/chatFolders/invalidateChatFolderQueries";
import { isRefusedName } from "@/features/chatFolders/isRefusedName";
import { useUnanswered } from "@/services/http/useUnanswered";

export function useCreateChatFolder() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const unanswered = useUnanswered();
  return useMutation({
    mutationFn: (folder: NewChatFolder) => postChatFolder(folder, unanswered),
    // Also after a failure: the folder may stand all the same, and hold its chats.
    onSettled: () => void invalidateChatFolderQueries(queryClient),
    onSuccess() {
      toast({ title: "보관함이 추가되었어요" });
    },
    onError(error) {
      toast({
        title: isRefusedName(error) ? "이모지나 특수문자는 사용할 수 없어요" : "보관함 생성에 실패했어요",
      });
    },
  });
}
