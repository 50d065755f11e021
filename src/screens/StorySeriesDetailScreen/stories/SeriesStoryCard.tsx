/*
 * Draws a story's cover, name, message count and creator, and wraps that card in impression and
 * press logging. TrackedStoryCard keeps the tracking props for itself and passes the rest to the
 * plain SeriesStoryCard, which knows nothing of analytics. When a view is reported, its impression
 * ID is logged and then stored in the tracker under the story's ID. A later press reads the ID
 * back from there, logs it with the click and hands it to onPressStory, which ties the click to
 * the view that led to it.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { CertifiedCreatorIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { ImpressionTrackingView } from "@/components/common/impressions/ImpressionTrackingView";
import { FanficSeriesThumbnailBadge } from "@/components/content/CoverBadges";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { SeriesStoryItem } from "@/features/series/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import type { useImpressionTracker } from "@/services/analytics/impressions";

type SeriesStoryCardProps = {
  story: SeriesStoryItem;
  cardWidth: number;
  cardHeight: number;
  isFanfic?: boolean;
  onPress: (story: SeriesStoryItem) => void;
};

/**
 * Shared by the clipping cover view, the thumbnail and the original badge, so that their corners
 * follow the same curve. The loading skeleton in StoryListSection repeats this 8 as a literal and
 * has to change with it.
 */
const COVER_RADIUS = 8;

const styles = StyleSheet.create({
  card: { gap: 8 },
  cover: { borderRadius: COVER_RADIUS, borderWidth: 1, overflow: "hidden" },
  meta: { flexDirection: "row", alignItems: "center", height: 14 },
  // The nickname shrinks before the count.
  count: { flexShrink: 0, maxWidth: "60%" },
  nickname: { flexShrink: 1 },
  dotBox: { width: 14, height: 14, alignItems: "center", justifyContent: "center" },
  dot: { width: 1, height: 1 },
  mark: { marginLeft: 2 },
});

/**
 * Both dimensions come from the caller, because the list computes them from the window and its
 * column count. The outer card fixes just the width; its height follows from the cover and the
 * text lines. A story without a creator still renders, with an empty nickname and no certification
 * mark.
 */
function SeriesStoryCard({ story, cardWidth, cardHeight, isFanfic = false, onPress }: SeriesStoryCardProps) {
  const { colors } = useColors();
  const size = { width: cardWidth, height: cardHeight };
  return (
    <Pressable
      role="link"
      aria-label={story.name}
      pressedEffect
      style={[styles.card, { width: cardWidth }]}
      onPress={() => onPress(story)}
    >
      <View style={[styles.cover, size, { borderColor: colors.border }]}>
        <PortraitThumbnail
          {...size}
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          borderRadius={COVER_RADIUS}
          useGif
          recyclingKey={`series-story-${story._id}`}
        />
        {story.original?.isOriginal && (
          <TavioOriginalBadge imageWidth={cardWidth} positionOffset={1} borderRadius={COVER_RADIUS} />
        )}
        {isFanfic && <FanficSeriesThumbnailBadge size="card" />}
      </View>
      <Typo size="sm" weight="semibold" leading="none" numberOfLines={1}>
        {story.name}
      </Typo>
      <View style={styles.meta}>
        <Typo size="xs" leading="none" fontColor="lineGray2" numberOfLines={1} style={styles.count}>
          {formatNumberWithMillion(story.totalMessageCount)}
        </Typo>
        <View style={styles.dotBox}>
          <View style={[styles.dot, { backgroundColor: colors.lineGray2 }]} />
        </View>
        <Typo size="xs" leading="none" fontColor="lineGray2" numberOfLines={1} style={styles.nickname}>
          {story.creator?.nickname ?? ""}
        </Typo>
        {story.creator?.isCertifiedCreator && (
          <View style={styles.mark}>
            <ThemedIcon color="brand" width={14}>
              <CertifiedCreatorIcon />
            </ThemedIcon>
          </View>
        )}
      </View>
    </Pressable>
  );
}

type TrackedStoryCardProps = {
  story: SeriesStoryItem;
  cardWidth: number;
  cardHeight: number;
  isFanfic?: boolean;
  /**
   * The parent list owns the tracker and passes the same one to its cards. A tracker made inside
   * the card would be lost with the card when it unmounts.
   */
  tracker: ReturnType<typeof useImpressionTracker>;
  /** Event properties of the list and the card's position. */
  eventProps: EventProperties;
  onPressStory: (story: SeriesStoryItem, impId?: string) => void;
};

/**
 * How long a card has to stay in view before it counts as an impression, in milliseconds, so one
 * second.
 */
const VIEW_MS = 1000;

/** Story card that logs its impressions and presses. */
export function TrackedStoryCard({
  story,
  tracker,
  eventProps,
  onPressStory,
  ...card
}: TrackedStoryCardProps) {
  // Both events go through here and so carry the same set of properties. The list's properties are
  // spread first, which means that the story's own fields win if a key appears in both.
  const log = (name: string, impId?: string) =>
    Analytics.logEvent(name, {
      ...eventProps,
      character_id: story._id,
      character_name: story.name,
      imp_id: impId,
      is_for_funnel: true,
      is_public: story.visibility === "public",
    });
  // The ID is looked up at press time rather than during render, since addImpression may have
  // stored it after the last render. It can be undefined, for example on a press before the view
  // time has passed, and the click is then logged without it.
  function press() {
    const impId = tracker.getImpId(story._id);
    log("click_character_card", impId);
    onPressStory(story, impId);
  }
  return (
    <ImpressionTrackingView
      viewTime={VIEW_MS}
      onChange={(inView, impId) => {
        // The callback also runs with inView false. Without this check such a call would be logged
        // as another impression, and a call without an ID would log a view that no click could be
        // matched to.
        if (!inView || !impId) return;
        log("imp_character_card", impId);
        tracker.addImpression(story._id, impId);
      }}
    >
      <SeriesStoryCard {...card} story={story} onPress={press} />
    </ImpressionTrackingView>
  );
}
