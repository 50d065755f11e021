/*
 * Builds the endlessly scrolling lists of home, search, likes and followed creators. Most come
 * from a shared cursor helper given an API function, a page size and a key name; the followed
 * lists use numbered pages and the taste list its own options. Hand-built factories get a _def
 * prefix attached, so code that marks or refreshes lists can treat them like the others. The marks
 * at the end are set when the module loads.
 */
import { infiniteQueryOptions } from "@tanstack/react-query";
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { createNumberedPagesQuery } from "@/services/query/createNumberedPagesQuery";
import { queryMarks } from "@/services/query/queryMarks";
import { getCharactersByResourceUrl } from "./api/getCharactersByResourceUrl";
import { getContentSearchResults } from "./api/getContentSearchResults";
import { getFollowingCreatorCharacters as fetchFollowingCreatorCharacters } from "./api/getFollowingCreatorCharacters";
import { getFollowingCreatorStories as fetchFollowingCreatorStories } from "./api/getFollowingCreatorStories";
import { getLikedCharacters } from "./api/getLikedCharacters";
import { getLikedStories } from "./api/getLikedStories";
import { getProfileSearchResults } from "./api/getProfileSearchResults";
import { getStories } from "./api/getStories";
import { getStoriesByResourceUrl } from "./api/getStoriesByResourceUrl";
import { getTagSearchResults } from "./api/getTagSearchResults";
import { getUserBasedStoryRecommendations } from "./api/getUserBasedStoryRecommendations";
import { homeQueryKeys } from "./homeQueryKeys";
import type { SafetyFilter } from "./pages";

/**
 * Page size of the lists of stories, except the taste list, which sends no size.
 */
const STORIES = 18;
/**
 * Page size of the remaining lists: characters, profiles, tags and content search.
 */
const OTHERS = 20;

const TASTE = ["@home", "getStoryTasteStoriesByResourceUrl"] as const;

/** The taste list decides itself how long its pages are. */
const getTasteStories = ({ resourceUrl }: { resourceUrl: string }) =>
  infiniteQueryOptions({
    queryKey: [...TASTE, { resourceUrl }],
    // The first request has an undefined cursor; each later one sends the cursor taken from the
    // page before it.
    queryFn: ({ pageParam }) => getStoriesByResourceUrl({ resourceUrl, cursor: pageParam }),
    initialPageParam: undefined as string | undefined,
    // Returning undefined tells TanStack Query that there is no next page. A null, missing or
    // empty nextCursor therefore ends the list, while "abc" becomes the next pageParam.
    getNextPageParam: ({ nextCursor }) => (nextCursor ? String(nextCursor) : undefined),
  });

const FOLLOWED_STORIES = ["getFollowingCreatorStories"] as const;

const getFollowingCreatorStories = (filter: SafetyFilter) =>
  createNumberedPagesQuery({
    queryKey: [...FOLLOWED_STORIES, filter],
    pageSize: STORIES,
    // The page parameters are spread last, so they win over a filter property of the same name.
    fetchPage: (params) => fetchFollowingCreatorStories({ ...filter, ...params }),
    getItems: ({ stories }) => stories,
  });

/**
 * This list takes no arguments, so the full key serves as query key and as _def. It is read while
 * the module loads, so homeQueryKeys must be ready by then.
 */
const { queryKey: FOLLOWED_CHARACTERS } = homeQueryKeys.getFollowingCreatorCharacters;

const getFollowingCreatorCharacters = () =>
  createNumberedPagesQuery({
    queryKey: FOLLOWED_CHARACTERS,
    pageSize: OTHERS,
    fetchPage: fetchFollowingCreatorCharacters,
    getItems: ({ characters }) => characters,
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
  getFollowingCreatorCharacters: Object.assign(getFollowingCreatorCharacters, { _def: FOLLOWED_CHARACTERS }),
  getFollowingCreatorStories: Object.assign(getFollowingCreatorStories, { _def: FOLLOWED_STORIES }),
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
  getTavioOriginalStories: createCursorPaginationQuery(getStories, STORIES, "getTavioOriginalStories"),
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
// Goes over all values of the object, so a list added above is marked without a change here.
queryMarks.blockDependent.add(...Object.values(homeInfiniteQueries));
