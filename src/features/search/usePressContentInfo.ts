/*
 * Supplies the handlers that log a press on a card or its creator and then navigate. For cards,
 * the content type decides event names, logging route and target screen. One impression id runs
 * through the whole press: it goes into the events and on to the opened screen as `funnelId`.
 */
import type { CardContext } from "@/features/cards/cardEvents";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { uuid } from "@/lib/uuid";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { getSearchContentCardAnalyticsMeta, isOwnWork, logContentEvent } from "./cardEvents";
import type { ContentSearchItem } from "./records";

/**
 * `serviceDetail` applies to card presses; creator presses send a fixed value.
 */
type Options = { searchId?: string; serviceDetail: string };

/** Press handlers of cards in search results and profiles. */
export function usePressContentInfo({ searchId, serviceDetail }: Options) {
  const navigation = useRootNavigation();
  const openUserProfile = useUserProfileNavigation();

  function onPressCard(content: ContentSearchItem, context: CardContext) {
    const { type, sourceId } = content;
    const { setType, setName, setTag } = context;
    const names = getSearchContentCardAnalyticsMeta(type);
    // Reuses the id under which the card's impression was logged, so the click can be matched to
    // it. Without one, a new id is made.
    const impId = context.impId || uuid();
    const properties = {
      character_category: "",
      character_genre: "",
      character_id: sourceId,
      character_name: content.name ?? "",
      character_target: "",
      character_type: deriveCharacterType(content),
      current_filter: context.currentFilter?.join(", "),
      feature_name: names.featureName,
      imp_id: impId,
      is_adult: content.isAdult ?? false,
      is_for_funnel: true,
      is_owner: isOwnWork(content),
      prompt_category: "",
      rank: context.index + 1,
      ...(searchId && { search_id: searchId }),
      service_detail: serviceDetail,
      set_name: names.setName,
      set_rank: names.setRank,
      set_tag: setTag,
      set_type: setType,
      situation_images: 0,
      title: names.title,
    };
    // No id in the context means there is no impression to refer to. It is logged now, before the
    // click and with the same properties, so that the click has a counterpart under the new id.
    if (!context.impId) logContentEvent(type, names.impEventName, properties);
    logContentEvent(type, names.clickEventName, properties);
    // Comes after the logging on purpose of order: the click counts even if the work has no id,
    // and only the navigation, which needs one, is skipped.
    if (!sourceId) return;
    const params = { characterId: sourceId, funnelId: impId, setName, setTag, setType };
    // A content type other than these two, or none, opens nothing.
    if (type === "story") navigation.push("StoryInfoScreen", params);
    if (type === "character") navigation.push("CharacterInfoScreen", params);
  }

  function onPressCreator(content: ContentSearchItem, setType?: string) {
    const { type, creator } = content;
    Analytics.logEvent(
      type === "story" ? "click_character_user_profile_btn" : "click_single_character_user_profile_btn",
      {
        character_category: "",
        character_id: content.sourceId,
        character_name: content.name,
        character_user_nickname: creator?.nickname,
        feature_name: "character",
        is_owner: isOwnWork(content),
        service_detail: "my_page",
        set_type: setType,
      },
    );
    // The press is already logged at this point, so a creator without `zorliUid` yields an event
    // but no profile.
    if (creator?.zorliUid) openUserProfile(creator);
  }

  return { onPressCard, onPressCreator };
}
