import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { getCollectedCustomEndingCards } from "./api/getCollectedCustomEndingCards";
import { getCollectedEpilogues } from "./api/getCollectedEpilogues";
import { getShareEpilogues } from "./api/getShareEpilogues";

const PAGE = 20;

/** What begins with a list's `_def` and some of its parameters addresses all lists that have these. */
export const collectedEndingsInfiniteQueries = {
  getCollectedEpilogues: createCursorPaginationQuery(getCollectedEpilogues, PAGE, "getCollectedEpilogues"),
  getCollectedCustomEndingCards: createCursorPaginationQuery(
    getCollectedCustomEndingCards,
    PAGE,
    "getCollectedCustomEndingCards",
  ),
  getShareEpilogues: createCursorPaginationQuery(getShareEpilogues, PAGE, "getShareEpilogues"),
};
