/*
 * Draws one cell of the endings grid as layers: the picture with its marks, then a lock or the
 * stats, then a strip with the name. Whether the ending is collected decides the picture, the
 * middle layer and the accessibility label. The caller gives the width, and the height follows
 * from a fixed ratio.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { StatBadge } from "@/components/endingCard/EndingCardFrontFace";
import { LockMark } from "@/components/endings/LockMark";
import type { CollectedEnding } from "@/features/collectedEndings/records";

type CardBackgroundProps = CollectedEnding["endingCard"] & {
  isCollected: boolean;
  width: number;
  height: number;
};

/**
 * The marks have fixed sizes and don't scale with the cell.
 */
const RARITY = { width: 85.5, height: 57 };
/**
 * The height is derived from the width to keep the proportions: 37 * 150 / 92 is about 60.3.
 */
const RANK = { width: 37, height: (37 * 150) / 92 };

const cardBackgroundStyles = StyleSheet.create({ rank: { position: "absolute", top: 0, right: 8.5 } });

/** The image with its rarity and rank. */
function CardBackground({
  isCollected,
  endingImageUrl,
  blurredEndingImageUrl,
  rarityImageUrl,
  clearRankingImageUrl,
  width,
  height,
}: CardBackgroundProps) {
  // There is no fallback from one image to the other, so a collected ending without its own image
  // doesn't show the blurred one.
  const imageUrl = isCollected ? endingImageUrl : blurredEndingImageUrl;
  // Without a picture the rarity and rank are left out as well, and the background colour of the
  // cell shows instead.
  if (!imageUrl) return null;
  return (
    <>
      <Image uri={imageUrl} width={width} height={height} />
      {rarityImageUrl ? (
        <View style={layout.absoluteTopLeft}>
          <Image uri={rarityImageUrl} {...RARITY} />
        </View>
      ) : null}
      {clearRankingImageUrl ? (
        <View style={cardBackgroundStyles.rank}>
          <Image uri={clearRankingImageUrl} {...RANK} />
        </View>
      ) : null}
    </>
  );
}

type Props = { ending: CollectedEnding; itemWidth: number; onPress: () => void };

/**
 * Width divided by height, so the height is found by dividing the width by it.
 */
const ASPECT_RATIO = 167 / 244;
/**
 * Also sets where the stats sit: 47 + 10 puts them 57 from the bottom, clear of the name strip.
 */
const NAME_HEIGHT = 47;

/**
 * The lock covers the whole cell, so it has pointerEvents none to let presses through. The hidden
 * overflow clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  cell: { borderRadius: 12, overflow: "hidden" },
  lock: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  stats: {
    position: "absolute",
    left: 8,
    right: 8,
    bottom: NAME_HEIGHT + 10,
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 6,
  },
  name: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: NAME_HEIGHT,
    justifyContent: "center",
    paddingHorizontal: 10,
    backgroundColor: "rgba(0, 0, 0, 0.7)",
  },
});

/** An ending that isn't collected yet is blurred and has a lock. */
export function ChatCollectedEndingsListItem({ ending, itemWidth, onPress }: Props) {
  const { colors } = useColors();
  const { name, isCollected, endingCard } = ending;
  // Stats can be missing from a card, and the default keeps the length check below from failing.
  const { stats = [] } = endingCard;
  // Rounded to a whole number: a width of 180 gives 180 * 244 / 167, which is about 262.99 and
  // becomes 263.
  const height = Math.round(itemWidth / ASPECT_RATIO);
  return (
    <Pressable
      role="button"
      accessibilityLabel={isCollected ? name : `${name}, 아직 모으지 못한 엔딩`}
      pressedEffect
      onPress={onPress}
      style={[styles.cell, { width: itemWidth, height, backgroundColor: colors.primaryForeground }]}
    >
      <CardBackground {...endingCard} isCollected={isCollected} width={itemWidth} height={height} />
      {!isCollected && (
        <View style={[layout.absoluteFill, styles.lock]}>
          <LockMark />
        </View>
      )}
      {isCollected && stats.length > 0 && (
        <View style={styles.stats}>
          {stats.map((stat, index) => (
            <StatBadge key={`${stat.iconUrl}-${index}`} stat={stat} />
          ))}
        </View>
      )}
      <View style={styles.name}>
        <Typo size="sm" leading="none" weight="medium" fontColor="whiteAllMode" numberOfLines={1}>
          {name}
        </Typo>
      </View>
    </Pressable>
  );
}

/**
 * Used both to compute the cell width and as the gap of the grid, so the lists that import it stay
 * in step.
 */
export const GAP = 8;
export const PADDING_TOP = 20;
