import { queryOptions } from "@tanstack/react-query";
import { getStorySeriesSearch } from "@/features/series/api";
import type { ContentSortKey } from "@/features/series/records";
import { addQueryMeta } from "@/services/query/rootQueryClient";

const NAME = "getStorySeriesSearchPreview";
const MOST = 8;

/** The first found series in an order that the overview's own answer doesn't have. */
export function getSeriesSearchPreview(search: { keyword: string; sort: ContentSortKey }) {
  const params = { ...search, limit: MOST };
  return queryOptions({ queryKey: [NAME, params], queryFn: () => getStorySeriesSearch(params) });
}

addQueryMeta({ isBlockDependent: true }, { _def: [NAME] });
