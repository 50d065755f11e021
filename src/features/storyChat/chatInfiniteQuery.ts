/*
 * Builds the paged queries for messages, rooms and summaries by giving each request function to
 * the same cursor helper, with a number and a name.
 */
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { getChatMessageList } from "./getChatMessageList";
import { getChatRoomList } from "./getChatRoomList";
import { getChatSummariesV2 } from "./getChatSummariesV2";

/**
 * In all three entries the string equals the property's name, including the V2 that two of the
 * request functions lack.
 */
export const chatInfiniteQuery = {
  getChatMessageListV2: createCursorPaginationQuery(getChatMessageList, 10, "getChatMessageListV2"),
  getChatRoomListV2: createCursorPaginationQuery(getChatRoomList, 40, "getChatRoomListV2"),
  getChatSummariesV2: createCursorPaginationQuery(getChatSummariesV2, 20, "getChatSummariesV2"),
};
