/*
 * Sets up the ARPG lists that load by cursor, game histories and rankings, with a page size of 20
 * for both.
 */
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { getARPGGameHistories } from "./api/getARPGGameHistories";
import { getARPGRankingList } from "./api/getARPGRankingList";

export const ARPGInfiniteQueries = {
  getARPGGameHistories: createCursorPaginationQuery(getARPGGameHistories, 20, "getARPGGameHistories"),
  getARPGRankingList: createCursorPaginationQuery(getARPGRankingList, 20, "getARPGRankingList"),
};
