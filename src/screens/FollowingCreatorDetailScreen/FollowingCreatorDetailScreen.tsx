/*
 * Shows new stories by followed creators as vertical cards under a titled layout. The route's
 * optional filter shapes the query, and the resulting list is spread into the cards.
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
 * The raw route value goes through toSafetyFilter before it reaches the query, also when it is
 * undefined.
 */
const useInfiniteFollowingCreatorStories = ({ filter }: { filter?: string }) =>
  useStoryList(homeInfiniteQueries.getFollowingCreatorStories(toSafetyFilter(filter)));

const TITLE = "팔로우한 제작자의 새 스토리";

export default function FollowingCreatorDetailScreen() {
  const { params } = useRootRoute<"FollowingCreatorDetailScreen">();
  // The screen may be opened without params; the filter is then undefined.
  const list = useInfiniteFollowingCreatorStories({ filter: params?.filter });
  const { onPressCard, onPressCreator } = usePressCharacterInfo();
  // Logs one view per mount, independent of loading and of the filter.
  useEffect(() => {
    Analytics.logEvent("view_follow_user_character_list", {
      feature_name: "character",
      service_detail: "home",
    });
  }, []);
  // The card list is mounted only when there are stories or a failure to show. While the first
  // load runs, or when it ends with no stories, only the titled layout is visible.
  return (
    <CurationLayout title={TITLE}>
      {list.characters.length || list.failure ? (
        <VerticalCardList
          {...list}
          title={TITLE}
          setType="following"
          featureName="character"
          serviceDetail="home"
          onPressCard={onPressCard}
          onPressCreator={onPressCreator}
        />
      ) : null}
    </CurationLayout>
  );
}
