import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getStorySeries } from "./api/getStorySeries";
import { getStorySeriesAddonCategories } from "./api/getStorySeriesAddonCategories";
import { getStorySeriesShareUrl } from "./api/getStorySeriesShareUrl";
import { getStorySeriesStories } from "./api/getStorySeriesStories";
import type { ContentSortKey } from "./records";

type Preview = { seriesId: string; sort: ContentSortKey; limit: number };

export const storySeriesQueryKeys = createQueryKeys("@storySeries", {
  getStorySeries: (params: { seriesId: string }) => ({
    queryKey: [params],
    queryFn: () => getStorySeries(params),
  }),
  getStorySeriesAddonCategories: (params: { seriesId: string }) => ({
    queryKey: [params],
    queryFn: () => getStorySeriesAddonCategories(params),
  }),
  // The key holds the bare id, unlike the parameter objects of the other entries.
  getStorySeriesShareUrl: (seriesId: string) => ({
    queryKey: [seriesId],
    queryFn: () => getStorySeriesShareUrl({ seriesId }),
  }),
  // `sort` and `limit` are in the key, so previews of 10 and 20 stories are cached separately.
  getStorySeriesStoriesPreview: (params: Preview) => ({
    queryKey: [params],
    queryFn: () => getStorySeriesStories(params),
  }),
});
