/*
 * Lets the reader pick one of an answer's finished images from a grid of square tiles. A press on
 * a tile changes only the sheet's own selection; the caller hears of it when the button at the
 * bottom is pressed, and the sheet then closes. Each tile tracks its own loading and covers itself
 * with a skeleton until then.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { SkeletonWrapper } from "@/components/common/images/Skeleton";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM, layout } from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { CircleCheckbox } from "@/components/common/visuals/CircleMark";
import type { SituationImage } from "@/features/chat/records";
import { CachedImage } from "@/platform/CachedImage";

type SituationImageLibraryItemProps = {
  image: SituationImage;
  selectedImage?: SituationImage;
  /**
   * The sheet passes its state setter here, so a press on a tile selects without confirming.
   */
  onPressImage: (image: SituationImage) => void;
  accessibilityLabel?: string;
};

const SIDE_PADDING = 16;
const TILE_GAP = 10;
const RADIUS = 12;

/**
 * The mark covers the whole tile, so it must let presses through to the Pressable beneath it.
 */
const tileStyles = StyleSheet.create({
  tile: { borderRadius: RADIUS, overflow: "hidden" },
  mark: { borderRadius: RADIUS, borderWidth: 1, alignItems: "flex-end", padding: 7, pointerEvents: "none" },
});

/** A selectable image; two fill the width of the window. */
function SituationImageLibraryItem({
  image,
  selectedImage,
  onPressImage,
  accessibilityLabel,
}: SituationImageLibraryItemProps) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  // Starts true, so the skeleton covers the tile from the first render until the image reports the
  // end of its loading.
  const [isLoading, setIsLoading] = useState(true);
  // Compares ids, not objects, so the same image still counts as selected when it comes in a new
  // object.
  const isSelected = selectedImage?.imageId === image.imageId;
  // Takes off both side paddings and the gap, then halves the rest. For a width of 390: (390 - 32
  // - 10) / 2 = 174, and two tiles with their gap fill the 358 inside the padding.
  const side = (width - 2 * SIDE_PADDING - TILE_GAP) / 2;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={accessibilityLabel}
      onPress={() => onPressImage(image)}
      style={[tileStyles.tile, { width: side, height: side, backgroundColor: colors.card }]}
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
        <View aria-hidden style={[layout.absoluteFill, tileStyles.mark, { borderColor: colors.brand }]}>
          <CircleCheckbox checked size="medium" />
        </View>
      )}
    </Pressable>
  );
}

type SituationImageGalleryBottomSheetProps = {
  successImages: SituationImage[];
  /** Selected at first. A failed image has no tile. */
  currentImage?: SituationImage;
  /**
   * Called by the confirming button, not by a press on a tile.
   */
  onPressImage: (image: SituationImage) => void;
};

/**
 * Without growth the list is as tall as its tiles, up to 500; beyond that it scrolls and the
 * button below stays in view.
 */
const listStyles = StyleSheet.create({
  list: { maxHeight: 500, flexGrow: 0 },
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: TILE_GAP },
});

/** Selects which image an answer shows. */
export function SituationImageGalleryBottomSheet({
  successImages,
  currentImage,
  onPressImage,
}: SituationImageGalleryBottomSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  // `currentImage` is read on the first render only. A later change of the prop does not move the
  // reader's selection.
  const [selectedImage, setSelectedImage] = useState(currentImage);

  function confirm() {
    // With nothing selected the sheet just closes. Without a press on a tile, the image selected
    // at first is handed back.
    if (selectedImage) onPressImage(selectedImage);
    void hide();
  }

  return (
    <VStack gap={20} ph={SIDE_PADDING} pt={32} pb={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}>
      <Typo size="lg" weight="semibold" accessibilityRole="header">
        상황별 이미지
      </Typo>
      <ScrollView
        role="radiogroup"
        style={listStyles.list}
        contentContainerStyle={listStyles.tiles}
        showsVerticalScrollIndicator={false}
      >
        {successImages.map((image, index) => (
          <SituationImageLibraryItem
            key={image.imageId ?? index}
            image={image}
            accessibilityLabel={`${index + 1}번째 이미지`}
            selectedImage={selectedImage}
            onPressImage={setSelectedImage}
          />
        ))}
      </ScrollView>
      <Button label="선택" onPress={confirm} />
    </VStack>
  );
}
