/*
 * Fetches one page of series that match a keyword, with keyword, sort and cursor all sent as
 * request params.
 */
import type { ContentSortKey, StorySeriesSearchPage } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getStorySeriesSearch = (params: CursorParams & { keyword: string; sort: ContentSortKey }) =>
  ApiInstance.Tavio.get<StorySeriesSearchPage>("/story-series/search", { params });
