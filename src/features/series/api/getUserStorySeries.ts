/*
 * Fetches one page of a given user's series: `userId` is split off for the path, and an optional
 * sort travels with the cursor.
 */
import type { ContentSortKey, StorySeriesPage } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getUserStorySeries = ({
  userId,
  ...params
}: CursorParams & { userId: string; sort?: ContentSortKey }) =>
  ApiInstance.Tavio.get<StorySeriesPage>(apiPath`/story-series/user/${userId}`, { params });
