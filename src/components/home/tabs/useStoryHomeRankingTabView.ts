import { useStoryList } from "@/components/story/useStoryList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import type { GridPlace } from "./TabProps";
import { useRankingFilters } from "./useRankingFilters";

/** The filters of a ranking and the stories that they give. */
export function useStoryHomeRankingTabView(place: GridPlace) {
  const { resourceUrl, ...filters } = useRankingFilters(place);
  const list = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return { list, ...filters };
}
