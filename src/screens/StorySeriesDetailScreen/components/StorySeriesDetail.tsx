/*
 * Chooses what the series page shows: the not-found state, the loaded content, or a plain frame
 * holding either a failure with a retry or a skeleton. One context hook gives the series, its
 * flags and the retry function. Its whole result is spread into the content, which therefore works
 * on the same state as this component.
 */
import { useEffect } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { Analytics } from "@/services/analytics/Analytics";
import { SeriesHeroSkeleton } from "./hero/SeriesHeroSkeleton";
import { StorySeriesDetailContent } from "./StorySeriesDetailContent";
import { StorySeriesNotFoundEmptyState } from "./StorySeriesNotFoundEmptyState";
import { useStorySeriesDetailContext } from "./useStorySeriesDetailContext";

type Props = { seriesId?: string; searchId?: string };

export function StorySeriesDetail({ seriesId, searchId }: Props) {
  const page = useStorySeriesDetailContext({ seriesId });
  const { series, isSeriesMissing, hasSeriesFailed, retrySeries } = page;
  // The event is sent from an effect, so a re-render alone does not log it again; only a change of
  // isSeriesMissing or searchId does. An empty or absent searchId leaves search_id out.
  useEffect(() => {
    if (!isSeriesMissing) return;
    Analytics.logEvent("view_series_character_detail", {
      feature_name: "character",
      page_state: "not_found",
      ...(searchId && { search_id: searchId }),
      service_detail: "series",
    });
  }, [isSeriesMissing, searchId]);

  if (isSeriesMissing) return <StorySeriesNotFoundEmptyState />;
  // The series is tested before hasSeriesFailed is read, so one already in hand stays on screen
  // even when that flag is set.
  if (series) return <StorySeriesDetailContent {...page} series={series} searchId={searchId} />;
  return (
    <KeyboardScreenLayout>
      <TopNavigation title="시리즈" back />
      {hasSeriesFailed ? (
        <ListFailure title="시리즈를 불러오지 못했어요" onRetry={retrySeries} />
      ) : (
        <SeriesHeroSkeleton />
      )}
    </KeyboardScreenLayout>
  );
}
