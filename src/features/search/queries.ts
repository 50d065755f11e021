import { queryOptions } from "@tanstack/react-query";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { getStorySeriesSearch } from "@/features/series/api";
import type { ContentSortKey, StorySeries, StorySeriesSearchItem } from "@/features/series/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { checkHashString } from "@/lib/text";
import { addQueryMeta } from "@/services/query/rootQueryClient";

type Search = { query: string; isSearchingTag: boolean; sort: string; type: ContentCategory };

/** The list of found works. The overview and the tab of a kind read the same one. */
export const getContentSearch = ({ query, isSearchingTag, sort, type }: Search) =>
  homeInfiniteQueries.getContentSearchResults({
    ...(isSearchingTag ? { tag: query } : { query }),
    sort,
    type,
  });

const NAME = "getStorySeriesSearchPreview";
const MOST = 8;

/** The first found series in an order that the overview's own answer doesn't have. */
export function getSeriesSearchPreview(search: { keyword: string; sort: ContentSortKey }) {
  const params = { ...search, limit: MOST };
  return queryOptions({ queryKey: [NAME, params], queryFn: () => getStorySeriesSearch(params) });
}

addQueryMeta({ isBlockDependent: true }, { _def: [NAME] });

/** A found series as its card takes it. What a search doesn't tell is left empty. */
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

/** What a text asks for, wherever it comes from: "#word" looks for works with that tag. */
export function readSearch(text: string) {
  const isTagSearch = checkHashString(text);
  return { searchQuery: isTagSearch ? text.slice(1) : text, isTagSearch };
}
