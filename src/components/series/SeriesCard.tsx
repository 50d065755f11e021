/*
 * Draws a series as a card that opens its detail screen. The cover carries the part count and, for
 * originals, a badge; below it come the publication state for the owner, the name and the
 * description. One size from getStoryImageSize sets the cover and the card's width, so the texts
 * wrap within the cover's width. A skeleton with the same gaps can take the card's place.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { Bone } from "@/components/story/CardSkeletons";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import { getStoryImageSize } from "@/components/story/storyLayout";
import type { StorySeries } from "@/features/series/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = {
  series: StorySeries;
  /**
   * Adds the badge that tells whether the series is published; left out, the badge is not drawn.
   */
  isOwner?: boolean;
  /** Width of the cover. */
  imageLength: number;
  onPressTrack?: () => void;
  /**
   * Handed to the detail screen along with the series' id.
   */
  searchId?: string;
};

/**
 * Shared by the frame, the thumbnail and the original badge, so that their corners coincide.
 */
const RADIUS = 8;

const styles = StyleSheet.create({
  card: { gap: 8 },
  cover: { borderRadius: RADIUS, borderWidth: 1, overflow: "hidden" },
  count: {
    position: "absolute",
    right: 7,
    bottom: 7,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 6,
  },
  texts: { gap: 4, paddingLeft: 2 },
  badge: { alignSelf: "flex-start" },
  // Always two lines high, which keeps the cards of a row aligned.
  text: { minHeight: 42 },
});

/**
 * Any visibility other than "public" is labelled as unpublished. An empty or missing description
 * leaves out its whole block, including the two lines it would reserve.
 */
export function SeriesCard({ series, isOwner = false, imageLength, onPressTrack, searchId }: Props) {
  const { colors } = useColors();
  const navigation = useRootNavigation();
  const { _id: seriesId, name, description, portraitImage, profileImage, visibility } = series;
  const { imageWidth: width, imageHeight: height } = getStoryImageSize(imageLength);
  // Either count may be absent and then adds 0: 3 visible stories and 2 fanfics make 5 parts, and
  // a series with neither count shows 0.
  const partCount = (series.visibleStoryCount ?? 0) + (series.seriesFanficCount ?? 0);
  return (
    <Pressable
      accessibilityRole="link"
      pressedEffect
      style={[styles.card, { width }]}
      onPress={() => {
        // Runs before the navigation, so the press is tracked while the card's screen is still the
        // current one.
        onPressTrack?.();
        // Unlike navigate, push adds a screen even if a detail screen is already open, so one
        // series can lead to another. An empty or missing searchId adds no key to the params.
        navigation.push("StorySeriesDetailScreen", { seriesId, ...(searchId && { searchId }) });
      }}
    >
      <View style={[styles.cover, { width, height, borderColor: colors.border }]}>
        <PortraitThumbnail
          portraitImage={portraitImage ?? undefined}
          profileImage={profileImage ?? undefined}
          width={width}
          height={height}
          borderRadius={RADIUS}
          useGif
          recyclingKey={`series-card-${seriesId}`}
        />
        {series.original?.isOriginal && (
          <TavioOriginalBadge imageWidth={width} positionOffset={1} borderRadius={RADIUS} />
        )}
        <View style={[styles.count, { backgroundColor: colors.dimmed50 }]}>
          <Typo size="xs" weight="semibold" leading="none" fontColor="whiteAllMode">
            {`${partCount}부작`}
          </Typo>
        </View>
      </View>
      <View style={styles.texts}>
        {isOwner && (
          <Badge
            type="secondary"
            size="medium"
            label={visibility === "public" ? "발행" : "미발행"}
            style={styles.badge}
          />
        )}
        <Typo size="sm" weight="medium" leading="paragraph" numberOfLines={2} style={styles.text}>
          {name}
        </Typo>
        {description ? (
          <Typo size="sm" leading="paragraph" fontColor="lineGray1" numberOfLines={2} style={styles.text}>
            {description}
          </Typo>
        ) : null}
      </View>
    </Pressable>
  );
}

/**
 * Repeats the card's gaps and indent; change both together, or the layout jumps when the card
 * replaces its skeleton.
 */
const skeletonStyles = StyleSheet.create({ card: { gap: 8 }, texts: { gap: 4, paddingLeft: 2 } });

/**
 * A length of 120 gives a cover of 120 by 180 and text bars 108 and 72 wide. Screen readers skip
 * it.
 */
export const SeriesCardSkeleton = ({ imageLength }: { imageLength: number }) => (
  <View aria-hidden style={[skeletonStyles.card, { width: imageLength }]}>
    <Bone width={imageLength} height={imageLength * 1.5} radius={8} />
    <View style={skeletonStyles.texts}>
      <Bone width={imageLength * 0.9} height={14} radius={4} />
      <Bone width={imageLength * 0.6} height={14} radius={4} />
    </View>
  </View>
);
