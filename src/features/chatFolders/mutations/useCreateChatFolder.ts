import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { type NewChatFolder, postChatFolder } from "@/features/chatFolders/api/postChatFolder";
import { getChatFolderListQueryKey } from "@/features/chatFolders/getChatFolderListQueryKey";
import { invalidateChatFolderQueries } from "@/features/chatFolders/invalidateChatFolderQueries";
import { isRefusedName } from "@/features/chatFolders/isRefusedName";
import { useUnanswered } from "@/services/http/useUnanswered";

export function useCreateChatFolder() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const unanswered = useUnanswered();
  const mutation = useMutation({
    mutationFn: (folder: NewChatFolder) => postChatFolder(folder, unanswered),
    onSuccess(_folder, { chatIds }) {
      if (chatIds?.length) void invalidateChatFolderQueries(queryClient);
      else void queryClient.invalidateQueries({ queryKey: getChatFolderListQueryKey() });
      toast({ title: "보관함이 추가되었어요" });
    },
    onError(error) {
      toast({
        title: isRefusedName(error) ? "이모지나 특수문자는 사용할 수 없어요" : "보관함 생성에 실패했어요",
      });
    },
  });
  /** What is sent from then on is another folder. */
  const startAnew = () => unanswered.clear();
  return { ...mutation, startAnew };
}
