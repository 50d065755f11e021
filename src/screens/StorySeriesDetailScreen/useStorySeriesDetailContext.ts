/*
 * Gathers the data and the tab state of a series' page into one object for its views. The series
 * loads first, and what it says, together with the user's adult verification, decides whether the
 * fan fiction and worldview tabs may load at all. Each story list has its own sort, kept here so
 * that it survives a change of tab. The page has a single fetchNextPage, which is taken from the
 * list of the active tab.
 */
import { useState } from "react";
import { storySeriesInfiniteQueries, useGetStorySeries } from "@/features/series/queries";
import type { ContentSortKey, SeriesStoryPage } from "@/features/series/records";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { NetworkError } from "@/services/http/errors";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { SeriesActiveTab } from "./SeriesFrame";
import { useSeriesWorldview } from "./worldview/useSeriesWorldview";

const getStories = ({ stories }: SeriesStoryPage) => stories;
/**
 * Treats 403 like 404, so a series that the user may not see is reported as missing. An error
 * without a status code becomes 0 and counts as an ordinary failure, which can be retried.
 */
const isMissing = (error: Error | null) =>
  error instanceof NetworkError && [403, 404].includes(error.metadata.statusCode ?? 0);

type ListOptions = {
  seriesId: string;
  type: "original" | "fanfic";
  sort: ContentSortKey;
  enabled: boolean;
};

function useInfiniteStorySeriesStories({ enabled, ...params }: ListOptions) {
  const list = usePagedList(
    {
      ...storySeriesInfiniteQueries.getStorySeriesStories(params),
      enabled: enabled && params.seriesId !== "",
    },
    getStories,
  );
  // Before a first page arrives the total is undefined, which the header treats as loading. After
  // a failure it becomes 0 instead, so the header doesn't wait for a number that isn't coming.
  return { ...list, totalCount: list.firstPage?.totalCount ?? (list.failure && 0) };
}

/** Data of a series' page. Each tab loads when it is first opened. */
export function useStorySeriesDetailContext({ seriesId = "" }: { seriesId?: string }) {
  const { data: series, error, refetch } = useGetStorySeries({ seriesId });
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);
  const { isAdultVerified } = useAdultVerificationStatus();
  const [activeTab, setActiveTab] = useState<SeriesActiveTab>("original");
  const [sort, setSort] = useState<ContentSortKey>("seriesOrder.asc");
  const [fanficSort, setFanficSort] = useState<ContentSortKey>("totalMessageCount.desc");

  // False until the series has loaded, because the comparison with undefined fails. An adult-only
  // series also needs a verified user. The flag guards the requests below as well as the display,
  // so a stale activeTab can't load a tab that isn't offered.
  const showFanficSurface =
    series?.original.isOriginal === true &&
    series.original.isFanficEnabled === true &&
    (!series.isAdultOnly || isAdultVerified);

  // Depends on the series alone and not on activeTab, unlike the other two lists, so it also keeps
  // its query enabled while another tab is open.
  const originals = useInfiniteStorySeriesStories({
    seriesId,
    type: "original",
    sort,
    enabled: series !== undefined,
  });
  const fanfics = useInfiniteStorySeriesStories({
    seriesId,
    type: "fanfic",
    sort: fanficSort,
    enabled: showFanficSurface && activeTab === "fanfic",
  });
  const worldview = useSeriesWorldview({
    series,
    isActive: showFanficSurface && activeTab === "worldview",
  });
  const lists = { original: originals, fanfic: fanfics, worldview: worldview.groups };

  // isSeriesMissing and hasSeriesFailed are never true together, and a failed refetch doesn't
  // count as a failure while an earlier series is still at hand. The check of userId in isOwner
  // matters while both IDs are undefined: without it, a signed-out user would count as the owner
  // until the series loads.
  return {
    series,
    isSeriesMissing: isMissing(error),
    hasSeriesFailed: !series && error !== null && !isMissing(error),
    retrySeries: () => void refetch(),
    isOwner: userId !== undefined && series?.userId === userId,
    showFanficSurface,
    activeTab,
    setActiveTab,
    originals: { ...originals, sort, setSort },
    fanfics: { ...fanfics, sort: fanficSort, setSort: setFanficSort },
    worldview,
    fetchNextPage: lists[activeTab].fetchNextPage,
  };
}

export type StorySeriesDetailState = ReturnType<typeof useStorySeriesDetailContext>;
