import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { getCharacterComments } from "./api/getCharacterComments";

export const characterInfiniteQueries = {
  getCharacterComments: createCursorPaginationQuery(getCharacterComments, 20, "getCharacterComments"),
};
