/*
 * Shows the recommendations for the user as an endless vertical list and logs a view once for each
 * mount. The optional filter from the route passes through toSafetyFilter into the query, and the
 * resulting list state is spread onto the card list.
 */
import { useEffect } from "react";
import { CurationLayout } from "@/components/home/CurationLayout";
import { useStoryList, VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { toSafetyFilter } from "@/features/home/curations";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * The filter is converted before it enters the query, so the query is built from the converted
 * value and not from the raw route text.
 */
const useInfiniteUserBasedStoryRecommendations = ({ filter }: { filter?: string }) =>
  useStoryList(homeInfiniteQueries.getUserBasedStoryRecommendations(toSafetyFilter(filter)));

const TITLE = "맞춤 추천";

export default function PersonalizedRecommendationDetailScreen() {
  const { params } = useRootRoute<"PersonalizedRecommendationDetailScreen">();
  // Both params and filter may be absent; toSafetyFilter then receives undefined.
  const list = useInfiniteUserBasedStoryRecommendations({ filter: params?.filter });
  const { onPressCard, onPressCreator } = usePressCharacterInfo();
  useEffect(() => {
    Analytics.logEvent("view_character_user_based_page", {
      feature_name: "character",
      service_detail: "home",
    });
  }, []);
  return (
    <CurationLayout title={TITLE}>
      <VerticalCardList
        {...list}
        title={TITLE}
        setType="user_based"
        featureName="character"
        serviceDetail="home"
        onPressCard={onPressCard}
        onPressCreator={onPressCreator}
      />
    </CurationLayout>
  );
}
