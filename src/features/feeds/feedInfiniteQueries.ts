import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { queryMarks } from "@/services/query/queryMarks";
import { getFeedComments } from "./api/getFeedComments";

export const feedInfiniteQueries = {
  getFeedComments: createCursorPaginationQuery(getFeedComments, 20, "getFeedComments"),
};
queryMarks.blockDependent.add(feedInfiniteQueries.getFeedComments);
