/*
 * Entry point of the series route. It reads the route params, sets up the sheet provider and the
 * error boundary, and then shows one of four views: not found, the content, a failure with retry,
 * or a skeleton. One hook supplies the state for this choice, and the same state is passed on to
 * the content.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { useEffect } from "react";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { CustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { SeriesHeroSkeleton } from "./hero/SeriesHero";
import { StorySeriesDetailContent } from "./StorySeriesDetailContent";
import { useStorySeriesDetailContext } from "./useStorySeriesDetailContext";

function StorySeriesNotFoundEmptyState() {
  const navigation = useRootNavigation();
  // The screen can be the first one in the stack, with nothing to go back to. The button then
  // leads to the home tab.
  const leave = () =>
    navigation.canGoBack()
      ? navigation.goBack()
      : navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
  return (
    <KeyboardScreenLayout>
      <TopNavigation title="시리즈" />
      <EmptyCase
        style={layout.flexCenter}
        title="시리즈를 찾을 수 없어요"
        description={"작품이 존재하지 않거나\n다른 페이지로 변경되어 찾을 수 없습니다"}
        buttonLabel="이전 페이지"
        buttonLeftIcon={ChevronLeft}
        buttonVariant="outline"
        onPressButton={leave}
      />
    </KeyboardScreenLayout>
  );
}

/**
 * Both can be absent from the route; a missing seriesId is passed on to the hook as it is.
 */
type Props = { seriesId?: string; searchId?: string };

function StorySeriesDetail({ seriesId, searchId }: Props) {
  const page = useStorySeriesDetailContext({ seriesId });
  const { series, isSeriesMissing, hasSeriesFailed, retrySeries } = page;
  // Uses the same event name as the view of a loaded series, and page_state tells the two apart.
  // The content isn't mounted in this case, so its own view event isn't sent. The effect must stay
  // above the returns below.
  useEffect(() => {
    if (!isSeriesMissing) return;
    Analytics.logEvent("view_series_character_detail", {
      feature_name: "character",
      page_state: "not_found",
      ...(searchId && { search_id: searchId }),
      service_detail: "series",
    });
  }, [isSeriesMissing, searchId]);

  // The order matters: a missing series wins over everything else, and a loaded one is shown even
  // if hasSeriesFailed is also set.
  if (isSeriesMissing) return <StorySeriesNotFoundEmptyState />;
  if (series) return <StorySeriesDetailContent {...page} series={series} searchId={searchId} />;
  // Reached while loading or after a failure. The bar has its back button here, so the user can
  // leave without waiting.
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

/** The `key` resets the state when the route changes to another series. */
export default function StorySeriesDetailScreen() {
  const { params } = useRootRoute<"StorySeriesDetailScreen">();
  return (
    <CustomScreenTrueSheet.Provider>
      <NetworkErrorBoundary key={params.seriesId}>
        <StorySeriesDetail seriesId={params.seriesId} searchId={params.searchId} />
      </NetworkErrorBoundary>
    </CustomScreenTrueSheet.Provider>
  );
}
