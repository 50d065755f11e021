/*
 * Shows new characters by followed creators as a grid under a titled layout. The paged list is
 * spread into the grid, and presses go to shared handlers.
 */
import { useEffect } from "react";
import { CharacterGridCardList, useCharacterList } from "@/components/character/CharacterGridCardList";
import { CurationLayout } from "@/components/home/CurationLayout";
import { usePressCharacterInfo } from "@/features/cards/characterCards";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { Analytics } from "@/services/analytics/Analytics";

const useInfiniteFollowingCreatorCharacters = () =>
  useCharacterList(homeInfiniteQueries.getFollowingCreatorCharacters());

const TITLE = "팔로우한 제작자의 새 캐릭터";
/**
 * Shared by the press handlers, the grid and the view event, so that all three report the same
 * feature name.
 */
const FEATURE = "single_character";

export default function FollowingCreatorCharacterDetailScreen() {
  const list = useInfiniteFollowingCreatorCharacters();
  const { onPressCard, onPressCreator } = usePressCharacterInfo({ featureName: FEATURE });
  // The empty dependency list logs the view once per mount, not again when the list loads or
  // pages.
  useEffect(() => {
    Analytics.logEvent("view_follow_user_single_character_list", {
      feature_name: FEATURE,
      service_detail: "home",
    });
  }, []);
  return (
    <CurationLayout title={TITLE}>
      <CharacterGridCardList
        {...list}
        title={TITLE}
        setType="following"
        featureName={FEATURE}
        onPressCard={onPressCard}
        onPressCreator={onPressCreator}
      />
    </CurationLayout>
  );
}
