/*
 * Paged query for the entries of one group, ascending by default, which stays idle until the
 * caller enables it and the series, category and group key are all non-empty.
 */
import { useInfiniteQuery } from "@tanstack/react-query";
import { storySeriesInfiniteQueries } from "@/features/series/queries";
import type { ContentSortKey } from "@/features/series/records";

type Options = {
  seriesId: string;
  categoryName: string;
  groupKey: string;
  sort?: ContentSortKey;
  enabled?: boolean;
};

export const useInfiniteStorySeriesAddonGroupItems = ({
  sort = "default.asc",
  enabled = false,
  ...group
}: Options) =>
  useInfiniteQuery({
    ...storySeriesInfiniteQueries.getStorySeriesAddonGroupItems({ ...group, sort }),
    enabled: enabled && Object.values(group).every(Boolean),
  });
