/*
 * Builds the handlers that log a press on a card, creator, tag or recent chat and then open the
 * matching screen. A card or recent chat press needs an impression id: a known one is reused,
 * otherwise a new one is made and its impression is logged before the click. The same id goes into
 * the click event and into the navigation as funnelId, which ties what follows to that impression.
 * Cards bring their id in the context, while recent chats look theirs up in the impression tracker
 * by chat id.
 */
import type { Story } from "@/features/content/records";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { uuid } from "@/lib/uuid";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type CardContext, getCardProperties, getIsOwner, joinCategories, logCard } from "./cardEvents";

export type RecentChatUnit = { _id: string; story: Pick<Story, "_id" | "name" | "isAdult"> };

/**
 * The index is known only when the list reports an impression; a press has none, and the event
 * then leaves the key out.
 */
type Impression = { impId: string; index?: number; item: RecentChatUnit };

/** Logs the same impression id when a recent chat is seen and pressed. */
function useRecentChatPress(context: { feature_name: string; service_detail: string }) {
  const openEpisodeChat = useEpisodeChatNavigation();
  const { addImpression, getImpId } = useImpressionTracker();

  const log = (event: string, { impId, index, item }: Impression) =>
    Analytics.logEvent(event, {
      character_id: item.story._id,
      character_name: item.story.name,
      chat_id: item._id,
      ...(index !== undefined && { index }),
      imp_id: impId,
      is_adult: item.story.isAdult,
      is_for_funnel: true,
      ...context,
    });

  function onRecentChatImpression(impression: Impression) {
    log("imp_recent_chat_unit", impression);
    // Remembers the id under the chat's id, so that a later press on the chat finds it and doesn't
    // log a second impression.
    addImpression(impression.item._id, impression.impId);
  }

  function onPressChatRoom(item: RecentChatUnit) {
    const seen = getImpId(item._id);
    const impId = seen ?? uuid();
    // Must come before the click, so the funnel has an impression for this id. For an unseen chat
    // the events are the impression and then the click, both with the new id.
    if (!seen) onRecentChatImpression({ impId, item });
    log("click_recent_chat_unit", { impId, item });
    openEpisodeChat({ characterId: item.story._id, chatId: item._id, funnelId: impId });
  }

  return { onPressChatRoom, onRecentChatImpression };
}

type Options = {
  /** Overrides the section type, only in events. */
  setType?: string;
  filterName?: string;
  serviceDetail?: string;
  featureName?: string;
  analyticsExtraProperties?: EventProperties;
};

/** Press handlers for story cards and their creators and tags. */
export function usePressCharacterInfo({
  setType: ownSetType,
  filterName,
  serviceDetail = "home",
  featureName = "character",
  analyticsExtraProperties,
}: Options = {}) {
  const navigation = useRootNavigation();
  const openUserProfile = useUserProfileNavigation();
  const recentChats = useRecentChatPress({ feature_name: featureName, service_detail: serviceDetail });

  function onPressCard(story: Story, context: CardContext) {
    const { setType, setName, setTag } = context;
    // An empty id counts as none, in agreement with the check that decides whether to log the
    // impression.
    const impId = context.impId || uuid();
    // Later spreads win: the extra properties may replace the card's values and the feature names,
    // but never imp_id, which has to equal the funnelId passed to the page.
    const properties = {
      ...getCardProperties(story, { ...context, setType: ownSetType ?? setType }),
      feature_name: featureName,
      filter_name: filterName,
      service_detail: serviceDetail,
      ...analyticsExtraProperties,
      imp_id: impId,
    };
    if (!context.impId) logCard("imp_character_card", properties);
    logCard("click_character_card", properties);
    // Passes the card's own setType, not the hook's override, which is meant for events alone.
    navigation.push("StoryInfoScreen", {
      characterId: story._id,
      featureName,
      filterName,
      funnelId: impId,
      serviceDetail,
      setName,
      setTag,
      setType,
    });
  }

  // The feature and service names are fixed here, so the hook's options don't change this event.
  // It is logged for withdrawn creators too, before openUserProfile receives the flag.
  function onPressCreator(story: Story, setType?: string) {
    const { zorliUid, nickname, isWithdrawn } = story.creator;
    Analytics.logEvent("click_character_user_profile_btn", {
      character_category: joinCategories(story),
      character_id: story._id,
      character_name: story.name,
      character_user_nickname: nickname,
      feature_name: "character",
      is_owner: getIsOwner(story),
      service_detail: "my_page",
      set_type: setType,
    });
    openUserProfile({ zorliUid, isWithdrawn });
  }

  function onPressHeaderTag(name: string) {
    const context = { feature_name: "character", service_detail: "home" };
    Analytics.logEvent("click_character_tag", { ...context, tag_name: name });
    navigation.push("SearchScreen", { entryPoint: "hashtag", query: name });
  }

  return {
    onPressCard,
    onPressCreator,
    onPressHeaderTag,
    onPressTag: ({ name }: { name: string }) => onPressHeaderTag(name),
    ...recentChats,
  };
}
