/*
 * Stacks a story's cover picture and its overlays in a frame with rounded corners. The order of
 * the children is the order of painting: the shade lies over the picture, but under the content
 * badges and the rank number, which stay bright. Flags and the story's own fields decide which
 * overlays appear.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { CharacterBadge, StoryBadge } from "@/components/content/CoverBadges";
import type { Story } from "@/features/content/records";
import { CharacterRanking, CharacterRankingDim } from "./CharacterRanking";
import { TavioOriginalBadge } from "./TavioOriginalBadge";

/**
 * Just the `_id` is required, so a cover can also be drawn from partial story data.
 */
type Work = Pick<Story, "_id"> &
  Partial<Pick<Story, "profileImage" | "portraitImage" | "isAdult" | "hasImage" | "badges">>;

type Props = {
  imageWidth: number;
  imageHeight: number;
  character: Work;
  /** Starts at 0. Also determines the rank. */
  index: number;
  skeletonStyle?: StyleProp<ViewStyle>;
  useGif?: boolean;
  /** True in a grid, false in a row. */
  isVertical?: boolean;
  showRanking?: boolean;
  isOriginal?: boolean;
  showCharacterBadge?: boolean;
};

/**
 * Shared by the frame, the picture and the original badge, so their corners match.
 */
const RADIUS = 12;

const styles = StyleSheet.create({
  frame: { borderRadius: RADIUS, borderWidth: 1, overflow: "hidden" },
  rankedInRow: { paddingBottom: 10 },
});

/** Cover of a story with its badges. */
export function CharacterCardThumbnail({
  imageWidth,
  imageHeight,
  character,
  index,
  skeletonStyle,
  useGif,
  isVertical = false,
  showRanking = false,
  isOriginal = false,
  showCharacterBadge = true,
}: Props) {
  const { colors } = useColors();
  // A ranked cover in a row gets 10 of bottom padding and tells `CharacterBadge` about the
  // ranking. In a grid the rank and shade appear without either.
  const isRankedInRow = showRanking && !isVertical;
  // The first badge is the one shown; a missing or empty list gives undefined and so no badge.
  const badge = character.badges?.[0];
  // The recycling key joins id and index, so it changes when another story or position takes over
  // the view. The story badge scales with the cover: a width of 130 gives a side of 130 / 2.6 =
  // 50.
  return (
    <View
      style={[
        styles.frame,
        { width: imageWidth, height: imageHeight, borderColor: colors.border },
        isRankedInRow && styles.rankedInRow,
      ]}
    >
      <PortraitThumbnail
        profileImage={character.profileImage}
        portraitImage={character.portraitImage}
        width={imageWidth}
        height={imageHeight}
        borderRadius={RADIUS}
        useGif={useGif}
        recyclingKey={`story-card-${character._id}-${index}`}
        skeletonStyle={skeletonStyle}
      />
      {showRanking && <CharacterRankingDim />}
      {showCharacterBadge && (
        <CharacterBadge
          size="small"
          isAdult={character.isAdult}
          hasImage={character.hasImage}
          showRanking={isRankedInRow}
        />
      )}
      {showRanking && <CharacterRanking rank={index + 1} />}
      {badge && <StoryBadge badge={badge} side={imageWidth / 2.6} />}
      {isOriginal && <TavioOriginalBadge imageWidth={imageWidth} positionOffset={1} borderRadius={RADIUS} />}
    </View>
  );
}
