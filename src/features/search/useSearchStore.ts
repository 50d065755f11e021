import { create } from "zustand";
import { SERIES_SEARCH_DEFAULT_SORT } from "@/features/series/seriesTables";
import type { SearchSortFilter } from "./records";
import { SEARCH_SORT_FILTERS } from "./searchTables";

type SortedKind = "story" | "character" | "series";
type CurrentSorts = Record<
  "currentStorySortFilter" | "currentCharacterSortFilter" | "currentSeriesSortFilter",
  SearchSortFilter
>;

type SearchState = CurrentSorts & {
  /** What the lists of stories and characters offer. */
  sortFilters: SearchSortFilter[];
  setCurrentSortFilter: (filter: SearchSortFilter, type: SortedKind) => void;
  setSortFilters: (filters: SearchSortFilter[]) => void;
  resetCurrentSortFilters: () => void;
};

const DEFAULTS: CurrentSorts = {
  currentStorySortFilter: SERIES_SEARCH_DEFAULT_SORT,
  currentCharacterSortFilter: SERIES_SEARCH_DEFAULT_SORT,
  currentSeriesSortFilter: SERIES_SEARCH_DEFAULT_SORT,
};

const FIELDS: Record<SortedKind, keyof CurrentSorts> = {
  story: "currentStorySortFilter",
  character: "currentCharacterSortFilter",
  series: "currentSeriesSortFilter",
};

/** The sorts, which all open searches share. */
export const useSearchStore = create<SearchState>()((set) => ({
  ...DEFAULTS,
  sortFilters: SEARCH_SORT_FILTERS,
  setCurrentSortFilter: (filter, type) => set({ [FIELDS[type]]: filter }),
  setSortFilters: (sortFilters) => set({ sortFilters }),
  resetCurrentSortFilters: () => set(DEFAULTS),
}));
