/*
 * Shows the series that the user subscribes to, with one view event logged per visit. usePagedList
 * supplies the items and the loading and failure states, and renderBody turns them into a
 * skeleton, an error, an empty message or the grid. The title bar stays in place through all of
 * these.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { storySeriesInfiniteQueries } from "@/features/series/queries";
import { Analytics } from "@/services/analytics/Analytics";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { usePagedList } from "@/services/query/usePagedList";
import { SubscribedSeriesGrid, SubscribedSeriesGridSkeleton } from "./SubscribedSeriesGrid";

const SubscribedSeriesEmptyState = () => (
  <EmptyCase
    style={layout.flexCenter}
    ph={20}
    imageUri={EMPTY_CASE_IMAGE_URL.NO_SERIES}
    title="구독함이 비어있어요"
    description={"시리즈를 구독하고\n신규 소식을 이곳에서 모아보세요"}
  />
);

function MySubscribedStorySeries() {
  const { items, isLoading, failure, retry, fetchNextPage, firstPage } = usePagedList(
    storySeriesInfiniteQueries.getMySubscribedStorySeries({}),
    ({ storySeries }) => storySeries,
  );
  // An effect event reads the values of the latest render without being a dependency of the
  // effect. totalCount comes first because items may hold just the pages loaded so far: with 20
  // loaded of 45, the event says 45.
  const logView = useEffectEvent(() =>
    Analytics.logEvent("view_subscribed_page", {
      feature_name: "character",
      series_count: firstPage?.totalCount ?? items.length,
      service_detail: "my_page",
    }),
  );
  // A ref, because marking the event as sent needs no render.
  const hasLogged = useRef(false);
  useEffect(() => {
    // Waits for the end of loading so that the count is real, and sends nothing if loading starts
    // and ends again later.
    if (isLoading || hasLogged.current) return;
    hasLogged.current = true;
    logView();
  }, [isLoading]);

  function renderBody() {
    if (isLoading) return <SubscribedSeriesGridSkeleton />;
    // Comes before the test for emptiness; a failed load without items would otherwise tell the
    // user that nothing is subscribed.
    if (failure === "all") return <ListFailure onRetry={retry} />;
    if (items.length === 0) return <SubscribedSeriesEmptyState />;
    return (
      <SubscribedSeriesGrid
        items={items}
        fetchNextPage={fetchNextPage}
        hasNextPageFailed={failure === "next"}
        onRetry={retry}
      />
    );
  }
  return (
    <>
      <TopNavigation title="구독함" back />
      {renderBody()}
    </>
  );
}

/**
 * The boundary has to be outside the component that runs the query, since an error boundary
 * catches what its children throw, not its siblings or parents.
 */
export default function MySubscribedStorySeriesScreen() {
  return (
    <NetworkErrorBoundary>
      <ScreenLayout>
        <MySubscribedStorySeries />
      </ScreenLayout>
    </NetworkErrorBoundary>
  );
}
