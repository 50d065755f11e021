/*
 * Draws one liked image as a pressable square tile. The image already exists, so there is no
 * status to follow and the record is passed on as received.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import type { MyGeneratedImage } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/getBlurImageUrl";
import { useCellSide } from "./useCellSide";

const RADIUS = 12;

/**
 * The callback gets the whole record, not just its URL.
 */
type Props = { image: MyGeneratedImage; onPressItem: (image: MyGeneratedImage) => void };

export function ImageGenerationLikedLibraryItem({ image, onPressItem }: Props) {
  const { colors } = useColors();
  // Used for the requested scale as well as the drawn size; changing one without the other would
  // blur the image or load more than is shown.
  const side = useCellSide();
  return (
    <Pressable
      role="button"
      aria-label="좋아요한 이미지"
      onPress={() => onPressItem(image)}
      style={{ borderRadius: RADIUS, backgroundColor: colors.accent }}
    >
      <Image
        uri={getScaledImageUrl(image.imageUrl, side)}
        width={side}
        height={side}
        borderRadius={RADIUS}
        borderWidth={1}
      />
    </Pressable>
  );
}
