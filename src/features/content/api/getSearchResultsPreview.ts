import { ApiInstance } from "@/services/http/ApiInstance";

/** The first results of each kind; the search screen reads them. */
export type SearchResultsPreview = Record<
  "storyResult" | "characterResult" | "seriesResult" | "profileResult" | "tagResult",
  unknown
>;

export const getSearchResultsPreview = (params: { keyword: string }) =>
  ApiInstance.TavioPage.get<SearchResultsPreview>("/search", { params });
