/*
 * Builds the event properties, press handlers and navigation for story cards listed on a
 * character's page. An impression id ties the steps together: it is logged when a card is seen,
 * remembered by story id, then reused for the click and passed on to the story's screen. Creator
 * presses take a separate path to the user's profile and carry no impression id.
 */
import type { Story } from "@/features/content/records";
import { getIsOwner, logCard } from "@/features/storyDetail/cardEvents";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { uuid } from "@/lib/uuid";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * `index` is the zero-based position in the list; events report it as a one-based rank.
 */
type Place = { story: Story; index: number };

const SERVICE_DETAIL = "single_character_info";
const SET_TYPE = "associated_stories";

/** What the cards of a character's stories tell when they are seen and pressed, and where they lead. */
export function useAssociatedStoryPress(setName: string) {
  const navigation = useRootNavigation();
  const openUserProfile = useUserProfileNavigation();
  const { name: screenName } = useRootRoute();
  const { addImpression, getImpId } = useImpressionTracker();

  // Impression and click share these properties, so both describe a card alike. The card at index
  // 0 gets rank 1, and `situation_images` is a 1 or 0 flag for having an image, not a count.
  const getProperties = ({ story, index }: Place, impId: string) => ({
    character_id: story._id,
    character_name: story.name ?? "",
    character_type: deriveCharacterType(story),
    feature_name: "character",
    imp_id: impId,
    is_adult: story.isAdult ?? false,
    is_for_funnel: true,
    is_owner: getIsOwner(story),
    rank: index + 1,
    service_detail: SERVICE_DETAIL,
    set_name: setName,
    set_type: SET_TYPE,
    situation_images: story.hasImage ? 1 : 0,
  });

  // Remembers the id under the story after logging it, which is what lets a later press find it.
  function onImpression(place: Place, impId: string) {
    logCard("imp_character_card", getProperties(place, impId));
    addImpression(place.story._id, impId);
  }

  // A press reuses the id of the impression already noted. If there is none, it makes a new id and
  // logs the impression first, so a click is preceded by an impression with the same id.
  function onPressCard(place: Place) {
    const seen = getImpId(place.story._id);
    const impId = seen ?? uuid();
    if (!seen) onImpression(place, impId);
    logCard("click_character_card", { ...getProperties(place, impId), screen_name: screenName });
    navigation.push("StoryInfoScreen", {
      characterId: place.story._id,
      funnelId: impId,
      setName,
      setType: SET_TYPE,
    });
  }

  // A story whose creator has no uid neither navigates nor logs.
  function onPressCreator(story: Story) {
    if (!story.creator?.zorliUid) return;
    openUserProfile(story.creator);
    Analytics.logEvent("click_character_user_profile_btn", {
      character_id: story._id,
      character_name: story.name,
      character_user_nickname: story.creator.nickname,
      feature_name: "character",
      is_owner: getIsOwner(story),
      screen_name: screenName,
      service_detail: SERVICE_DETAIL,
      set_type: SET_TYPE,
    });
  }

  return { onImpression, onPressCard, onPressCreator };
}
