/*
 * Renames a folder, reloads the folder list and reports the result. A failure gets one of two
 * messages, depending on whether the name itself was refused.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { patchChatFolder } from "@/features/chatFolders/api/patchChatFolder";
import { getChatFolderListQueryKey } from "@/features/chatFolders/getChatFolderListQueryKey";
import { isApiError } from "@/services/http/errors";

/** A folder can't be called so. */
const isRefusedName = (error: unknown) => isApiError(error) && error.metadata.statusCode === 400;

export function useRenameChatFolder() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: patchChatFolder,
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: getChatFolderListQueryKey() });
      toast({ title: "보관함 이름이 수정되었어요" });
    },
    // Status 400 asks for a different name; other statuses and errors that aren't API errors get
    // the general message.
    onError(error) {
      toast({
        title: isRefusedName(error)
          ? "이모지나 특수문자는 사용할 수 없어요"
          : "보관함 이름 수정에 실패했어요",
      });
    },
  });
}
