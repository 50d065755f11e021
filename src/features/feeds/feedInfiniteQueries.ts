import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { queryMarks } from "@/services/query/queryMarks";
import { getFeedComments } from "./api/getFeedComments";
import { getFeeds } from "./api/getFeeds";

export const feedInfiniteQueries = {
  getFeedComments: createCursorPaginationQuery(getFeedComments, 20, "getFeedComments"),
  getFeeds: createCursorPaginationQuery(getFeeds, 20, "getFeeds"),
};
queryMarks.blockDependent.add(...Object.values(feedInfiniteQueries));
