/*
 * Defines the queries for character chats, both paged lists and single records, and the hooks that
 * read them. The exported key objects are the common ground: reading and invalidating must go
 * through the same entries to meet the same cache. Metadata is attached when the module loads.
 * Hooks that may lack an id switch their query off instead of being called conditionally.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { type QueryClient, useQuery } from "@tanstack/react-query";
import { useOwnRoom } from "@/features/chat/rooms";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import {
  getCharacterChat,
  getCharacterChatByCharacterId,
  getCharacterChatMessageList,
  getCharacterChatRoomList,
  getCharacterChatSummaries,
} from "./api";

export const characterChatInfiniteQuery = {
  getCharacterChatMessageList: createCursorPaginationQuery(
    getCharacterChatMessageList,
    20,
    "getCharacterChatMessageList",
  ),
  getCharacterChatRoomList: createCursorPaginationQuery(
    getCharacterChatRoomList,
    20,
    "getCharacterChatRoomList",
  ),
};

// The room list carries both marks, isBlockDependent and isSaved; the message list carries only
// isSaved.
addQueryMeta({ isBlockDependent: true }, characterChatInfiniteQuery.getCharacterChatRoomList);
addQueryMeta(
  { isSaved: true },
  characterChatInfiniteQuery.getCharacterChatMessageList,
  characterChatInfiniteQuery.getCharacterChatRoomList,
);

/**
 * Each entry's key is extended by its id, so rooms are cached apart, and a lookup by characterId
 * never shares an entry with one by chatId.
 */
export const characterChatQueryKeys = createQueryKeys("@characterChat", {
  getCharacterChat: (chatId: string) => ({ queryKey: [chatId], queryFn: () => getCharacterChat(chatId) }),
  getCharacterChatByCharacterId: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getCharacterChatByCharacterId(characterId),
  }),
  getCharacterChatSummaries: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getCharacterChatSummaries(chatId),
  }),
});

// Of the three single-record queries only the room itself is marked as saved.
addQueryMeta({ isSaved: true }, characterChatQueryKeys.getCharacterChat);

/** Invalidates all lists of character chats. */
export const invalidateCharacterChatListQueries = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({ queryKey: characterChatInfiniteQuery.getCharacterChatRoomList._def });

/**
 * Without an id the empty string merely completes the key; the disabled query does not fetch by
 * itself, and chat stays undefined.
 */
export function useGetCharacterChat(chatId?: string) {
  const { data, isLoading, refetch } = useQuery({
    ...characterChatQueryKeys.getCharacterChat(chatId ?? ""),
    enabled: Boolean(chatId),
  });
  return { chat: data, isLoading, refetch };
}

/** The room's memory; empty at first. */
export function useGetCharacterChatSummaries(chatId: string) {
  const { data, isLoading, isError, refetch } = useQuery({
    ...characterChatQueryKeys.getCharacterChatSummaries(chatId),
    enabled: chatId !== "",
  });
  // Only the first summary is used, and no summaries give an empty string. A failed refetch with
  // older data still in hand is not reported as failed, so the known text stays usable.
  return { summary: data?.summaries[0]?.summary ?? "", isLoading, hasFailed: isError && !data, refetch };
}

export const useGetCharacterChatByCharacterId = (characterId: string, options?: { isWanted?: boolean }) =>
  useOwnRoom(characterChatQueryKeys.getCharacterChatByCharacterId(characterId), options);
