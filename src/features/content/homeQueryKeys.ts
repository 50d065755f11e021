import { createQueryKeys } from "@/services/query/createQueryKeys";
import { queryMarks } from "@/services/query/queryMarks";
import { getGenreNavigations, type HomeQuery } from "./api/getGenreNavigations";
import { getHomePage } from "./api/getHomePage";
import { getPopularSearchKeywords } from "./api/getPopularSearchKeywords";
import { getRecentChatList } from "./api/getRecentChatList";
import { getRecentSearchKeywords } from "./api/getRecentSearchKeywords";
import { getSearchResultsPreview } from "./api/getSearchResultsPreview";
import { getStory } from "./api/getStory";
import { getStoryShareLink } from "./api/getStoryShareLink";
import {
  getTrendingCharacterRecommendations,
  type TrendingParams,
} from "./api/getTrendingCharacterRecommendations";
import { getTrendingStoryRecommendations } from "./api/getTrendingStoryRecommendations";
import type { SafetyFilter } from "./pages";

/** Marks the keys of answers that change when the viewer blocks a work or a person. */
export const BLOCK_ACTION_DEPENDENT_TAG = { type: "blockActionDependent" } as const;

/**
 * Short name for use in the keys below. Look for its type value rather than the object's identity,
 * since a key rebuilt from stored data holds a copy.
 */
const tag = BLOCK_ACTION_DEPENDENT_TAG;

export const homeQueryKeys = createQueryKeys("@home", {
  /** Read page by page: `homeInfiniteQueries.getFollowingCreatorCharacters`. */
  getFollowingCreatorCharacters: [tag, "getFollowingCreatorCharacters"],
  // The key is made of home and target alone; a further field of the query that affects the answer
  // has to be added.
  getGenreNavigations: (query: HomeQuery) => ({
    queryKey: [query.home, query.target],
    queryFn: () => getGenreNavigations(query),
  }),
  // Without a target the last part is undefined, which is hashed as null, so the general page and
  // a targeted one are cached apart.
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
    // Limit and type are fixed and not in the key; a caller wanting other values needs its own key
    // part.
    queryFn: () => getRecentChatList({ limit: 40, type: "character" }),
  },
  getRecentSearchKeywords: { queryKey: null, queryFn: getRecentSearchKeywords },
  getSearchResultsPreview: (params: { keyword: string }) => ({
    queryKey: [tag, params],
    queryFn: () => getSearchResultsPreview(params),
  }),
  // Has no tag: a story's details aren't found by a search for block-dependent keys.
  getStory: (storyId: string) => ({ queryKey: [storyId], queryFn: () => getStory(storyId) }),
  getStoryShareLink: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getStoryShareLink(storyId),
  }),
  getTrendingCharacterRecommendations: (params: TrendingParams) => ({
    queryKey: [tag, params],
    queryFn: () => getTrendingCharacterRecommendations(params),
  }),
  // Params include the safety filter, so adult-only and safe lists never share a cache entry.
  getTrendingStoryRecommendations: (params: TrendingParams & SafetyFilter) => ({
    queryKey: [tag, params],
    queryFn: () => getTrendingStoryRecommendations(params),
  }),
});

queryMarks.kept.add(homeQueryKeys.getGenreNavigations, homeQueryKeys.getHomePage, homeQueryKeys.getStory);
