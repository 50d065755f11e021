/*
 * Lays out the front of an ending card as layers: the ending's image, the rarity and rank images,
 * a row of stat badges and the card count. Positions come from the geometry module, which
 * getCardPicture also uses, so that the saved picture matches the screen. When a caller wants to
 * save the card, it fixes the badge text size through statSize and collects the laid-out widths
 * through onStatWidth.
 */
import Layers from "lucide-react-native/icons/layers";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { StatIcon } from "@/components/endings/StatIcon";
import type { EndingStat } from "@/features/collectedEndings/records";
import {
  BADGE_BETWEEN_GAP,
  BADGE_HEIGHT,
  BADGE_POSITION,
  CARD_ASPECT_RATIO,
  CARD_RADIUS,
  type CardFace,
  getRankFrame,
  getRarityFrame,
  MAX_VISIBLE_STATS,
} from "./geometry";

/**
 * The paddings and gap here are repeated as plain numbers in getCardPicture: 10 of padding, 15 of
 * icon and 4 of gap put the text 29 from the badge's left edge.
 */
const statBadgeStyles = StyleSheet.create({
  badge: {
    height: BADGE_HEIGHT,
    paddingHorizontal: 10,
    gap: 4,
    borderRadius: BADGE_HEIGHT / 2,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: "rgba(26, 25, 24, 0.6)",
  },
});

/**
 * A fontSize of 13 also sets the line height to 15.6. Without one, or with 0, the text keeps the
 * "xs" size of Typo.
 */
type StatBadgeProps = { stat: EndingStat; fontSize?: number; onWidth?: (width: number) => void };

/** A story parameter's value when the ending was reached. */
export const StatBadge = ({ stat: { iconUrl, colorHexCode, value }, fontSize, onWidth }: StatBadgeProps) => (
  <View style={statBadgeStyles.badge} onLayout={({ nativeEvent }) => onWidth?.(nativeEvent.layout.width)}>
    <StatIcon iconUrl={iconUrl} color={colorHexCode} containerSize={15} iconSize={8} />
    <Typo
      size="xs"
      leading="none"
      weight="medium"
      fontColor="whiteAllMode"
      style={fontSize ? { fontSize, lineHeight: fontSize * 1.2 } : undefined}
    >
      {value}
    </Typo>
  </View>
);

const countBadgeStyles = StyleSheet.create({
  badge: {
    position: "absolute",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: "#1A191899",
  },
});

/**
 * Offsets from the card's edges. The right one counts only while left is undefined.
 */
type CountBadgeProps = { count: number; bottom?: number; left?: number; right?: number };

/** The number of an epilogue's cards. */
const EndingCardCountBadge = ({ count, bottom = 20, left, right = 16 }: CountBadgeProps) => (
  <View
    aria-label={`카드 ${count}장`}
    style={[countBadgeStyles.badge, { bottom }, left === undefined ? { right } : { left }]}
  >
    <ThemedIcon width={16} color="whiteAllMode">
      <Layers />
    </ThemedIcon>
    <Typo size="xs" leading="none" weight="medium" fontColor="whiteAllMode">
      {count}
    </Typo>
  </View>
);

/**
 * The hidden overflow cuts the images off at the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: CARD_RADIUS, overflow: "hidden" },
  frame: { position: "absolute" },
  badges: { position: "absolute", flexDirection: "row", gap: BADGE_BETWEEN_GAP },
});

/**
 * getRarityFrame returns the same shape, so one type serves both images.
 */
type Frame = ReturnType<typeof getRankFrame>;

const CardImage = ({ uri, frame: { x, y, width, height } }: { uri: string; frame: Frame }) => (
  <View style={[styles.frame, { left: x, top: y }]}>
    <Image uri={uri} width={width} height={height} />
  </View>
);

/**
 * Each part of the face is optional, and a part without its image or data is left out.
 */
type Props = CardFace & {
  /**
   * By default this follows from the width: 335 gives 335 / (67 / 98) = 490.
   */
  height?: number;
  /**
   * Should equal the size used in the saved picture, or the measured widths won't fit the text
   * drawn there.
   */
  statSize?: number;
  /** Called with the width of each badge after layout. */
  onStatWidth?: (index: number, width: number) => void;
};

/** The front of an ending card. */
export function EndingCardFrontFace({
  imageUrl,
  width,
  height = width / CARD_ASPECT_RATIO,
  endingCardCount = {},
  rarity,
  rank,
  statBadge,
  statSize,
  onStatWidth,
}: Props) {
  // Splits the number from its offsets, which go on to the badge. Undefined offsets fall back to
  // the badge's own defaults, and a count of 0 or 1 shows no badge.
  const { value: count = 0, ...countPosition } = endingCardCount;
  // An empty list renders no row at all. Stats beyond MAX_VISIBLE_STATS are cut off, so
  // onStatWidth reports just the indexes 0 and 1.
  const { stats = [], bottom = BADGE_POSITION.bottom, left = BADGE_POSITION.left } = statBadge ?? {};
  return (
    <View style={[styles.card, { width, height }]}>
      <Image uri={imageUrl} width={width} height={height} />
      {rarity?.imageUrl ? (
        <CardImage uri={rarity.imageUrl} frame={getRarityFrame(rarity.width ?? 0)} />
      ) : null}
      {rank?.imageUrl ? <CardImage uri={rank.imageUrl} frame={getRankFrame(rank.width ?? 0, width)} /> : null}
      {stats.length > 0 && (
        <View style={[styles.badges, { bottom, left }]}>
          {stats.slice(0, MAX_VISIBLE_STATS).map((stat, index) => (
            <StatBadge
              key={index}
              stat={stat}
              fontSize={statSize}
              onWidth={(badgeWidth) => onStatWidth?.(index, badgeWidth)}
            />
          ))}
        </View>
      )}
      {count > 1 && <EndingCardCountBadge count={count} {...countPosition} />}
    </View>
  );
}
