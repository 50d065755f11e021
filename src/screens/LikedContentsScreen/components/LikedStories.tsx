/*
 * Lists the liked stories that match the given filter, joining the query, the press handlers and
 * the placeholder, and logs one view event on mounting.
 */
import { useEffect } from "react";
import { EmptyBlock } from "@/components/home/spacers";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";
import { Analytics } from "@/services/analytics/Analytics";
import { getLikedTitle } from "../getLikedTitle";
import { useInfiniteLikedStories } from "../useInfiniteLikedStories";
import { EmptyLikedSection } from "./EmptyLikedSection";

/**
 * Shared by the press handlers and the card list; the view event repeats both values by hand in
 * snake_case, so keep them equal.
 */
const PLACE = { featureName: "character", serviceDetail: "my_page" };

export function LikedStories({ filter }: { filter?: string }) {
  // `stories` is taken out of the result because the list expects the items as `characters`.
  const { stories, ...list } = useInfiniteLikedStories({ filter });
  const { onPressCard, onPressCreator } = usePressCharacterInfo(PLACE);
  useEffect(() => {
    Analytics.logEvent("view_character_liked_page", {
      feature_name: "character",
      service_detail: "my_page",
    });
  }, []);
  return (
    <VerticalCardList
      {...list}
      {...PLACE}
      characters={stories}
      title={getLikedTitle(filter)}
      setType="liked"
      ListHeaderComponent={stories.length > 0 ? <EmptyBlock height={24} /> : undefined}
      ListEmptyComponent={<EmptyLikedSection />}
      onPressCard={onPressCard}
      onPressCreator={onPressCreator}
    />
  );
}
