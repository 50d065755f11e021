/*
 * Stacks a character's image and its badges in a square frame. The image comes first so that the
 * dimming, the badges and the rank can be drawn over it. `showRanking` switches the dimming and
 * the rank together, and in a row it also adds padding at the bottom of the frame.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { CommonImage } from "@/components/common/images/CommonImage";
import { ContentBadge, StoryBadge } from "@/components/content/CoverBadges";
import { CharacterRanking, CharacterRankingDim } from "@/components/story/cards/CharacterRanking";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { Character } from "@/features/content/records";
import { getProfileImageUrl } from "@/services/links/imageUrls";

/**
 * Names just the fields that the thumbnail reads, so objects other than a full `Character` fit. A
 * missing `totalMessageCount` is shown as 0.
 */
type Work = Pick<Character, "_id" | "profileImage" | "badges" | "original"> & { totalMessageCount?: number };

/**
 * `coverBadges` falls back to the message count only when it is undefined; passing `null` shows no
 * cover badges.
 */
type Props = {
  /** Width and height. */
  imageLength: number;
  character: Work;
  /** Badges of the cover. Shows the number of messages by default. */
  coverBadges?: ReactNode;
  /** Starts at 0. Also determines the rank. */
  index: number;
  /** True in a grid, false in a row. */
  isVertical?: boolean;
  showRanking?: boolean;
  /**
   * Affects just the URL requested from `getProfileImageUrl`, not the layout.
   */
  useGif?: boolean;
};

/**
 * Shared by the frame, the image and the original badge, so that their corners coincide.
 */
const RADIUS = 12;

/**
 * The image is positioned absolutely, so the padding of a ranked row moves children in the normal
 * flow but not the image.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: RADIUS, borderWidth: 1, overflow: "hidden" },
  rankedInRow: { paddingBottom: 10 },
  // Covers the card's border.
  overBorder: { position: "absolute", top: -1, left: -1 },
});

/** Image of a character with its badges. */
export function CharacterCardThumbnail({
  imageLength,
  character,
  index,
  isVertical = false,
  showRanking = false,
  useGif = false,
  coverBadges = <ContentBadge totalMessageCount={character.totalMessageCount ?? 0} />,
}: Props) {
  const { colors } = useColors();
  const { _id, profileImage, badges, original } = character;
  // Only the first badge is shown, and none if the list is missing or empty. Its size follows the
  // image: a length of 130 gives a side of 130 / 2.6 = 50.
  const badge = badges?.[0];
  return (
    <View
      style={[
        styles.frame,
        { width: imageLength, height: imageLength, borderColor: colors.border },
        showRanking && !isVertical && styles.rankedInRow,
      ]}
    >
      <CommonImage
        uri={getProfileImageUrl({ profileImage, useGif })}
        width={imageLength}
        height={imageLength}
        resizeMode="cover"
        borderRadius={RADIUS}
        noAnimation
        recyclingKey={`character-card-${_id}-${index}`}
        style={styles.overBorder}
      />
      {showRanking && <CharacterRankingDim />}
      {coverBadges}
      {showRanking && <CharacterRanking rank={index + 1} />}
      {badge && <StoryBadge badge={badge} side={imageLength / 2.6} />}
      {original?.isOriginal && (
        <TavioOriginalBadge imageWidth={imageLength} positionOffset={1} borderRadius={RADIUS} />
      )}
    </View>
  );
}
