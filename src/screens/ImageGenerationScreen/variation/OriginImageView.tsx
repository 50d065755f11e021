/*
 * Previews the source image cropped to the chosen ratio, with a remove button over its lower edge
 * and a small bordered thumbnail below. The ratio goes through `useImageSizeByRatio` for the
 * measurements, and removal is left to the parent's callback.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CommonImage } from "@/components/common/images/CommonImage";
import { Image } from "@/components/common/images/Image";
import { getColorWithOpacity } from "@/components/common/visuals/getColorWithOpacity";
import type { ImageRatio } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/getBlurImageUrl";
import { useImageSizeByRatio } from "../result/useImageSizeByRatio";

type Props = { imageUrl: string; ratio: ImageRatio; onRemoveCurrentImage: () => void };

/**
 * Serves both as the scale asked of `getScaledImageUrl` and as the drawn width and height, so the
 * thumbnail's request and its size change together.
 */
const SMALL = 40;

/**
 * `place` stretches across the whole frame to centre the button. With `box-none` its empty sides
 * let touches through, while the button inside still receives them.
 */
const styles = StyleSheet.create({
  frame: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  place: {
    position: "absolute",
    right: 0,
    bottom: 20,
    left: 0,
    alignItems: "center",
    pointerEvents: "box-none",
  },
  remove: { padding: 10, borderRadius: 12, overflow: "hidden" },
});

/** The picture that is to be varied, in the shape that the variations will have. */
export function OriginImageView({ imageUrl, ratio, onRemoveCurrentImage }: Props) {
  const { colors } = useColors();
  // `imageFullWidth` is used for both sides of the frame, making it a square in which the picture
  // is centred. `imageSize` shapes the picture itself, and `cover` crops whatever doesn't fit that
  // shape.
  const { imageFullWidth, imageSize } = useImageSizeByRatio(ratio);
  return (
    <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={20}>
      <View style={[styles.frame, { width: imageFullWidth, height: imageFullWidth }]}>
        <CommonImage
          uri={imageUrl}
          {...imageSize}
          resizeMode="cover"
          borderRadius={16}
          accessibilityLabel="변형할 이미지"
        />
        <View style={styles.place}>
          <View style={[styles.remove, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}>
            <ThemedIcon.Pressable
              role="button"
              aria-label="원본 이미지 빼기"
              hitSlop={10}
              width={20}
              color="whiteAllMode"
              onPress={onRemoveCurrentImage}
            >
              <X />
            </ThemedIcon.Pressable>
          </View>
        </View>
      </View>
      <Image
        uri={getScaledImageUrl(imageUrl, SMALL)}
        width={SMALL}
        height={SMALL}
        borderRadius={8}
        borderWidth={1}
        borderColor="brand"
      />
    </VStack>
  );
}
