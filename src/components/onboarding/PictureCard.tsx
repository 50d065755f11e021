/*
 * Provides a selectable picture card and the calculation of its size for a row of equal columns.
 * The card is controlled: `isSelected` sets the border, the mark and the accessibility state
 * together.
 */
import { PixelRatio, StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import { CircleMark, type CircleMarkProps } from "@/components/common/visuals/CircleMark";

type Props = {
  label: string;
  imageUrl?: string;
  isSelected: boolean;
  /**
   * "radio" suits a single choice, "checkbox" several; the card looks the same either way.
   */
  role: "radio" | "checkbox";
  markSize: CircleMarkProps["size"];
  width: number;
  height: number;
  onPress: () => void;
};

const styles = StyleSheet.create({ mark: { position: "absolute", top: 12, right: 12 } });

export const PictureCard = ({ label, imageUrl, isSelected, role, markSize, onPress, ...size }: Props) => (
  <Pressable role={role} aria-label={label} aria-checked={isSelected} pressedEffect onPress={onPress}>
    <Image
      {...size}
      uri={imageUrl}
      borderRadius={12}
      borderWidth={1}
      borderColor={isSelected ? "brandStroke" : "border"}
    />
    <View style={styles.mark}>
      <CircleMark checked={isSelected} size={markSize} />
    </View>
  </Pressable>
);

/**
 * Must match the gap of the row's style, or the cards won't fit the width they were calculated
 * for.
 */
const GAP = 8;

/** Cards with a ratio of 3:4 and gaps of 8, rounded to whole device pixels. */
export function getCardSize(rowWidth: number, columns: number) {
  const ratio = PixelRatio.get();
  // Rounds down, never up, so the cards and gaps together can't exceed the row.
  const toPixels = (length: number) => Math.floor(length * ratio) / ratio;
  const width = toPixels((rowWidth - GAP * (columns - 1)) / columns);
  // Based on the rounded width: 106 gives 141.33, which at a ratio of 2 becomes 141.
  return { width, height: toPixels((width * 4) / 3) };
}
