import type { QueryClient } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { getChatFolders } from "./api";

export const chatFolderInfiniteQuery = {
  getChatFolders: createCursorPaginationQuery(getChatFolders, 40, "getChatFolders"),
};

addQueryMeta({ isSaved: true }, chatFolderInfiniteQuery.getChatFolders);
// With a blocked work its chats are gone, from the folders too.
addQueryMeta({ isBlockDependent: true }, chatFolderInfiniteQuery.getChatFolders);

export const getChatFolderListQueryKey = () => chatFolderInfiniteQuery.getChatFolders({}).queryKey;

/** The chats that are in no folder. */
const getUnclassifiedChatRoomListQueryKey = () =>
  chatInfiniteQuery.getChatRoomListV2({ folderId: null }).queryKey;

/** After chats have changed their folder: all lists that show either load again. */
export function invalidateChatFolderQueries(cache: QueryClient) {
  const keys = [
    getChatFolderListQueryKey(),
    getUnclassifiedChatRoomListQueryKey(),
    chatInfiniteQuery.getFolderChats._def,
  ];
  return Promise.all(keys.map((queryKey) => cache.invalidateQueries({ queryKey })));
}

/** The reader's folders, as far as they are loaded. Guests have none. */
export function useChatFolders({ enabled = true }: { enabled?: boolean } = {}) {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const query = { ...chatFolderInfiniteQuery.getChatFolders({}), enabled: enabled && isSignedIn };
  const { items: folders, ...list } = usePagedList(query, (page) => page.folders);
  return { folders, ...list };
}
