/*
 * Builds the press handlers for story cards, creators, tags and recent chats, each logging its
 * event before it navigates. A card press settles on one impression id, uses it in the impression
 * and click events, and hands it to the story page as funnelId. The options shape card events and
 * the page's parameters, while creator and tag events carry fixed places. Recent chats get their
 * handlers from useRecentChatPress, with the same feature and service names.
 */
import type { Story } from "@/features/content/records";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";
import type { EventProperties } from "@/services/analytics/constants";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type CardPlace, getCardProperties, getIsOwner, joinCategories } from "./press/getCardProperties";
import { logCard } from "./press/logCard";
import { useRecentChatPress } from "./press/useRecentChatPress";

type Options = {
  /** Overrides the section type of the cards, in events only. */
  setType?: string;
  filterName?: string;
  serviceDetail?: string;
  featureName?: string;
  analyticsExtraProperties?: EventProperties;
};

/** What presses on story cards and on what surrounds them lead to, in lists and in the home's sections. */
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

  function onPressCard(story: Story, place: CardPlace) {
    const { setType, setName, setTag } = place;
    // A card whose impression was already logged brings its id along; otherwise, or when that id
    // is empty, a new one is made.
    const impId = place.impId || uuid();
    // The order of the spreads decides: the extra properties may override the names above them but
    // not imp_id, which comes last.
    const properties = {
      ...getCardProperties(story, { ...place, setType: ownSetType ?? setType }),
      feature_name: featureName,
      filter_name: filterName,
      service_detail: serviceDetail,
      ...analyticsExtraProperties,
      imp_id: impId,
    };
    // Without an id in place no impression was logged, so it is made up for here and the click has
    // a counterpart.
    if (!place.impId) logCard("imp_character_card", properties);
    logCard("click_character_card", properties);
    // push puts a further page on the stack even when a story page is already open. It gets the
    // section's own setType: with "a" in the options and "b" in place, the events say "a" and the
    // page "b".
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
    // isWithdrawn goes along, so the profile navigation can tell a creator who has left.
    openUserProfile({ zorliUid, isWithdrawn });
  }

  function onPressHeaderTag(name: string) {
    const place = { feature_name: "character", service_detail: "home" };
    Analytics.logEvent("click_character_tag", { ...place, tag_name: name });
    navigation.push("SearchScreen", { entryPoint: "hashtag", query: name });
  }

  return {
    onPressCard,
    onPressCreator,
    onPressHeaderTag,
    // For callers that hold a tag object instead of its name; both ways log and search alike.
    onPressTag: ({ name }: { name: string }) => onPressHeaderTag(name),
    ...recentChats,
  };
}
