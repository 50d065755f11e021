import { useStoryList } from "@/components/story/useStoryList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { useSortedQuery } from "./useSortedQuery";

/** The sort of a page's grid and the stories that it gives. */
export function useStoryHomeGeneralTabViewFilter(place: Parameters<typeof useSortedQuery>[0]) {
  const sort = useSortedQuery(place);
  const { resourceUrl } = sort.currentQuery;
  const list = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return { list, ...sort };
}
