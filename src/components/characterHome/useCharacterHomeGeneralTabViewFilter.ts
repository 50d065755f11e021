import { useCharacterList } from "@/components/character/useCharacterList";
import { useSortedQuery } from "@/components/home/tabs/GridSort";
import { homeInfiniteQueries } from "@/features/content/homeQueries";

/** The sort of a page's grid and the characters that it gives. */
export function useCharacterHomeGeneralTabViewFilter(place: Parameters<typeof useSortedQuery>[0]) {
  const sort = useSortedQuery(place);
  const { resourceUrl } = sort.currentQuery;
  const list = useCharacterList({
    ...homeInfiniteQueries.getCharactersByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return { list, ...sort };
}
