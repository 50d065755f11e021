import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getFeedComments } from "./api/getFeedComments";
import { getFeeds } from "./api/getFeeds";

export const feedInfiniteQueries = {
  getFeedComments: createCursorPaginationQuery(getFeedComments, 20, "getFeedComments"),
  getFeeds: createCursorPaginationQuery(getFeeds, 20, "getFeeds"),
};
addQueryMeta({ isBlockDependent: true }, ...Object.values(feedInfiniteQueries));
