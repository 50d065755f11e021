import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { usePagedList } from "@/services/query/usePagedList";
import {
  getMySubscribedStorySeries,
  getStorySeries,
  getStorySeriesAddonCategories,
  getStorySeriesAddonCategoryGroups,
  getStorySeriesAddonGroupItems,
  getStorySeriesSearch,
  getStorySeriesShareUrl,
  getStorySeriesStories,
  getUserStorySeries,
  postStorySeriesSelectableStories,
} from "./api";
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
  getStorySeriesShareUrl: (seriesId: string) => ({
    queryKey: [seriesId],
    queryFn: () => getStorySeriesShareUrl({ seriesId }),
  }),
  getStorySeriesStoriesPreview: (params: Preview) => ({
    queryKey: [params],
    queryFn: () => getStorySeriesStories(params),
  }),
});

const PAGE = 20;

export const storySeriesInfiniteQueries = {
  getMySelectableStories: createCursorPaginationQuery(
    postStorySeriesSelectableStories,
    PAGE,
    "getMySelectableStories",
  ),
  getMySubscribedStorySeries: createCursorPaginationQuery(
    getMySubscribedStorySeries,
    PAGE,
    "getMySubscribedStorySeries",
  ),
  getStorySeriesAddonCategoryGroups: createCursorPaginationQuery(
    getStorySeriesAddonCategoryGroups,
    PAGE,
    "getStorySeriesAddonCategoryGroups",
  ),
  getStorySeriesAddonGroupItems: createCursorPaginationQuery(
    getStorySeriesAddonGroupItems,
    PAGE,
    "getStorySeriesAddonGroupItems",
  ),
  getStorySeriesSearch: createCursorPaginationQuery(getStorySeriesSearch, PAGE, "getStorySeriesSearch"),
  getStorySeriesStories: createCursorPaginationQuery(getStorySeriesStories, PAGE, "getStorySeriesStories"),
  getUserStorySeries: createCursorPaginationQuery(getUserStorySeries, PAGE, "getUserStorySeries"),
};

addQueryMeta({ isSaved: true }, storySeriesInfiniteQueries.getMySubscribedStorySeries);
addQueryMeta(
  { isBlockDependent: true },
  storySeriesInfiniteQueries.getMySubscribedStorySeries,
  storySeriesInfiniteQueries.getStorySeriesSearch,
  storySeriesInfiniteQueries.getStorySeriesStories,
  storySeriesInfiniteQueries.getUserStorySeries,
);

export const useGetStorySeries = ({ seriesId = "" }: { seriesId?: string }) =>
  useQuery({
    ...storySeriesQueryKeys.getStorySeries({ seriesId }),
    enabled: seriesId !== "",
  });

type GetStorySeriesStoriesOptions = {
  seriesId?: string;
  sort?: ContentSortKey;
  limit?: number;
  enabled?: boolean;
};

/** One page of a series' stories, for a preview. */
export const useGetStorySeriesStories = ({
  seriesId = "",
  sort = "seriesOrder.asc",
  limit = 10,
  enabled = true,
}: GetStorySeriesStoriesOptions) =>
  useQuery({
    ...storySeriesQueryKeys.getStorySeriesStoriesPreview({ limit, seriesId, sort }),
    enabled: enabled && seriesId !== "",
  });

type InfiniteUserStorySeriesOptions = { userId: string; enabled?: boolean; sort?: ContentSortKey };

/** The series that somebody has made. */
export const useInfiniteUserStorySeries = ({
  userId,
  enabled = true,
  sort,
}: InfiniteUserStorySeriesOptions) =>
  usePagedList(
    { ...storySeriesInfiniteQueries.getUserStorySeries({ sort, userId }), enabled: enabled && userId !== "" },
    ({ storySeries }) => storySeries,
  );
