import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { CircleCheckbox } from "@/components/common/visuals/CircleCheckbox";
import type { ImageStyle } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/getBlurImageUrl";

type Props = {
  imageStyle: ImageStyle;
  imageSize: number;
  isSelected: boolean;
  onPressImageStyle: (styleId: string) => void;
};

const styles = StyleSheet.create({
  item: { gap: 6 },
  mark: { position: "absolute", top: 8, right: 9 },
});

export function ImageStyleOptionItem({ imageStyle, imageSize, isSelected, onPressImageStyle }: Props) {
  const { styleId, name, thumbnailImageUrl } = imageStyle;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={name}
      onPress={() => onPressImageStyle(styleId)}
      style={[styles.item, { width: imageSize }]}
    >
      <Image
        uri={getScaledImageUrl(thumbnailImageUrl, imageSize)}
        width={imageSize}
        height={imageSize}
        borderRadius={12}
        borderWidth={isSelected ? 1 : 0}
        borderColor="brand"
      />
      {isSelected && (
        <View aria-hidden style={[styles.mark, { pointerEvents: "none" }]}>
          <CircleCheckbox checked />
        </View>
      )}
      <Typo size="xs" leading="none" textAlign="center" numberOfLines={1}>
        {name}
      </Typo>
    </Pressable>
  );
}
