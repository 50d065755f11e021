import { SERIES_SEARCH_SORT_OPTIONS } from "@/features/series/seriesTables";
import type { SearchSortFilter } from "./records";

/** The sorts offered until the server has told its own. */
export const SEARCH_SORT_FILTERS: SearchSortFilter[] = [...SERIES_SEARCH_SORT_OPTIONS];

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
