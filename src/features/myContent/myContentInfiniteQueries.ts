/*
 * Builds the cursor-paginated query that loads the author's works through getMyContents.
 */
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { getMyContents } from "./api/getMyContents";

export const myContentInfiniteQueries = {
  getMyContents: createCursorPaginationQuery(getMyContents, 20, "getMyContents"),
};
