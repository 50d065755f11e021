import { infiniteQueryOptions } from "@tanstack/react-query";
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { queryMarks } from "@/services/query/queryMarks";
import { getCharactersByResourceUrl } from "./api/getCharactersByResourceUrl";
import { getContentSearchResults } from "./api/getContentSearchResults";
import { getLikedCharacters } from "./api/getLikedCharacters";
import { getLikedStories } from "./api/getLikedStories";
import { getProfileSearchResults } from "./api/getProfileSearchResults";
import { getStoriesByResourceUrl } from "./api/getStoriesByResourceUrl";
import { getTagSearchResults } from "./api/getTagSearchResults";
import { getUserBasedStoryRecommendations } from "./api/getUserBasedStoryRecommendations";

const STORIES = 18;
const OTHERS = 20;

const TASTE = ["@home", "getStoryTasteStoriesByResourceUrl"] as const;

/** The taste list decides itself how long its pages are. */
const getTasteStories = ({ resourceUrl }: { resourceUrl: string }) =>
  infiniteQueryOptions({
    queryKey: [...TASTE, { resourceUrl }],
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
  getStoryTasteStoriesByResourceUrl: Object.assign(getTasteStories, { _def: TASTE }),
};

queryMarks.kept.add(
  homeInfiniteQueries.getCharactersByResourceUrl,
  homeInfiniteQueries.getStoriesByResourceUrl,
);
queryMarks.blockDependent.add(...Object.values(homeInfiniteQueries));
