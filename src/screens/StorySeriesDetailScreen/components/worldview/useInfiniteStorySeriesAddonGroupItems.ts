import { useInfiniteQuery } from "@tanstack/react-query";
import type { ContentSortKey } from "@/features/series/records";
import { storySeriesInfiniteQueries } from "@/features/series/storySeriesInfiniteQueries";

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
