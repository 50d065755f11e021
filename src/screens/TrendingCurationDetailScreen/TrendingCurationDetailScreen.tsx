/*
 * Shows a vertical list of recommended stories for one trending type, narrowed by an optional
 * filter from the route. The resolved type keys the query, selects the title and setType from
 * trendingSets, and goes into the view event. The stories are taken out of the query result, and
 * the remaining state goes to the list unchanged.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { CurationLayout } from "@/components/home/CurationLayout";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { resolveTrendingType, toSafetyFilter, trendingSets } from "@/features/home/curations";
import { useGuestQueryTarget } from "@/features/home/targetPreference";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

function useGetTrendingStoryRecommendations({ type, filter }: { type: string; filter?: string }) {
  // The target is part of the query key options along with the type and filter, so a change in it
  // leads to a different query.
  const target = useGuestQueryTarget();
  const { data, isLoading, isFetching, isLoadingError, refetch } = useQuery(
    homeQueryKeys.getTrendingStoryRecommendations({ target, type, ...toSafetyFilter(filter) }),
  );
  // Covers a failed first load only; when a refetch fails, the stories already loaded stay without
  // a failure.
  const failure = isLoadingError ? ("all" as const) : undefined;
  return { stories: data?.stories ?? [], isLoading, isFetching, failure, retry: () => void refetch() };
}

export default function TrendingCurationDetailScreen() {
  const { params } = useRootRoute<"TrendingCurationDetailScreen">();
  const type = resolveTrendingType(params?.type);
  // VerticalCardList takes its items as characters, so stories is split off here and passed under
  // that name below.
  const { stories, ...list } = useGetTrendingStoryRecommendations({ type, filter: params?.filter });
  const { onPressCard, onPressCreator } = usePressCharacterInfo();
  const { storyTitle, setType } = trendingSets[type];
  // Logs on mount and again if the resolved type changes; a change of filter alone logs nothing.
  useEffect(() => {
    Analytics.logEvent("view_trending_character_recommendation", {
      feature_name: "character",
      service_detail: "home",
      type,
    });
  }, [type]);
  return (
    <CurationLayout title={storyTitle}>
      <VerticalCardList
        {...list}
        characters={stories}
        title={storyTitle}
        setType={setType}
        featureName="character"
        serviceDetail="home"
        onPressCard={onPressCard}
        onPressCreator={onPressCreator}
      />
    </CurationLayout>
  );
}
