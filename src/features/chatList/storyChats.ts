/*
 * Binds the shared room hooks to story chats: listing, deleting, pinning and renaming. Deletion
 * and renaming both change the server first and then edit the cached pages found through
 * EPISODE_CHAT_LIST_KEYS and the field "chats". After that they invalidate the queries that the
 * edit doesn't cover or that may hold older data.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { chatFolderInfiniteQuery } from "@/features/chatFolders/queries";
import { deleteChat, deleteChats, patchChat, patchPinChat, patchUnpinChat } from "@/features/storyChat/api";
import { chatInfiniteQuery, chatQueryKeys, EPISODE_CHAT_LIST_KEYS } from "@/features/storyChat/queries";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { createPageEdits } from "@/services/query/pageEdits";
import { type PinnableList, showDeletionFailure, useDeleteRooms, useTogglePin } from "./roomActions";
import { useRoomList } from "./roomList";

/**
 * Shared by both deletions, so they refresh the same queries. The related entries are invalidated
 * by their _def prefix, whatever parameters follow it.
 */
const episodeChatDeletion = {
  keys: EPISODE_CHAT_LIST_KEYS,
  field: "chats",
  related: [chatQueryKeys.getChatByStoryId, chatFolderInfiniteQuery.getChatFolders],
  success: "채팅방이 삭제되었어요",
};

export const useDeleteChat = () =>
  useDeleteRooms({
    ...episodeChatDeletion,
    // Its annotation fixes the variables' type for request as well.
    getIds: ({ chatId }: { chatId: string }) => [chatId],
    // deleteChat takes the bare id, so it is unwrapped here.
    request: ({ chatId }) => deleteChat(chatId),
    onFailure: showDeletionFailure,
  });

export function useDeleteChatsInline() {
  const toast = useToast();
  return useDeleteRooms({
    ...episodeChatDeletion,
    getIds: (chatIds: string[]) => chatIds,
    request: deleteChats,
    // A toast takes the place of the dialog shown when a single deletion fails.
    onFailure: () => toast({ title: "채팅방 삭제에 실패했어요" }),
  });
}

type Params = {
  /** Null: chats without a folder. Absent: all chats. */
  folderId?: string | null;
};

/**
 * Each distinct folderId is passed on to the query; the default {} leaves it absent and so asks
 * for all chats.
 */
export const useGetChatRoomList = (params: Params = {}) =>
  useRoomList(chatInfiniteQuery.getChatRoomListV2(params), "chats");

export const useTogglePinChat = (list: PinnableList<EpisodeChatRoomListItem>) =>
  useTogglePin({
    list,
    pin: patchPinChat,
    unpin: patchUnpinChat,
    // Not called on unpinning. It receives the room as it was before the pin time was set.
    onPin: ({ _id, story }) =>
      Analytics.logEvent("done_chat_room_pin", {
        character_id: story._id,
        character_name: story.name,
        chat_id: _id,
        feature_name: "character",
        service_detail: "chat",
      }),
  });

export function useUpdateChatTitle() {
  const client = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: (variables: { chatId: string; title: string }) => patchChat(variables),
    onSuccess(_answer, { chatId, title }) {
      const lists = { keys: EPISODE_CHAT_LIST_KEYS, field: "chats" };
      // Only the title is handed over with the id. Editing before the invalidations lets the new
      // name appear while the refetches are still running.
      createPageEdits<EpisodeChatRoomListItem>(client, lists).mutateItem({ _id: chatId, title });
      // A list request in flight may still return the old title.
      for (const queryKey of [...lists.keys, chatQueryKeys.getChatRoomInfoV2(chatId).queryKey])
        void client.invalidateQueries({ queryKey });
      // Doesn't wait for those refetches.
      toast({ title: "채팅방 이름이 수정되었어요" });
    },
    onError: handleErrorWithToast,
  });
}
