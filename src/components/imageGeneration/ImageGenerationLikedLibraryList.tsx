/*
 * Shows the images the user has liked, one tile per image rather than per job. The query is
 * restricted to liked images and its result goes straight to the grid, which handles loading,
 * failure, the empty case and paging. A press passes the image record on unchanged.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import { useInfiniteMyGeneratedImages } from "@/features/imageGeneration/queries";
import type { MyGeneratedImage } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/imageUrls";
import { ImageLibraryGrid, useCellSize } from "./ImageLibraryGrid";

/**
 * Used for both the pressable and the image, so that the accent background doesn't show past the
 * image's rounded corners.
 */
const RADIUS = 12;

type ImageGenerationLikedLibraryItemProps = {
  image: MyGeneratedImage;
  onPressItem: (image: MyGeneratedImage) => void;
};

function ImageGenerationLikedLibraryItem({ image, onPressItem }: ImageGenerationLikedLibraryItemProps) {
  const { colors } = useColors();
  // Both the drawn size and the size asked of `getScaledImageUrl`, so the URL matches the cell.
  const side = useCellSize();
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

type ImageGenerationLikedLibraryListProps = {
  onPressItem: (image: MyGeneratedImage) => void;
  onPressCreate: () => void;
};

export function ImageGenerationLikedLibraryList({
  onPressItem,
  onPressCreate,
}: ImageGenerationLikedLibraryListProps) {
  // No status is checked here, unlike in the list of jobs: each item is a single image with its
  // own `_id`, which also serves as the grid key.
  const list = useInfiniteMyGeneratedImages({ isLiked: true });
  return (
    <ImageLibraryGrid
      type="like"
      list={list}
      getKey={({ _id }) => _id}
      onPressCreate={onPressCreate}
      renderItem={(image) => <ImageGenerationLikedLibraryItem image={image} onPressItem={onPressItem} />}
    />
  );
}
