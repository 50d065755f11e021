/*
 * Builds the cursor-paginated queries for series lists, giving `createCursorPaginationQuery` an
 * API function, a shared number and a name for each. The calls at the end tag the finished
 * queries, so they must run after the object exists. A hook calls an entry with its parameters and
 * passes the result on, as `useInfiniteUserStorySeries` does.
 */
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getMySubscribedStorySeries } from "./api/getMySubscribedStorySeries";
import { getStorySeriesAddonCategoryGroups } from "./api/getStorySeriesAddonCategoryGroups";
import { getStorySeriesAddonGroupItems } from "./api/getStorySeriesAddonGroupItems";
import { getStorySeriesSearch } from "./api/getStorySeriesSearch";
import { getStorySeriesStories } from "./api/getStorySeriesStories";
import { getUserStorySeries } from "./api/getUserStorySeries";
import { postStorySeriesSelectableStories } from "./api/postStorySeriesSelectableStories";

/**
 * Shared by the seven queries below, so a change here reaches them all.
 */
const PAGE = 20;

/**
 * The name passed to each query repeats its property key. Rename both together.
 */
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

// The subscribed list is the one query here with this mark, and it gets the block mark below as
// well.
addQueryMeta({ isSaved: true }, storySeriesInfiniteQueries.getMySubscribedStorySeries);
// The selectable stories and the two addon queries aren't tagged. A new query gets no tag by
// itself, so add it here if its content depends on blocks.
addQueryMeta(
  { isBlockDependent: true },
  storySeriesInfiniteQueries.getMySubscribedStorySeries,
  storySeriesInfiniteQueries.getStorySeriesSearch,
  storySeriesInfiniteQueries.getStorySeriesStories,
  storySeriesInfiniteQueries.getUserStorySeries,
);
