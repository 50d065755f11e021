/*
 * Builds the paged queries for messages and rooms, 20 entries a page, and then attaches flags that
 * other code can read from the query's meta.
 */
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getCharacterChatMessageList } from "./api/getCharacterChatMessageList";
import { getCharacterChatRoomList } from "./api/getCharacterChatRoomList";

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

// The message list doesn't get this flag, so the two calls can't be merged.
addQueryMeta({ isBlockDependent: true }, characterChatInfiniteQuery.getCharacterChatRoomList);
addQueryMeta(
  { isSaved: true },
  characterChatInfiniteQuery.getCharacterChatMessageList,
  characterChatInfiniteQuery.getCharacterChatRoomList,
);
