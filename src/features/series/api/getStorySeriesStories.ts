/*
 * Fetches stories of one series, optionally of one type. The cursor fields are optional here, so a
 * preview can ask for a first page without one.
 */
import type { ContentSortKey, SeriesStoryPage } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getStorySeriesStories = ({
  seriesId,
  ...params
}: Partial<CursorParams> & { seriesId: string; sort: ContentSortKey; type?: "original" | "fanfic" }) =>
  ApiInstance.Tavio.get<SeriesStoryPage>(apiPath`/story-series/${seriesId}/stories`, { params });
