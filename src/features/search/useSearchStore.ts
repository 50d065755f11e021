/*
 * Holds the selected sort of each sortable result kind and the sorts on offer in a single store.
 * As it is created once per module, a choice made in one screen shows up in the others and
 * outlives them until it is reset. The actions rely on `set` merging: each replaces its own fields
 * and leaves the rest.
 */
import { create } from "zustand";
import { SERIES_SEARCH_DEFAULT_SORT, SERIES_SEARCH_SORT_OPTIONS } from "@/features/series/seriesTables";
import type { SearchSortFilter } from "./records";

/** Default until the server sends its own. */
const SEARCH_SORT_FILTERS: SearchSortFilter[] = [...SERIES_SEARCH_SORT_OPTIONS];

/**
 * `SearchResultType` is derived from these values, so a new entry widens the type and every Record
 * keyed by it must then be completed.
 */
export const SEARCH_RESULT_TYPE = {
  STORY: "story",
  SERIES: "series",
  CHARACTER: "character",
  PROFILE: "profile",
  TAG: "tag",
} as const;
export type SearchResultType = (typeof SEARCH_RESULT_TYPE)[keyof typeof SEARCH_RESULT_TYPE];

/** Tab index by the key used in links. */
export const INDEX_OF_TAB_KEY = { all: 0, story: 1, series: 2, character: 3, profiles: 4, tags: 5 } as const;

/** Focusing earlier opens the keyboard during the screen transition, which stutters. */
export const FOCUS_DELAY_MS = 300;

/**
 * Profiles and tags have no selectable sort.
 */
type SortedType = "story" | "character" | "series";
type CurrentSorts = Record<
  "currentStorySortFilter" | "currentCharacterSortFilter" | "currentSeriesSortFilter",
  SearchSortFilter
>;

type SearchState = CurrentSorts & {
  sortFilters: SearchSortFilter[];
  setCurrentSortFilter: (filter: SearchSortFilter, type: SortedType) => void;
  setSortFilters: (filters: SearchSortFilter[]) => void;
  resetCurrentSortFilters: () => void;
};

/**
 * The three fields share one object, so replace a filter instead of changing it in place.
 */
const DEFAULTS: CurrentSorts = {
  currentStorySortFilter: SERIES_SEARCH_DEFAULT_SORT,
  currentCharacterSortFilter: SERIES_SEARCH_DEFAULT_SORT,
  currentSeriesSortFilter: SERIES_SEARCH_DEFAULT_SORT,
};

/**
 * Maps "series" to `currentSeriesSortFilter`, for example, so that one action can serve all three
 * fields.
 */
const FIELDS: Record<SortedType, keyof CurrentSorts> = {
  story: "currentStorySortFilter",
  character: "currentCharacterSortFilter",
  series: "currentSeriesSortFilter",
};

/** Selected sorts, shared by all open search screens. */
export const useSearchStore = create<SearchState>()((set) => ({
  ...DEFAULTS,
  sortFilters: SEARCH_SORT_FILTERS,
  setCurrentSortFilter: (filter, type) => set({ [FIELDS[type]]: filter }),
  setSortFilters: (sortFilters) => set({ sortFilters }),
  // `DEFAULTS` has just the three selected sorts, so a reset keeps the `sortFilters` the server
  // sent.
  resetCurrentSortFilters: () => set(DEFAULTS),
}));
