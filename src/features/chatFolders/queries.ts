/*
 * Defines the paged query for chat folders, the keys that lead back to its cache entry, and the
 * hook that reads it. Mutations use the same keys to mark lists as outdated after a change.
 */
import type { QueryClient } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/storyChat/queries";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { getChatFolders } from "./api";

export const chatFolderInfiniteQuery = {
  getChatFolders: createCursorPaginationQuery(getChatFolders, 40, "getChatFolders"),
};

addQueryMeta({ isSaved: true }, chatFolderInfiniteQuery.getChatFolders);
// Blocking a work also removes its chats from folders.
addQueryMeta({ isBlockDependent: true }, chatFolderInfiniteQuery.getChatFolders);

export const getChatFolderListQueryKey = () => chatFolderInfiniteQuery.getChatFolders({}).queryKey;

const getUnclassifiedChatRoomListQueryKey = () =>
  chatInfiniteQuery.getChatRoomListV2({ folderId: null }).queryKey;

/** Call after chats were moved between folders. */
export function invalidateChatFolderQueries(queryClient: QueryClient) {
  // The last key has no parameters, so it matches the chats of every folder by prefix. Callers
  // therefore needn't say which folders a move touched.
  const keys = [
    getChatFolderListQueryKey(),
    getUnclassifiedChatRoomListQueryKey(),
    chatInfiniteQuery.getFolderChats._def,
  ];
  return Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
}

/** Folders of the signed-in user. */
export function useChatFolders({ enabled = true }: { enabled?: boolean } = {}) {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  // Both conditions must hold: a caller can hold the query back, but can't make it load by itself
  // while currentUser is null.
  const query = { ...chatFolderInfiniteQuery.getChatFolders({}), enabled: enabled && isSignedIn };
  const { items: folders, ...list } = usePagedList(query, (page) => page.folders);
  return { folders, ...list };
}
