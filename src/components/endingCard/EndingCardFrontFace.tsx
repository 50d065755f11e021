import { StyleSheet, View } from "react-native";
import { Image } from "@/components/common/images/Image";
import type { CardFace } from "./CardFace";
import { EndingCardCountBadge } from "./EndingCardCountBadge";
import {
  BADGE_BETWEEN_GAP,
  BADGE_PLACE,
  CARD_ASPECT_RATIO,
  CORNER,
  getRankPlace,
  getRarityPlace,
  MAX_VISIBLE_STATS,
} from "./geometry";
import { StatBadge } from "./StatBadge";

const styles = StyleSheet.create({
  card: { borderRadius: CORNER, overflow: "hidden" },
  place: { position: "absolute" },
  badges: { position: "absolute", flexDirection: "row", gap: BADGE_BETWEEN_GAP },
});

type Place = ReturnType<typeof getRankPlace>;

const Mark = ({ uri, place: { x, y, width, height } }: { uri: string; place: Place }) => (
  <View style={[styles.place, { left: x, top: y }]}>
    <Image uri={uri} width={width} height={height} />
  </View>
);

type Props = CardFace & {
  height?: number;
  statSize?: number;
  /** Tells how wide each badge is. */
  onStatWidth?: (index: number, width: number) => void;
};

/** The front of an ending card, as lists and grids show it. */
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
  const { value: count = 0, ...countPlace } = endingCardCount;
  const { stats = [], bottom = BADGE_PLACE.bottom, left = BADGE_PLACE.left } = statBadge ?? {};
  return (
    <View style={[styles.card, { width, height }]}>
      <Image uri={imageUrl} width={width} height={height} />
      {rarity?.imageUrl ? <Mark uri={rarity.imageUrl} place={getRarityPlace(rarity.width ?? 0)} /> : null}
      {rank?.imageUrl ? <Mark uri={rank.imageUrl} place={getRankPlace(rank.width ?? 0, width)} /> : null}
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
      {count > 1 && <EndingCardCountBadge count={count} {...countPlace} />}
    </View>
  );
}
