/*
 * Draws the picture of an ending at the size the caller gives and lays the rarity and rank images
 * over its top corners. Each mark appears only if its URL is present.
 */
import { StyleSheet, View } from "react-native";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import type { CollectedEnding } from "@/features/collectedEndings/records";

type Props = CollectedEnding["endingCard"] & { isCollected: boolean; width: number; height: number };

const RARITY = { width: 85.5, height: 57 };
/**
 * Scales the height with the width: 37 * 150 / 92 is about 60.3.
 */
const RANK = { width: 37, height: (37 * 150) / 92 };

const styles = StyleSheet.create({ rank: { position: "absolute", top: 0, right: 8.5 } });

/** The picture of an ending with its marks. Without a picture there are none. */
export function CardBackground({
  isCollected,
  endingImageUrl,
  blurredEndingImageUrl,
  rarityImageUrl,
  clearRankingImageUrl,
  width,
  height,
}: Props) {
  // Only the image for the current state is considered. If it is missing, the other isn't used and
  // nothing is drawn.
  const picture = isCollected ? endingImageUrl : blurredEndingImageUrl;
  if (!picture) return null;
  return (
    <>
      <Image uri={picture} width={width} height={height} />
      {rarityImageUrl ? (
        <View style={layout.absoluteTopLeft}>
          <Image uri={rarityImageUrl} {...RARITY} />
        </View>
      ) : null}
      {clearRankingImageUrl ? (
        <View style={styles.rank}>
          <Image uri={clearRankingImageUrl} {...RANK} />
        </View>
      ) : null}
    </>
  );
}
