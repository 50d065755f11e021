/*
 * Shows a grid of recommended characters for one trending type. The type from the route is
 * resolved first; the result then keys the query, selects the title and setType from trendingSets,
 * and goes into the view event. The query state is spread into the grid together with its retry
 * function.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { CharacterGridCardList } from "@/components/character/CharacterGridCardList";
import { CurationLayout } from "@/components/home/CurationLayout";
import { usePressCharacterInfo } from "@/features/cards/characterCards";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { resolveTrendingType, trendingSets } from "@/features/home/curations";
import { useGuestQueryTarget } from "@/features/home/targetPreference";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

function useGetTrendingCharacterRecommendations({ type }: { type: string }) {
  const target = useGuestQueryTarget();
  const { data, isLoading, isFetching, isLoadingError, refetch } = useQuery(
    homeQueryKeys.getTrendingCharacterRecommendations({ target, type }),
  );
  // True only when the first load failed. If a later refetch fails, the characters already loaded
  // stay and no failure is reported.
  const failure = isLoadingError ? ("all" as const) : undefined;
  // The list is also empty while loading and after a failure, so check those fields before reading
  // it as "no results".
  return { characters: data?.characters ?? [], isLoading, isFetching, failure, retry: () => void refetch() };
}

const FEATURE = "single_character";

export default function TrendingCharacterCurationDetailScreen() {
  const { params } = useRootRoute<"TrendingCharacterCurationDetailScreen">();
  // Route params may be absent, so the lookup in trendingSets below uses the resolved type and not
  // the raw one.
  const type = resolveTrendingType(params?.type);
  const list = useGetTrendingCharacterRecommendations({ type });
  const { onPressCard, onPressCreator } = usePressCharacterInfo({ featureName: FEATURE });
  const { characterTitle, setType } = trendingSets[type];
  useEffect(() => {
    Analytics.logEvent("view_trending_single_character_recommendation", {
      feature_name: FEATURE,
      service_detail: "home",
      type,
    });
  }, [type]);
  return (
    <CurationLayout title={characterTitle}>
      <CharacterGridCardList
        {...list}
        title={characterTitle}
        setType={setType}
        featureName={FEATURE}
        onPressCard={onPressCard}
        onPressCreator={onPressCreator}
      />
    </CurationLayout>
  );
}
