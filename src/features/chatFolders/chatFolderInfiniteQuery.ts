import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { queryMarks } from "@/services/query/queryMarks";
import { getChatFolders } from "./api/getChatFolders";

export const chatFolderInfiniteQuery = {
  getChatFolders: createCursorPaginationQuery(getChatFolders, 40, "getChatFolders"),
};

queryMarks.kept.add(chatFolderInfiniteQuery.getChatFolders);
// With a blocked work its chats are gone, from the folders too.
queryMarks.blockDependent.add(chatFolderInfiniteQuery.getChatFolders);
