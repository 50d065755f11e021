/*
 * Joins the ranking filters to the character query: the filters yield an address, and the list is
 * fetched from it.
 */
import { useCharacterList } from "@/components/character/useCharacterList";
import { useRankingFilters } from "@/components/home/tabs/RankingFilters";
import type { GridPlace } from "@/components/home/tabs/useSectionsAbove";
import { homeInfiniteQueries } from "@/features/content/homeQueries";

/** The filters of a ranking and the characters that they give. */
export function useCharacterHomeRankingTabView(place: GridPlace) {
  // The address stays inside this hook; callers see the filters and the resulting list.
  const { resourceUrl, ...filters } = useRankingFilters(place);
  // Waits for a non-empty address before fetching.
  const list = useCharacterList({
    ...homeInfiniteQueries.getCharactersByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return { list, ...filters };
}
