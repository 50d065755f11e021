/*
 * Holds the cache keys and loaders of the home, story and search requests, followed by the
 * endlessly scrolling lists built on them. Two things tell refreshAfterBlock which data a block
 * affects: a tag object inside the key, or the isBlockDependent flag in the query's metadata.
 * Definition order matters, because the lists read homeQueryKeys while the module loads and the
 * metadata calls need the finished objects.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { infiniteQueryOptions } from "@tanstack/react-query";
import { createCursorPaginationQuery, createNumberedPagesQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import {
  getFollowingCreatorCharacters as fetchFollowingCreatorCharacters,
  getFollowingCreatorStories as fetchFollowingCreatorStories,
  getCharactersByResourceUrl,
  getContentSearchResults,
  getGenreNavigations,
  getHomePage,
  getLikedCharacters,
  getLikedStories,
  getPopularSearchKeywords,
  getProfileSearchResults,
  getRecentChatList,
  getRecentSearchKeywords,
  getSearchResultsPreview,
  getStories,
  getStoriesByResourceUrl,
  getStory,
  getStoryShareLink,
  getTagSearchResults,
  getTrendingCharacterRecommendations,
  getTrendingStoryRecommendations,
  getUserBasedStoryRecommendations,
  type HomeQuery,
  type TrendingParams,
} from "./api";
import type { SafetyFilter } from "./records";

/** Part of query keys whose data changes when the user blocks a work or a profile. */
export const BLOCK_ACTION_DEPENDENT_TAG = { type: "blockActionDependent" } as const;

const tag = BLOCK_ACTION_DEPENDENT_TAG;

export const homeQueryKeys = createQueryKeys("@home", {
  /** Loaded by `homeInfiniteQueries.getFollowingCreatorCharacters`. */
  getFollowingCreatorCharacters: [tag, "getFollowingCreatorCharacters"],
  // Only home and target tell cache entries apart, although the whole query object goes to the
  // API. Another field that changes the answer must be added to the key.
  getGenreNavigations: (query: HomeQuery) => ({
    queryKey: [query.home, query.target],
    queryFn: () => getGenreNavigations(query),
  }),
  getHomePage: (pageId: string, home: HomeQuery["home"], target?: string) => ({
    queryKey: [tag, pageId, home, target],
    queryFn: () => getHomePage(pageId, home, target),
  }),
  getPopularSearchKeywords: (target?: string) => ({
    queryKey: [target],
    queryFn: () => getPopularSearchKeywords(target),
  }),
  getRecentChatList: {
    queryKey: [tag],
    // The key holds just the tag, so limit and type must stay fixed or become key parts.
    queryFn: () => getRecentChatList({ limit: 40, type: "character" }),
  },
  getRecentSearchKeywords: { queryKey: null, queryFn: getRecentSearchKeywords },
  getSearchResultsPreview: (params: { keyword: string }) => ({
    queryKey: [tag, params],
    queryFn: () => getSearchResultsPreview(params),
  }),
  // Carries no tag, so a story's cached details survive refreshAfterBlock.
  getStory: (storyId: string) => ({ queryKey: [storyId], queryFn: () => getStory(storyId) }),
  getStoryShareLink: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getStoryShareLink(storyId),
  }),
  getTrendingCharacterRecommendations: (params: TrendingParams) => ({
    queryKey: [tag, params],
    queryFn: () => getTrendingCharacterRecommendations(params),
  }),
  // The safety filter is part of params and so of the key, which keeps lists with different
  // filters apart.
  getTrendingStoryRecommendations: (params: TrendingParams & SafetyFilter) => ({
    queryKey: [tag, params],
    queryFn: () => getTrendingStoryRecommendations(params),
  }),
});

// The factories are passed uncalled; their _def prefixes cover pages and stories whatever their
// arguments.
addQueryMeta(
  { isSaved: true },
  homeQueryKeys.getGenreNavigations,
  homeQueryKeys.getHomePage,
  homeQueryKeys.getStory,
);

/**
 * Used for lists of stories; the taste list is the exception and sends no size.
 */
const STORIES = 18;
/**
 * Used for characters, profiles, tags and content search.
 */
const OTHERS = 20;

const TASTE = ["@home", "getStoryTasteStoriesByResourceUrl"] as const;

/** The server decides the page size. */
const getTasteStories = ({ resourceUrl }: { resourceUrl: string }) =>
  infiniteQueryOptions({
    queryKey: [...TASTE, { resourceUrl }],
    // pageParam is undefined for the first page and afterwards the value returned by
    // getNextPageParam.
    queryFn: ({ pageParam }) => getStoriesByResourceUrl({ resourceUrl, cursor: pageParam }),
    initialPageParam: undefined as string | undefined,
    // A null, missing or empty cursor becomes undefined, which ends the list. With "abc" the next
    // request sends cursor "abc".
    getNextPageParam: ({ nextCursor }) => (nextCursor ? String(nextCursor) : undefined),
  });

const FOLLOWED_STORIES = ["getFollowingCreatorStories"] as const;

const getFollowingCreatorStories = (filter: SafetyFilter) =>
  createNumberedPagesQuery({
    queryKey: [...FOLLOWED_STORIES, filter],
    pageSize: STORIES,
    // Spreading params after the filter lets the page parameters win if a name occurs in both.
    fetchPage: (params) => fetchFollowingCreatorStories({ ...filter, ...params }),
    getItems: ({ stories }) => stories,
  });

/**
 * Without arguments there is one key, used for the query and as _def. It contains the tag, so
 * refreshAfterBlock recognises the list by its key as well.
 */
const { queryKey: FOLLOWED_CHARACTERS } = homeQueryKeys.getFollowingCreatorCharacters;

const getFollowingCreatorCharacters = () =>
  createNumberedPagesQuery({
    queryKey: FOLLOWED_CHARACTERS,
    pageSize: OTHERS,
    fetchPage: fetchFollowingCreatorCharacters,
    getItems: ({ characters }) => characters,
  });

/**
 * Each member is a callable factory with a _def prefix. Object.assign adds that property to the
 * hand-built functions, since addQueryMeta and refreshHomeData work with _def.
 */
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

addQueryMeta(
  { isSaved: true },
  homeInfiniteQueries.getCharactersByResourceUrl,
  homeInfiniteQueries.getStoriesByResourceUrl,
);
// Object.values includes the hand-built lists and any added later. refreshAfterBlock reads this
// flag from query.meta, as not all of these keys contain the tag.
addQueryMeta({ isBlockDependent: true }, ...Object.values(homeInfiniteQueries));
