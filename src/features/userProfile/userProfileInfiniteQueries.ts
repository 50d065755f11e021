/*
 * Builds the paginated queries for followers, followed users and profile contents with one shared
 * helper, each from its own request function and name.
 */
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getUserFollowers } from "./api/getUserFollowers";
import { getUserFollowings } from "./api/getUserFollowings";
import { getUserProfileContents } from "./api/getUserProfileContents";

export const userProfileInfiniteQueries = {
  getUserFollowers: createCursorPaginationQuery(getUserFollowers, 20, "getUserFollowers"),
  getUserFollowings: createCursorPaginationQuery(getUserFollowings, 20, "getUserFollowings"),
  getUserProfileContents: createCursorPaginationQuery(getUserProfileContents, 20, "getUserProfileContents"),
};

// Runs once, when the module loads. Only the contents get this mark, not the lists of people.
addQueryMeta({ isBlockDependent: true }, userProfileInfiniteQueries.getUserProfileContents);
