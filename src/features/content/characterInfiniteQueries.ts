/*
 * Builds the paged query for a character's comments and marks it as blockDependent. The marking
 * runs on import, before importers can use the query.
 */
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { queryMarks } from "@/services/query/queryMarks";
import { getCharacterComments } from "./api/getCharacterComments";

export const characterInfiniteQueries = {
  getCharacterComments: createCursorPaginationQuery(getCharacterComments, 20, "getCharacterComments"),
};

queryMarks.blockDependent.add(characterInfiniteQueries.getCharacterComments);
