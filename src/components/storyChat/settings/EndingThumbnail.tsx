/*
 * Draws one ending as a square card that can be pressed. Whether the ending is collected decides
 * three things together: which picture is loaded, what a screen reader says and whether the lock
 * lies on top.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { LockMark } from "@/components/endings/LockMark";
import type { CollectedEnding } from "@/features/collectedEndings/records";

/**
 * Sizes both the frame and the picture in it, so the two stay equal when it changes.
 */
const SIDE = 100;

/**
 * The frame clips the picture and the rarity mark to its round corners. The cover takes no
 * touches, so a press on the lock still reaches the card below it.
 */
const styles = StyleSheet.create({
  frame: { width: SIDE, height: SIDE, borderRadius: 12, overflow: "hidden" },
  cover: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});

type Props = { ending: CollectedEnding; onPress: () => void };

/** An ending's card; one that isn't reached yet is blurred under a lock. */
export function EndingThumbnail({ ending: { isCollected, name, endingCard }, onPress }: Props) {
  const { colors } = useColors();
  // A card without a picture for its state can't be pressed, though its frame keeps its size and
  // background.
  const picture = isCollected ? endingCard.endingImageUrl : endingCard.blurredEndingImageUrl;
  return (
    <Pressable
      role="button"
      accessibilityLabel={isCollected ? name : `${name}, 아직 모으지 못한 엔딩`}
      disabled={!picture}
      onPress={onPress}
      style={[styles.frame, { backgroundColor: colors.card }]}
    >
      <Image uri={picture} width={SIDE} height={SIDE} />
      {endingCard.rarityImageUrl ? (
        <View style={layout.absoluteTopLeft}>
          <Image uri={endingCard.rarityImageUrl} width={55.5} height={37} />
        </View>
      ) : null}
      {isCollected ? null : (
        <View style={[layout.absoluteFill, styles.cover]}>
          <LockMark />
        </View>
      )}
    </Pressable>
  );
}
