/*
 * Shows a horizontal strip of story cards under a heading and reports how the user meets them. The
 * list hands each impression, with its generated id, to the hook, which logs it and remembers the
 * id under the story. A later press looks that id up, logs the click with it and passes it on as
 * the funnel id of the opened page, so impression, click and visit can be joined. The creator's
 * name on a card has its own press path, which leads to the profile instead of the story.
 */
import Heart from "lucide-react-native/icons/heart";
import MessageCircle from "lucide-react-native/icons/message-circle";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { ContentBadge } from "@/components/content/CoverBadges";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { Metric } from "@/components/content/Metric";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import { getIsOwner, logCard } from "@/features/cards/cardEvents";
import type { Story } from "@/features/content/records";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { uuid } from "@/lib/uuid";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * Pairs a story with its position in the list, because the logged rank comes from the position and
 * the story itself doesn't hold it.
 */
type ListedStory = { story: Story; index: number };

/**
 * Shared by the card events and the creator event, so that both report the same place. `SET_TYPE`
 * also travels to the story page as a route parameter.
 */
const SERVICE_DETAIL = "single_character_info";
const SET_TYPE = "associated_stories";

/** Events and links of the story cards. */
function useAssociatedStoryPress(setName: string) {
  // The hook returns plain handlers that take the story as an argument. One call in the list's
  // parent therefore serves all cards, and they share one impression tracker.
  const navigation = useRootNavigation();
  const openUserProfile = useUserProfileNavigation();
  const { name: screenName } = useRootRoute();
  const { addImpression, getImpId } = useImpressionTracker();

  // Builds the properties common to the impression and the click, so the two events differ just by
  // the screen name that the click adds. Rank counts from one: the card at index 0 is logged with
  // rank 1. A story's id and name go into the `character_` fields, and `situation_images` is a 1
  // or 0 flag taken from `hasImage`, not a count.
  const getProperties = ({ story, index }: ListedStory, impId: string) => ({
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

  // Besides logging, this stores the id under the story's `_id`. Without that step a later press
  // would find no id and would log a second impression for the same card.
  function onImpression(listedStory: ListedStory, impId: string) {
    logCard("imp_character_card", getProperties(listedStory, impId));
    addImpression(listedStory.story._id, impId);
  }

  function onPressCard(listedStory: ListedStory) {
    // A press can come before the list has reported the card as seen. In that case a new id is
    // made and the impression is logged first, so a click doesn't go out without an impression
    // that carries the same id.
    const seen = getImpId(listedStory.story._id);
    const impId = seen ?? uuid();
    if (!seen) onImpression(listedStory, impId);
    logCard("click_character_card", { ...getProperties(listedStory, impId), screen_name: screenName });
    // The story's id is passed as `characterId`, the parameter name this route uses here.
    // `funnelId` repeats the id of the impression, so it has to be settled before the navigation.
    navigation.push("StoryInfoScreen", {
      characterId: listedStory.story._id,
      funnelId: impId,
      setName,
      setType: SET_TYPE,
    });
  }

  function onPressCreator(story: Story) {
    // Without a creator id there is no profile to open, so the press does nothing and isn't logged
    // either.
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

/**
 * The handlers take no arguments: the parent binds the story and its index, and the card knows
 * nothing of events or navigation.
 */
type AssociatedStoryCardProps = {
  story: Story;
  index: number;
  onPress: () => void;
  onPressCreator: () => void;
};

/**
 * The cover's box, its thumbnail and the original badge take their size from these values. The
 * text column uses the same height, which lets it spread its upper and lower blocks along the full
 * cover.
 */
const COVER_WIDTH = 110;
const COVER_HEIGHT = 165;

/**
 * The cover has a radius of 12 and a border of 1, which leaves an inner radius of 11. The original
 * badge is given that 11 and an offset of 1, so these numbers have to change together.
 */
const storyCardStyles = StyleSheet.create({
  card: { flexDirection: "row", gap: 10 },
  cover: { width: COVER_WIDTH, height: COVER_HEIGHT, borderRadius: 12, borderWidth: 1, overflow: "hidden" },
  texts: { width: 160, height: COVER_HEIGHT, justifyContent: "space-between" },
  upper: { gap: 8 },
  lower: { gap: 12 },
  metrics: { flexDirection: "row", gap: 8 },
});

function AssociatedStoryCard({ story, index, onPress, onPressCreator }: AssociatedStoryCardProps) {
  const { colors } = useColors();
  const { _id, name, simpleDescription, creator } = story;
  // The creator's name is pressable inside a card that is pressable as a whole, hence the two
  // separate handlers. The recycling key joins id and index, so a story that moves to another
  // position gets a new key.
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={name}
      onPress={onPress}
      style={storyCardStyles.card}
    >
      <View style={[storyCardStyles.cover, { borderColor: colors.border }]}>
        <PortraitThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          width={COVER_WIDTH}
          height={COVER_HEIGHT}
          recyclingKey={`associated-story-${_id}-${index}`}
        />
        {story.original?.isOriginal && (
          <TavioOriginalBadge imageWidth={COVER_WIDTH} positionOffset={1} borderRadius={11} />
        )}
        <ContentBadge isAdult={story.isAdult} hasImage={story.hasImage} />
      </View>
      <View style={storyCardStyles.texts}>
        <View style={storyCardStyles.upper}>
          <Typo leading="none" weight="semibold">
            {name}
          </Typo>
          <Typo size="sm" leading="none" weight="medium" fontColor="lineGray2" numberOfLines={4}>
            {simpleDescription}
          </Typo>
        </View>
        <View style={storyCardStyles.lower}>
          <CreatorInfo
            type="text"
            name={creator?.nickname ?? ""}
            isCertified={creator?.isCertifiedCreator}
            showAddressIcon={false}
            onPress={onPressCreator}
          />
          <View style={storyCardStyles.metrics}>
            <Metric label="대화" count={story.totalMessageCount ?? 0} iconSize={16}>
              <MessageCircle />
            </Metric>
            <Metric label="좋아요" count={story.likeCount ?? 0} iconSize={16}>
              <Heart />
            </Metric>
          </View>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * `isVisible` defaults to true, so a parent that doesn't measure the section's position still gets
 * its impressions tracked.
 */
type AssociatedStoriesProps = {
  data: Story[];
  style?: StyleProp<ViewStyle>;
  /** Card impressions are tracked only while visible. */
  isVisible?: boolean;
};

/**
 * Serves as the visible heading and as the `set_name` of the card events and of the opened route.
 * Rewording it also changes the name under which the cards are logged.
 */
const TITLE = "이 캐릭터가 등장하는 스토리";

const styles = StyleSheet.create({
  section: { gap: 16 },
  title: { paddingHorizontal: 20 },
  list: { flexGrow: 0 },
  strip: { gap: 12, paddingHorizontal: 20 },
});

/** Stories in which the character appears. */
export function AssociatedStories({ data, style, isVisible = true }: AssociatedStoriesProps) {
  const { onImpression, onPressCard, onPressCreator } = useAssociatedStoryPress(TITLE);
  return (
    <View style={styles.section}>
      <Typo size="lg" leading="none" weight="semibold" role="heading" style={styles.title}>
        {TITLE}
      </Typo>
      <ImpressionFlatList
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        style={[styles.list, style]}
        contentContainerStyle={styles.strip}
        data={data}
        keyExtractor={({ _id }) => _id}
        trackingEnable={isVisible}
        onItemImpression={({ item, index, impId }) => onImpression({ story: item, index }, impId)}
        renderItem={({ item, index }) => (
          <AssociatedStoryCard
            story={item}
            index={index}
            onPress={() => onPressCard({ story: item, index })}
            onPressCreator={() => onPressCreator(item)}
          />
        )}
      />
    </View>
  );
}
