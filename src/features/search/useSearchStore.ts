import { create } from "zustand";
import { SERIES_SEARCH_DEFAULT_SORT, SERIES_SEARCH_SORT_OPTIONS } from "@/features/series/seriesTables";
import type { SearchSortFilter } from "./records";

/** The sorts offered until the server has told its own. */
const SEARCH_SORT_FILTERS: SearchSortFilter[] = [...SERIES_SEARCH_SORT_OPTIONS];

export const SEARCH_RESULT_TYPE = {
  STORY: "story",
  SERIES: "series",
  CHARACTER: "character",
  PROFILE: "profile",
  TAG: "tag",
} as const;
export type SearchResultType = (typeof SEARCH_RESULT_TYPE)[keyof typeof SEARCH_RESULT_TYPE];

/** The result tabs in their order, as links name them. */
export const INDEX_OF_TAB_KEY = { all: 0, story: 1, series: 2, character: 3, profiles: 4, tags: 5 } as const;

/** The field takes the focus once the screen has come in: a keyboard that opens sooner makes both stutter. */
export const ANDROID_KEYBOARD_DELAY = 300;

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
