import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getChatFolders } from "./api/getChatFolders";

export const chatFolderInfiniteQuery = {
  getChatFolders: createCursorPaginationQuery(getChatFolders, 40, "getChatFolders"),
};

addQueryMeta({ isSaved: true }, chatFolderInfiniteQuery.getChatFolders);
// With a blocked work its chats are gone, from the folders too.
addQueryMeta({ isBlockDependent: true }, chatFolderInfiniteQuery.getChatFolders);
