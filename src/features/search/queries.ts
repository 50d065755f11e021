/*
 * Builds the search queries and converts what goes in and comes out. `parseSearchText` splits the
 * text into a bare query and a tag flag, the two values `getContentSearch` needs to choose between
 * searching by tag and by text. Series found by a search pass through `toSeriesCardData` to take
 * the shape of a full series.
 */
import { queryOptions } from "@tanstack/react-query";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { getStorySeriesSearch } from "@/features/series/api";
import type { ContentSortKey, StorySeries, StorySeriesSearchItem } from "@/features/series/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { checkHashString } from "@/lib/text";
import { addQueryMeta } from "@/services/query/rootQueryClient";

type Search = { query: string; isSearchingTag: boolean; sort: string; type: ContentCategory };

/** The overview and the result tabs share this query. */
export const getContentSearch = ({ query, isSearchingTag, sort, type }: Search) =>
  homeInfiniteQueries.getContentSearchResults({
    ...(isSearchingTag ? { tag: query } : { query }),
    sort,
    type,
  });

const SERIES_PREVIEW = "getStorySeriesSearchPreview";
const PREVIEW_LIMIT = 8;

/** First results in another order than the overview's response. */
export function getSeriesSearchPreview(search: { keyword: string; sort: ContentSortKey }) {
  // The same object is the cache key and the request, so each keyword and sort has its own entry
  // and the limit can't differ between the two.
  const params = { ...search, limit: PREVIEW_LIMIT };
  return queryOptions({ queryKey: [SERIES_PREVIEW, params], queryFn: () => getStorySeriesSearch(params) });
}

// Runs on import. The name must stay the first part of the query key above.
addQueryMeta({ isBlockDependent: true }, { _def: [SERIES_PREVIEW] });

/** Fills the fields that search results don't contain. */
export const toSeriesCardData = ({ storyCount, ...found }: StorySeriesSearchItem): StorySeries => ({
  ...found,
  portraitImage: found.portraitImage ?? null,
  visibleStoryCount: storyCount,
  userId: found.creator.userId ?? "",
  zorliUid: found.creator.zorliUid,
  createdAt: "",
  disabledType: null,
  firstPlayableStoryId: null,
  headerImageUrl: null,
  headerImageType: "default",
  isAdultOnly: false,
  isSubscribed: false,
  status: "active",
  visibility: "public",
  storyIds: [],
  subscriberCount: 0,
});

/** "#word" searches for works with that tag. */
export function parseSearchText(text: string) {
  // "#힐링" becomes "힐링" with the flag set. A lone "#" and "# 힐링" are no tag searches and keep their
  // "#", since only the tag branch cuts off the first character.
  const isTagSearch = checkHashString(text);
  return { searchQuery: isTagSearch ? text.slice(1) : text, isTagSearch };
}
