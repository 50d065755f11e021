/*
 * Fetches one page of the series the caller subscribes to, with the cursor passed as request
 * params.
 */
import type { StorySeriesPage } from "@/features/series/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getMySubscribedStorySeries = (params: CursorParams) =>
  ApiInstance.Tavio.get<StorySeriesPage>("/story-series/me/subscribed", { params });
