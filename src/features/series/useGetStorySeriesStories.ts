/*
 * Fills in the preview's defaults before building the query, so leaving out `limit` and passing 10
 * share one cache entry. Without a series id it stays idle, even when `enabled` is true.
 */
import { useQuery } from "@tanstack/react-query";
import type { ContentSortKey } from "./records";
import { storySeriesQueryKeys } from "./storySeriesQueryKeys";

type Options = { seriesId?: string; sort?: ContentSortKey; limit?: number; enabled?: boolean };

/** One page of a series' stories, for a preview. */
export const useGetStorySeriesStories = ({
  seriesId = "",
  sort = "seriesOrder.asc",
  limit = 10,
  enabled = true,
}: Options) =>
  useQuery({
    ...storySeriesQueryKeys.getStorySeriesStoriesPreview({ limit, seriesId, sort }),
    enabled: enabled && seriesId !== "",
  });
