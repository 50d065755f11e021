import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import type { GeneratedImage } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/getBlurImageUrl";

type Props = {
  image: GeneratedImage;
  index: number;
  isSelected: boolean;
  onPressItem: (index: number) => void;
};

const SIDE = 40;

const styles = StyleSheet.create({
  item: { alignItems: "center", justifyContent: "center" },
  failed: { width: SIDE, height: SIDE, borderRadius: 8 },
  frame: { width: SIDE + 2, height: SIDE + 2, borderRadius: 9 },
});

/** Chooses which picture of a job is shown large. */
export function ImageItem({ image, index, isSelected, onPressItem }: Props) {
  const { colors } = useColors();
  const hasFailed = image.status === "failed";
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      aria-label={hasFailed ? `${index + 1}번째 이미지, 실패` : `${index + 1}번째 이미지`}
      hitSlop={3}
      onPress={() => onPressItem(index)}
      style={[
        styles.item,
        hasFailed ? [styles.failed, { backgroundColor: colors.accent }] : styles.frame,
        isSelected && { borderWidth: 1, borderColor: colors.brand },
      ]}
    >
      {!hasFailed && (
        <Image uri={getScaledImageUrl(image.imageUrl, SIDE)} width={SIDE} height={SIDE} borderRadius={8} />
      )}
    </Pressable>
  );
}
