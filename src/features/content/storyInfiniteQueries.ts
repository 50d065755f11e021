import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { getStoryComments } from "./api/getStoryComments";

export const storyInfiniteQueries = {
  getStoryComments: createCursorPaginationQuery(getStoryComments, 20, "getStoryComments"),
};
