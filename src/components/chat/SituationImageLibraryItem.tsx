/*
 * Draws one selectable square picture of the gallery and exports the spacing that the gallery lays
 * its tiles out with. The tile holds no selection of its own: it compares its image with the
 * selected one and hands taps to the parent. Its only state is whether the picture is still
 * loading, during which a skeleton covers it.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { SkeletonWrapper } from "@/components/common/images/Skeleton";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { CircleCheckbox } from "@/components/common/visuals/CircleMark";
import type { SituationImage } from "@/features/chat/records";
import { CachedImage } from "@/platform/CachedImage";

type Props = {
  image: SituationImage;
  selectedImage?: SituationImage;
  onPressImage: (image: SituationImage) => void;
  accessibilityLabel?: string;
};

/**
 * The gallery pads its sides with this value and the tile width is computed from it, so both have
 * to use the same constant. The same holds for TILE_GAP.
 */
export const SIDE_PADDING = 16;
export const TILE_GAP = 10;
const RADIUS = 12;

const styles = StyleSheet.create({
  tile: { borderRadius: RADIUS, overflow: "hidden" },
  mark: { borderRadius: RADIUS, borderWidth: 1, alignItems: "flex-end", padding: 7, pointerEvents: "none" },
});

/** A square picture that can be chosen. Two of them fill the window's width. */
export function SituationImageLibraryItem({ image, selectedImage, onPressImage, accessibilityLabel }: Props) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  // Set to false once and never back to true. A tile that is to show another picture needs a new
  // key to get its skeleton again.
  const [isLoading, setIsLoading] = useState(true);
  // Compares ids and not objects, so a selection that comes from another copy of the same record
  // still matches.
  const isSelected = selectedImage?.imageId === image.imageId;
  // In a window 390 wide, 390 - 32 - 10 leaves 348, so each tile is 174 wide. A larger share would
  // make the second tile wrap to the next row.
  const side = (width - 2 * SIDE_PADDING - TILE_GAP) / 2;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={accessibilityLabel}
      onPress={() => onPressImage(image)}
      style={[styles.tile, { width: side, height: side, backgroundColor: colors.card }]}
    >
      <CachedImage
        uri={image.imageUrl ?? ""}
        style={layout.absoluteFill}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && (
        <View style={layout.absoluteFill}>
          <SkeletonWrapper layout={[{ width: side, height: side, borderRadius: RADIUS }]} />
        </View>
      )}
      {isSelected && (
        <View aria-hidden style={[layout.absoluteFill, styles.mark, { borderColor: colors.brand }]}>
          <CircleCheckbox checked size="medium" />
        </View>
      )}
    </Pressable>
  );
}
