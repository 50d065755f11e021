import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { CommonImage } from "@/components/common/images/CommonImage";
import { ContentBadge, StoryBadge } from "@/components/content/CoverBadges";
import { CharacterRanking, CharacterRankingDim } from "@/components/story/cards/CharacterRanking";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { Character } from "@/features/content/records";
import { getProfileImageUrl } from "@/services/links/imageUrls";

type Work = Pick<Character, "_id" | "profileImage" | "badges" | "original"> & { totalMessageCount?: number };

type Props = {
  /** The side of the square. */
  imageLength: number;
  character: Work;
  /** What the picture says of the work, in place of how much it is played. */
  marks?: ReactNode;
  /** Its place in the list, which names its rank. */
  index: number;
  /** In a grid rather than in a row. */
  isVertical?: boolean;
  showRanking?: boolean;
  useGif?: boolean;
};

const RADIUS = 12;

const styles = StyleSheet.create({
  frame: { borderRadius: RADIUS, borderWidth: 1, overflow: "hidden" },
  rankedInRow: { paddingBottom: 10 },
  // Over the card's own line of one point.
  overBorder: { position: "absolute", top: -1, left: -1 },
});

/** A character's picture with all that lies on it. */
export function CharacterCardThumbnail({
  imageLength,
  character,
  index,
  isVertical = false,
  showRanking = false,
  useGif = false,
  marks = <ContentBadge totalMessageCount={character.totalMessageCount ?? 0} />,
}: Props) {
  const { colors } = useColors();
  const { _id, profileImage, badges, original } = character;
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
      {marks}
      {showRanking && <CharacterRanking rank={index + 1} />}
      {badge && <StoryBadge badge={badge} side={imageLength / 2.6} />}
      {original?.isOriginal && (
        <TavioOriginalBadge imageWidth={imageLength} positionOffset={1} borderRadius={RADIUS} />
      )}
    </View>
  );
}
