/*
 * Builds the analytics properties of character cards and the handlers for pressing them. A press
 * logs or records first and navigates afterwards. An impression id links what was seen to the
 * screen that opens: a known id is reused, otherwise one is made at the press. For recent chats,
 * the ids live in the impression tracker, keyed by chat id.
 */
import { useCharacterChatNavigation } from "@/features/characterChat/access";
import type { Character } from "@/features/content/records";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** List and position of a card, for analytics events. */
export type CharacterCardContext = {
  /** Starts at 1. */
  position: number;
  /** Impression id, if the card has been seen. */
  impId?: string;
  setType?: string;
  setName?: string;
  setTag?: string | string[];
  currentFilter?: string[];
  /**
   * Events send 1 when this is missing.
   */
  setRank?: number;
};

/**
 * `position` already starts at 1 and is sent as `rank` unchanged: position 3 without a `setRank`
 * gives `rank` 3 and `set_rank` 1.
 */
export const getCardProperties = (character: Character, context: CharacterCardContext) => ({
  character_genre: character.genre?.name,
  character_id: character._id,
  character_name: character.name,
  character_target: character.target,
  current_filter: context.currentFilter?.join(", "),
  is_adult: false,
  is_owner: character.isMyContent,
  rank: context.position,
  set_name: context.setName,
  set_rank: context.setRank ?? 1,
  set_tag: context.setTag,
  set_type: context.setType,
  situation_images: character.imageCount,
  title: context.setName,
});

type Options = {
  /** Overrides the list's set type, only in events. */
  setType?: string;
  /**
   * Goes into the card's events and on to the info screen.
   */
  filterName?: string;
  /**
   * Used by `onPressCard` alone; the other handlers send fixed names.
   */
  featureName?: string;
};

type RecentCharacterChatUnit = {
  /**
   * The chat's id, not the character's; impressions are stored under it.
   */
  _id: string;
  character: Pick<Character, "_id" | "name"> & { isAdult?: boolean };
};
type Impression = { impId: string; index: number; item: RecentCharacterChatUnit };

/** Press handlers for character cards. `storyCards` has the ones for stories. */
export function usePressCharacterInfo({
  setType: ownSetType,
  filterName,
  featureName = "single_character",
}: Options = {}) {
  const navigation = useRootNavigation();
  const openUserProfile = useUserProfileNavigation();
  const openCharacterChat = useCharacterChatNavigation();
  const { addImpression, getImpId } = useImpressionTracker();

  function onPressCard(character: Character, context: CharacterCardContext) {
    const { setName, setTag, setType } = context;
    const impId = context.impId || uuid();
    // With an own set type "a" and a list type "b", the events say "a" while the screen below
    // still receives "b".
    const properties = {
      ...getCardProperties(character, { ...context, setType: ownSetType ?? setType }),
      feature_name: featureName,
      filter_name: filterName,
      service_detail: "home",
      imp_id: impId,
    };
    // A card without an impression gets one now, before the click, so that both events share an
    // `imp_id`. The new id isn't stored here: pressing again with the same context logs another
    // impression under another id.
    if (!context.impId) Analytics.logEvent("imp_single_character_card", properties);
    Analytics.logEvent("click_single_character_card", properties);
    navigation.push("CharacterInfoScreen", {
      characterId: character._id,
      filterName,
      funnelId: impId,
      setName,
      setTag,
      setType,
    });
  }

  function onPressCreator({ _id, name, isMyContent, creator }: Character, setType?: string) {
    Analytics.logEvent("click_single_character_user_profile_btn", {
      character_id: _id,
      character_name: name,
      character_user_nickname: creator.nickname,
      feature_name: "character",
      is_owner: isMyContent,
      service_detail: "my_page",
      set_type: setType,
    });
    openUserProfile(creator);
  }

  function onPressHeaderTag(tag: string) {
    const context = { feature_name: "character", service_detail: "home" };
    Analytics.logEvent("click_single_character_tag", { ...context, tag_name: tag });
    navigation.push("SearchScreen", { entryPoint: "hashtag", query: tag });
  }

  function onRecentChatImpression({ impId, index, item }: Impression) {
    Analytics.logEvent("imp_recent_chat_unit", {
      character_id: item.character._id,
      character_name: item.character.name,
      chat_id: item._id,
      feature_name: "single_character",
      imp_id: impId,
      index,
      is_adult: item.character.isAdult,
      is_for_funnel: true,
      service_detail: "home",
    });
    // Stored under the chat id, where `onPressChatRoom` looks it up to continue the same funnel.
    addImpression(item._id, impId);
  }

  function onPressChatRoom({ _id: chatId, character }: RecentCharacterChatUnit) {
    const seen = getImpId(chatId);
    const funnelId = seen ?? uuid();
    // Keeps the new id, so a later press on this chat can find it. Unlike `onPressCard`, this
    // handler logs no impression event of its own.
    if (!seen) addImpression(chatId, funnelId);
    openCharacterChat({ characterId: character._id, chatId, funnelId });
  }

  return { onPressCard, onPressCreator, onPressHeaderTag, onPressChatRoom, onRecentChatImpression };
}
