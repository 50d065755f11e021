/*
 * Moves chats between folders and then refreshes every list that depends on where a chat is.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { patchMoveChats } from "@/features/chatFolders/api/patchMoveChats";
import { invalidateChatFolderQueries } from "@/features/chatFolders/invalidateChatFolderQueries";

export function useMoveChats() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: patchMoveChats,
    onSuccess() {
      // A move changes the source, the target and the folder list, so one key isn't enough.
      void invalidateChatFolderQueries(queryClient);
      toast({ title: "선택된 목록이 이동되었어요" });
    },
    onError: () => toast({ title: "잠시 후 다시 시도해주세요" }),
  });
}
