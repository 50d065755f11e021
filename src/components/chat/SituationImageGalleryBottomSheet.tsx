/*
 * Shows an answer's pictures as a radio group in a bottom sheet and reports the choice when it is
 * confirmed. A tap on a tile changes only the selection held here; the caller hears of it through
 * onPressImage once the button is pressed, and then the sheet hides. Closing the sheet in another
 * way leaves the caller's picture as it was.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM } from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { SituationImage } from "@/features/chat/records";
import { SIDE_PADDING, SituationImageLibraryItem, TILE_GAP } from "./SituationImageLibraryItem";

type Props = {
  successImages: SituationImage[];
  /** Chosen at first. It may be a failed one, which has no tile. */
  currentImage?: SituationImage;
  onPressImage: (image: SituationImage) => void;
};

const styles = StyleSheet.create({
  list: { maxHeight: 500, flexGrow: 0 },
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: TILE_GAP },
});

/** Lets the reader choose which of an answer's pictures it shows. */
export function SituationImageGalleryBottomSheet({ successImages, currentImage, onPressImage }: Props) {
  const { hide } = useCustomScreenTrueSheet();
  // currentImage is only the initial value: a later change of the prop doesn't move the selection
  // while the sheet stays mounted.
  const [selectedImage, setSelectedImage] = useState(currentImage);

  // Without a selection the button just closes the sheet. Hiding isn't awaited, so the caller is
  // told before the sheet has gone.
  function confirm() {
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
        style={styles.list}
        contentContainerStyle={styles.tiles}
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
