/*
 * Builds the cursor-paged queries of parties, rooms, messages and stories, then attaches metadata
 * to them while the module loads.
 */
import { getStories } from "@/features/content/api";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getPartyChatMessageList } from "./api/getPartyChatMessageList";
import { getPartyChatRoomList } from "./api/getPartyChatRoomList";
import { getPartyChats } from "./api/getPartyChats";

/**
 * The name of `getPartyChatMessageList` is read back through `_def` by code that addresses the
 * cached message lists, so it must stay the first entry there.
 */
export const partyChatInfinityQuery = {
  getPartyChatMessageList: createCursorPaginationQuery(
    getPartyChatMessageList,
    20,
    "getPartyChatMessageList",
  ),
  getPartyChatRoomList: createCursorPaginationQuery(getPartyChatRoomList, 20, "getPartyChatRoomList"),
  getPartyChatStories: createCursorPaginationQuery(getStories, 12, "getPartyChatStories"),
  getPartyChats: createCursorPaginationQuery(getPartyChats, 10, "getPartyChats"),
};

addQueryMeta(
  { isBlockDependent: true },
  partyChatInfinityQuery.getPartyChats,
  partyChatInfinityQuery.getPartyChatStories,
);
// A query added above carries neither flag until it is listed in one of these calls.
addQueryMeta(
  { isSaved: true },
  partyChatInfinityQuery.getPartyChatMessageList,
  partyChatInfinityQuery.getPartyChatRoomList,
);
