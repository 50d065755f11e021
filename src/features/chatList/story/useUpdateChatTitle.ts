/*
 * Sends the new title first and touches the cache only once the server has accepted it, so a
 * failed rename needs no rollback and just shows an error toast.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { patchChat } from "@/features/storyRooms/api/patchChat";
import { EPISODE_CHAT_LIST_KEYS } from "@/features/storyRooms/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import type { EpisodeChatRoomListItem } from "@/features/storyRooms/records";
import { createPageEdits } from "@/services/query/createPageEdits";

/** Renames a story chat in all lists that show it. */
export function useUpdateChatTitle() {
  const client = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: (variables: { chatId: string; title: string }) => patchChat(variables),
    onSuccess(_answer, { chatId, title }) {
      const lists = { keys: EPISODE_CHAT_LIST_KEYS, field: "chats" };
      // Carries only the id to match and the field to change, such as { _id: "a", title: "New" }.
      // The edit shows the new name without waiting for the refetches below.
      createPageEdits<EpisodeChatRoomListItem>(client, lists).mutateItem({ _id: chatId, title });
      // A list that was just loading has the old name.
      for (const queryKey of [...lists.keys, chatQueryKeys.getChatRoomInfoV2(chatId).queryKey])
        void client.invalidateQueries({ queryKey });
      // Appears without waiting for the invalidated queries, whose promises are discarded.
      toast({ title: "채팅방 이름이 수정되었어요" });
    },
    onError: handleErrorWithToast,
  });
}
