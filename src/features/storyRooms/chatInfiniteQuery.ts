/*
 * Turns the page fetchers for messages, rooms and summaries into cursor-paged queries, each under
 * its own name. `getChatRoomList` is used twice, so that the main list and the folder lists have
 * separate keys. Loading the module also attaches metadata to some of these queries.
 */
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getChatMessageList } from "./api/getChatMessageList";
import { getChatRoomList } from "./api/getChatRoomList";
import { getChatSummariesV2 } from "./api/getChatSummariesV2";

export const chatInfiniteQuery = {
  getChatMessageListV2: createCursorPaginationQuery(getChatMessageList, 10, "getChatMessageListV2"),
  getChatRoomListV2: createCursorPaginationQuery(getChatRoomList, 40, "getChatRoomListV2"),
  /** The chats of one folder. */
  getFolderChats: createCursorPaginationQuery(getChatRoomList, 40, "getFolderChats"),
  getChatSummariesV2: createCursorPaginationQuery(getChatSummariesV2, 20, "getChatSummariesV2"),
};

/** What the keys of all lists of story chats begin with. */
export const EPISODE_CHAT_LIST_KEYS = [
  chatInfiniteQuery.getChatRoomListV2._def,
  chatInfiniteQuery.getFolderChats._def,
] as const;

// Folder lists go without `isSaved`, though they share `isBlockDependent` with the main list
// below.
addQueryMeta({ isSaved: true }, chatInfiniteQuery.getChatMessageListV2, chatInfiniteQuery.getChatRoomListV2);
addQueryMeta(
  { isBlockDependent: true },
  chatInfiniteQuery.getChatRoomListV2,
  chatInfiniteQuery.getFolderChats,
);
