/*
 * Fetches a search preview for one keyword through TavioPage, not the Tavio instance.
 */
import type { SearchResultsPreview } from "@/features/search/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getSearchResultsPreview = (params: { keyword: string }) =>
  ApiInstance.TavioPage.get<SearchResultsPreview>("/search", { params });
