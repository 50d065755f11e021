import { useEffect } from "react";
import { CurationLayout } from "@/components/home/CurationLayout";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { resolveTrendingType, trendingSets } from "@/features/home/curations";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useGetTrendingStoryRecommendations } from "./useGetTrendingStoryRecommendations";

/** All of the new stories that a home section begins. */
export default function TrendingCurationDetailScreen() {
  const { params } = useRootRoute<"TrendingCurationDetailScreen">();
  const type = resolveTrendingType(params?.type);
  const { stories, ...list } = useGetTrendingStoryRecommendations({ type, filter: params?.filter });
  const { onPressCard, onPressCreator } = usePressCharacterInfo();
  const { storyTitle, setType } = trendingSets[type];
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
