/*
 * Fetches one page of the addons in a group: `seriesId` is split off for the path, while category,
 * group key, sort and cursor go as params.
 */
import type { ContentSortKey, StoryAddonPage } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getStorySeriesAddonGroupItems = ({
  seriesId,
  ...params
}: CursorParams & { seriesId: string; categoryName: string; groupKey: string; sort: ContentSortKey }) =>
  ApiInstance.Tavio.get<StoryAddonPage>(apiPath`/story-series/${seriesId}/addons/items`, { params });
