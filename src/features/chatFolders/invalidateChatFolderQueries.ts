import type { QueryClient } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import { getChatFolderListQueryKey } from "./getChatFolderListQueryKey";
import { getUnclassifiedChatRoomListQueryKey } from "./getUnclassifiedChatRoomListQueryKey";

/** After chats have changed their folder: all lists that show either load again. */
export function invalidateChatFolderQueries(cache: QueryClient) {
  const keys = [
    getChatFolderListQueryKey(),
    getUnclassifiedChatRoomListQueryKey(),
    chatInfiniteQuery.getFolderChats._def,
  ];
  return Promise.all(keys.map((queryKey) => cache.invalidateQueries({ queryKey })));
}
