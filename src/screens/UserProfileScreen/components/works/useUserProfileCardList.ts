/*
 * Supplies the behaviour that work cards share: the GIF setting, the logging of impressions and
 * the lookup of their ids. logImpression and getImpId work on the same tracker, so both must come
 * from one call of this hook.
 */
import { useGifImage } from "@/components/story/cards/ListedCard";
import type { ContentSearchItem } from "@/features/search/records";
import { logCard } from "@/features/storyDetail/cardEvents";
import { deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";

type Options = { title: string; isMyProfile: boolean; screenName: string; currentFilter: string[] };

/**
 * Also used by the press handler, so that impressions, clicks and navigation name the same kind of
 * set.
 */
export const SET_TYPE = "user_profile";

/** What the lists of a profile's works do with their cards, whatever these look like. */
export function useUserProfileCardList({ title, isMyProfile, screenName, currentFilter }: Options) {
  const { addImpression, getImpId } = useImpressionTracker();
  return {
    useGif: useGifImage(),
    getImpId,
    // Called by the grid with the id of the new impression. The rank starts at one, and several
    // filters are joined into one string.
    logImpression(work: ContentSearchItem, index: number, impId: string) {
      logCard("imp_character_card", {
        character_id: work.sourceId,
        character_name: work.name,
        character_type: deriveCharacterType(work),
        current_filter: currentFilter.join(", "),
        feature_name: work.type === "character" ? "single_character" : "character",
        imp_id: impId,
        is_adult: work.isAdult,
        is_for_funnel: true,
        is_owner: isMyProfile,
        rank: index + 1,
        screen_name: screenName,
        service_detail: "home",
        set_name: title,
        set_rank: 1,
        set_type: SET_TYPE,
        title,
      });
      // Kept by the work's _id, whereas the event names it by sourceId; getImpId must be asked
      // with _id.
      addImpression(work._id, impId);
    },
  };
}
