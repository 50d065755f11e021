/*
 * Draws a locked ending: the blurred image at the back, the rarity image in the top left corner if
 * there is one, and a centred lock with an optional hint over both. It holds no state and takes no
 * animation value, so it can stand outside SnapCarousel.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { CARD_ASPECT_RATIO, CORNER, getRarityPlace } from "@/components/endingCard/geometry";
import { LockMark } from "@/components/endings/LockMark";
import type { Epilogue } from "@/features/collectedEndings/records";
import { RARITY_IMAGE_WIDTH } from "./carousel";

const styles = StyleSheet.create({
  card: { borderRadius: CORNER, overflow: "hidden" },
  cover: { alignItems: "center", justifyContent: "center", gap: 10 },
  hint: { maxWidth: 255, borderRadius: 8, paddingHorizontal: 12, paddingVertical: 8 },
});

/** An ending that isn't reached yet, with a hint. It never turns. */
export function UncollectedCarouselItem({ item, cardWidth }: { item: Epilogue; cardWidth: number }) {
  const { colors } = useColors();
  const { blurredEndingImageUrl, rarityImageUrl } = item.primaryEndingCard;
  // Follows from the width, so the locked card has the same proportions as the size computed in
  // getCarouselGeometry. With a ratio of 0.5, for example, a width of 300 would give a height of
  // 600.
  const height = cardWidth / CARD_ASPECT_RATIO;
  // Starts from the same RARITY_IMAGE_WIDTH that EpilogueCard passes to its card, so changing that
  // constant affects both kinds of card.
  const { width: rarityWidth, height: rarityHeight } = getRarityPlace(RARITY_IMAGE_WIDTH);
  return (
    <View style={[styles.card, { width: cardWidth, height, backgroundColor: colors.card }]}>
      <Image uri={blurredEndingImageUrl} width={cardWidth} height={height} />
      {rarityImageUrl ? (
        <View style={layout.absoluteTopLeft}>
          <Image uri={rarityImageUrl} width={rarityWidth} height={rarityHeight} />
        </View>
      ) : null}
      <View style={[layout.absoluteFill, styles.cover]}>
        <LockMark />
        {item.hint ? (
          <View style={[styles.hint, { backgroundColor: colors.primary }]}>
            <Typo size="sm" weight="medium" fontColor="primaryForeground" textAlign="center">
              {item.hint}
            </Typo>
          </View>
        ) : null}
      </View>
    </View>
  );
}
