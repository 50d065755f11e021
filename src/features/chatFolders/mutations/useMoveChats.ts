import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { patchMoveChats } from "@/features/chatFolders/api/patchMoveChats";
import { getChatFolderListQueryKey } from "@/features/chatFolders/getChatFolderListQueryKey";
import { EPISODE_CHAT_LIST_KEYS } from "@/features/storyRooms/chatInfiniteQuery";
import { changeAtOnce } from "@/services/query/changeAtOnce";
import { createPageEdits } from "@/services/query/createPageEdits";

/** Moved chats leave their list at once, and come back when the server refuses. */
export function useMoveChats() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn(move: Parameters<typeof patchMoveChats>[0]) {
      const keys = EPISODE_CHAT_LIST_KEYS;
      const { removeItems } = createPageEdits(queryClient, { keys, field: "chats" });
      return changeAtOnce(queryClient, {
        keys,
        edit: () => removeItems(move.chatIds),
        request: () => patchMoveChats(move),
      });
    },
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: getChatFolderListQueryKey() });
      toast({ title: "선택된 목록이 이동되었어요" });
    },
    onError: () => toast({ title: "잠시 후 다시 시도해주세요" }),
  });
}
