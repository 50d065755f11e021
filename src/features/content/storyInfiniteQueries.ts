/*
 * Defines the endlessly scrolling comment list of a story, 20 per page, and marks it as dependent
 * on blocks.
 */
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { queryMarks } from "@/services/query/queryMarks";
import { getStoryComments } from "./api/getStoryComments";

export const storyInfiniteQueries = {
  getStoryComments: createCursorPaginationQuery(getStoryComments, 20, "getStoryComments"),
};

queryMarks.blockDependent.add(storyInfiniteQueries.getStoryComments);
