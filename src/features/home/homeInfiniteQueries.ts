import { infiniteQueryOptions } from "@tanstack/react-query";
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { getCharactersByResourceUrl } from "./getCharactersByResourceUrl";
import { getContentSearchResults } from "./getContentSearchResults";
import { getLikedCharacters } from "./getLikedCharacters";
import { getLikedStories } from "./getLikedStories";
import { getProfileSearchResults } from "./getProfileSearchResults";
import { getStoriesByResourceUrl } from "./getStoriesByResourceUrl";
import { getTagSearchResults } from "./getTagSearchResults";
import { getUserBasedStoryRecommendations } from "./getUserBasedStoryRecommendations";

const STORIES = 18;
const OTHERS = 20;

/** The taste list decides itself how long its pages are. */
const getStoryTasteStoriesByResourceUrl = ({ resourceUrl }: { resourceUrl: string }) =>
  infiniteQueryOptions({
    queryKey: ["@home", "getStoryTasteStoriesByResourceUrl", { resourceUrl }],
    queryFn: ({ pageParam }) => getStoriesByResourceUrl({ resourceUrl, cursor: pageParam }),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ nextCursor }) => (nextCursor ? String(nextCursor) : undefined),
  });

export const homeInfiniteQueries = {
  getCharactersByResourceUrl: createCursorPaginationQuery(
    getCharactersByResourceUrl,
    OTHERS,
    "getCharactersByResourceUrl",
  ),
  getContentSearchResults: createCursorPaginationQuery(
    getContentSearchResults,
    OTHERS,
    "getContentSearchResults",
  ),
  getLikedCharacters: createCursorPaginationQuery(getLikedCharacters, OTHERS, "getLikedCharacters"),
  getLikedStories: createCursorPaginationQuery(getLikedStories, STORIES, "getLikedStories"),
  getProfileSearchResults: createCursorPaginationQuery(
    getProfileSearchResults,
    OTHERS,
    "getProfileSearchResults",
  ),
  getStoriesByResourceUrl: createCursorPaginationQuery(
    getStoriesByResourceUrl,
    STORIES,
    "getStoriesByResourceUrl",
  ),
  getTagSearchResults: createCursorPaginationQuery(getTagSearchResults, OTHERS, "getTagSearchResults"),
  getUserBasedStoryRecommendations: createCursorPaginationQuery(
    getUserBasedStoryRecommendations,
    STORIES,
    "getUserBasedStoryRecommendations",
  ),
  getStoryTasteStoriesByResourceUrl,
};
