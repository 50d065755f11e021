/*
 * Handles a press on a work: it logs the click, then opens the detail screen that fits the type.
 * One impression id links the events and travels on to the next screen as funnelId.
 */
import type { ContentSearchItem } from "@/features/search/records";
import { logCard } from "@/features/storyDetail/cardEvents";
import { uuid } from "@/lib/uuid";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { SET_TYPE } from "./useUserProfileCardList";

type Options = { currentFilter: string; filterName: string; isMyProfile: boolean; screenName: string };

/** Opens a work from its author's page. Without the impression with which it was seen, one is told first. */
export function usePressProfileWork({ currentFilter, filterName, isMyProfile, screenName }: Options) {
  const navigation = useRootNavigation();
  return function pressWork(work: ContentSearchItem, index: number, seenImpId?: string) {
    const { type, sourceId, name = "" } = work;
    // A press can come before the card was recorded as seen. A fresh id is made then, and the
    // impression is logged ahead of the click, so that no click refers to an unknown impression.
    const impId = seenImpId ?? uuid();
    const properties = {
      character_id: sourceId,
      character_name: name,
      character_type: deriveCharacterType(work),
      current_filter: currentFilter,
      feature_name: type === "character" ? "single_character" : "character",
      filter_name: filterName,
      imp_id: impId,
      is_adult: work.isAdult ?? false,
      is_for_funnel: true,
      is_owner: isMyProfile,
      rank: index + 1,
      screen_name: screenName,
      service_detail: "home",
      setType: SET_TYPE,
      set_rank: 1,
    };
    if (!seenImpId) logCard("imp_character_card", properties);
    if (type === "story") logCard("click_character_card", properties);
    else Analytics.logEvent("click_single_character_card", properties);
    // The click is already logged by now; without a source id there is just no screen to open.
    if (!sourceId) return;
    const params = {
      characterId: sourceId,
      filterName,
      funnelId: impId,
      setName: name,
      setType: SET_TYPE,
    };
    // A type other than these two is logged as a single-character click but opens nothing.
    if (type === "story") navigation.push("StoryInfoScreen", params);
    if (type === "character") navigation.push("CharacterInfoScreen", params);
  };
}
