import { homeInfiniteQueries } from "@/features/content/homeQueries";
import type { ContentCategory } from "@/lib/contentCategory";

type Search = { query: string; isSearchingTag: boolean; sort: string; type: ContentCategory };

/** The list of found works. The overview and the tab of a kind read the same one. */
export const getContentSearch = ({ query, isSearchingTag, sort, type }: Search) =>
  homeInfiniteQueries.getContentSearchResults({
    ...(isSearchingTag ? { tag: query } : { query }),
    sort,
    type,
  });
