/*
 * Defines the queries for story chats and the hooks that read them. Cursor-paged lists and
 * single-value queries are built first, then get their meta flags while the module loads; the
 * hooks spread these definitions into useQuery, so that reading, writing and invalidating share
 * the same keys. Hooks that accept a missing chatId put an empty string into the key and disable
 * the query, so no request goes out for it.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { type QueryClient, useQuery } from "@tanstack/react-query";
import { uniqBy } from "es-toolkit";
import { useOwnRoom } from "@/features/chat/rooms";
import { throwWithoutData } from "@/services/query/errorOptions";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import {
  getChat,
  getChatByStoryId,
  getChatMessageList,
  getChatParameters,
  getChatRoomList,
  getChatRoomSummaryV1EditHistory,
  getChatSummariesV1,
  getChatSummariesV2,
  getChatSummariesVersion,
} from "./api";

export const chatInfiniteQuery = {
  getChatMessageListV2: createCursorPaginationQuery(getChatMessageList, 10, "getChatMessageListV2"),
  getChatRoomListV2: createCursorPaginationQuery(getChatRoomList, 40, "getChatRoomListV2"),
  /** The chats of one folder. */
  getFolderChats: createCursorPaginationQuery(getChatRoomList, 40, "getFolderChats"),
  getChatSummariesV2: createCursorPaginationQuery(getChatSummariesV2, 20, "getChatSummariesV2"),
};

/** Key prefixes of all lists of story chats. */
export const EPISODE_CHAT_LIST_KEYS = [
  chatInfiniteQuery.getChatRoomListV2._def,
  chatInfiniteQuery.getFolderChats._def,
] as const;

// Folder lists and summaries are left out of this flag; only messages and the main room list get
// it.
addQueryMeta({ isSaved: true }, chatInfiniteQuery.getChatMessageListV2, chatInfiniteQuery.getChatRoomListV2);
// Both room lists get this flag, the message list doesn't.
addQueryMeta(
  { isBlockDependent: true },
  chatInfiniteQuery.getChatRoomListV2,
  chatInfiniteQuery.getFolderChats,
);

export const chatQueryKeys = createQueryKeys("@chat", {
  getChatByStoryId: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getChatByStoryId(storyId),
  }),
  getChatParameters: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getChatParameters({ chatId }),
  }),
  getChatRoomInfoV2: (chatId: string) => ({ queryKey: [chatId], queryFn: () => getChat(chatId) }),
  getChatRoomSummaryV1EditHistory: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getChatRoomSummaryV1EditHistory(chatId),
  }),
  getChatSummariesV1: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getChatSummariesV1(chatId),
  }),
  getChatSummariesVersion: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getChatSummariesVersion(chatId),
  }),
});

// Passes the whole group, whereas the next call names a single entry.
addQueryMeta({ isBlockDependent: true }, chatQueryKeys);
addQueryMeta({ isSaved: true }, chatQueryKeys.getChatRoomInfoV2);

/** Invalidates all lists of story chats, including those of folders. */
export const invalidateEpisodeChatListQueries = (queryClient: QueryClient) =>
  Promise.all(EPISODE_CHAT_LIST_KEYS.map((queryKey) => queryClient.invalidateQueries({ queryKey })));

/**
 * Applied after the duplicates are gone: 30 chats of 25 stories give 20 entries, 30 chats of 12
 * stories give 12. uniqBy keeps the first chat of each story, so the input must be sorted newest
 * first. Chats without a story share the key undefined, and only the first of them stays.
 */
const MAX_UNIQUE_CHATS = 20;

/** The newest room of each story. */
export const getUniqueChatList = <Chat extends { story?: { _id: string } }>(chats: Chat[] = []): Chat[] =>
  uniqBy(chats, ({ story }) => story?._id).slice(0, MAX_UNIQUE_CHATS);

/** Throws to the error boundary if the first load fails. */
export function useGetEpisodeChat(chatId: string | undefined) {
  const { data: chat } = useQuery({
    ...chatQueryKeys.getChatRoomInfoV2(chatId ?? ""),
    enabled: Boolean(chatId),
    throwOnError: throwWithoutData,
  });
  // The chat is undefined until it has loaded, and also while there is no chatId.
  return { chat };
}

/** The room's current status parameters. */
export const useGetEpisodeChatParameters = (
  chatId: string | undefined,
  { enabled = true }: { enabled?: boolean } = {},
) => useQuery({ ...chatQueryKeys.getChatParameters(chatId ?? ""), enabled: Boolean(chatId) && enabled });

/** Not cached, so that a reopened page doesn't show an old chat. */
export const useGetChatByStoryId = (storyId: string, options?: { isWanted?: boolean }) =>
  useOwnRoom({ ...chatQueryKeys.getChatByStoryId(storyId), gcTime: 0 }, options);
