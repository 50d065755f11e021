/*
 * Connects the paged query for liked images to the grid and renders each one as a plain image
 * tile.
 */
import { useInfiniteMyGeneratedImages } from "@/features/imageGeneration/queries";
import type { MyGeneratedImage } from "@/features/imageGeneration/records";
import { ImageGenerationLikedLibraryItem } from "./ImageGenerationLikedLibraryItem";
import { ImageLibraryGrid } from "./ImageLibraryGrid";

type Props = { onPressItem: (image: MyGeneratedImage) => void; onPressCreate: () => void };

export function ImageGenerationLikedLibraryList({ onPressItem, onPressCreate }: Props) {
  // The filter is part of the query, so the tab does no filtering of its own and an empty result
  // means no likes.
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
