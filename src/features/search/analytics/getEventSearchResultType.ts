import type { SearchResultType } from "@/features/search/searchTables";

const WORDS: Record<SearchResultType, string> = {
  story: "character",
  series: "series",
  character: "single_character",
  profile: "user",
  tag: "tag",
};

/** How events call a kind of result. */
export const getEventSearchResultType = (type: SearchResultType): string => WORDS[type];
