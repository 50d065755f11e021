/*
 * Fetches one page of addon groups within a category: `seriesId` is split off for the path, while
 * the category name and cursor go as params.
 */
import type { StorySeriesAddonGroupPage } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getStorySeriesAddonCategoryGroups = ({
  seriesId,
  ...params
}: CursorParams & { seriesId: string; categoryName: string }) =>
  ApiInstance.Tavio.get<StorySeriesAddonGroupPage>(apiPath`/story-series/${seriesId}/addons/groups`, {
    params,
  });
