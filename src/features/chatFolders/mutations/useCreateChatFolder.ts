import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { beginChatFolder } from "@/features/chatFolders/api/beginChatFolder";
import { getChatFolderListQueryKey } from "@/features/chatFolders/getChatFolderListQueryKey";
import { invalidateChatFolderQueries } from "@/features/chatFolders/invalidateChatFolderQueries";
import { isRefusedName } from "@/features/chatFolders/isRefusedName";

export function useCreateChatFolder() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const [save, setSave] = useState(beginChatFolder);
  const mutation = useMutation({
    mutationFn: save,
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
  const startAnew = () => setSave(beginChatFolder);
  return { ...mutation, startAnew };
}
