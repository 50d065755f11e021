/*
 * Defines the cache keys and fetchers for series data, and the hooks that read them. Single
 * answers use the key factory, and cursor lists use the paged query builder with one page size.
 * The mutations rely on both: they write records under the detail key and invalidate through
 * `_def`, which covers every set of params.
 */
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

type PreviewParams = { seriesId: string; sort: ContentSortKey; limit: number };

/**
 * Params are part of each key, so every distinct set of them has its own cache entry.
 */
export const storySeriesQueryKeys = createQueryKeys("@storySeries", {
  getStorySeries: (params: { seriesId: string }) => ({
    queryKey: [params],
    queryFn: () => getStorySeries(params),
  }),
  getStorySeriesAddonCategories: (params: { seriesId: string }) => ({
    queryKey: [params],
    queryFn: () => getStorySeriesAddonCategories(params),
  }),
  // Keyed by the bare id, not by an object as its neighbours are.
  getStorySeriesShareUrl: (seriesId: string) => ({
    queryKey: [seriesId],
    queryFn: () => getStorySeriesShareUrl({ seriesId }),
  }),
  // Has its own key beside the infinite list of the same stories, because this entry holds one
  // page and not a series of pages. Limits of 5 and 10 are cached apart too.
  getStorySeriesStoriesPreview: (params: PreviewParams) => ({
    queryKey: [params],
    queryFn: () => getStorySeriesStories(params),
  }),
});

const PAGE_SIZE = 20;

/**
 * The property names double as the list names that the mutations pass when they refresh, so
 * renaming one affects those calls.
 */
export const storySeriesInfiniteQueries = {
  getMySelectableStories: createCursorPaginationQuery(
    postStorySeriesSelectableStories,
    PAGE_SIZE,
    "getMySelectableStories",
  ),
  getMySubscribedStorySeries: createCursorPaginationQuery(
    getMySubscribedStorySeries,
    PAGE_SIZE,
    "getMySubscribedStorySeries",
  ),
  getStorySeriesAddonCategoryGroups: createCursorPaginationQuery(
    getStorySeriesAddonCategoryGroups,
    PAGE_SIZE,
    "getStorySeriesAddonCategoryGroups",
  ),
  getStorySeriesAddonGroupItems: createCursorPaginationQuery(
    getStorySeriesAddonGroupItems,
    PAGE_SIZE,
    "getStorySeriesAddonGroupItems",
  ),
  getStorySeriesSearch: createCursorPaginationQuery(getStorySeriesSearch, PAGE_SIZE, "getStorySeriesSearch"),
  getStorySeriesStories: createCursorPaginationQuery(
    getStorySeriesStories,
    PAGE_SIZE,
    "getStorySeriesStories",
  ),
  getUserStorySeries: createCursorPaginationQuery(getUserStorySeries, PAGE_SIZE, "getUserStorySeries"),
};

addQueryMeta({ isSaved: true }, storySeriesInfiniteQueries.getMySubscribedStorySeries);
// The selectable stories and the two addon lists don't get this mark.
addQueryMeta(
  { isBlockDependent: true },
  storySeriesInfiniteQueries.getMySubscribedStorySeries,
  storySeriesInfiniteQueries.getStorySeriesSearch,
  storySeriesInfiniteQueries.getStorySeriesStories,
  storySeriesInfiniteQueries.getUserStorySeries,
);

/**
 * Can be called before the id is known: the query stays disabled and sends nothing until there is
 * one.
 */
export const useGetStorySeries = ({ seriesId = "" }: { seriesId?: string }) =>
  useQuery({
    ...storySeriesQueryKeys.getStorySeries({ seriesId }),
    enabled: seriesId !== "",
  });

type PreviewOptions = {
  seriesId?: string;
  sort?: ContentSortKey;
  limit?: number;
  /**
   * Can only hold the query back; true doesn't start it without a series id.
   */
  enabled?: boolean;
};

/** First page only, for previews. */
export const useGetStorySeriesStories = ({
  seriesId = "",
  sort = "seriesOrder.asc",
  limit = 10,
  enabled = true,
}: PreviewOptions) =>
  useQuery({
    ...storySeriesQueryKeys.getStorySeriesStoriesPreview({ limit, seriesId, sort }),
    enabled: enabled && seriesId !== "",
  });

type UserSeriesOptions = { userId: string; enabled?: boolean; sort?: ContentSortKey };

/**
 * Joins the pages into one list of series through the selector. `sort` is part of the key even
 * when left out, so each order is cached on its own.
 */
export const useInfiniteUserStorySeries = ({ userId, enabled = true, sort }: UserSeriesOptions) =>
  usePagedList(
    { ...storySeriesInfiniteQueries.getUserStorySeries({ sort, userId }), enabled: enabled && userId !== "" },
    ({ storySeries }) => storySeries,
  );
