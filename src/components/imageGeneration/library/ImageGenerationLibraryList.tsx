/*
 * Connects the paged query for the user's generation jobs to the grid and renders each job as a
 * tile that follows its own progress.
 */
import { useInfiniteMyImageGenerations } from "@/features/imageGeneration/queries";
import type { ImageGenerationSummary } from "@/features/imageGeneration/records";
import { ImageGenerationLibraryItem } from "./ImageGenerationLibraryItem";
import { ImageLibraryGrid } from "./ImageLibraryGrid";

type Props = {
  onPressItem: (image: ImageGenerationSummary) => void;
  onPressCreate: () => void;
  screenName: string;
};

/**
 * `screenName` isn't used here; it is passed down to the polling in each tile. The generation id
 * is the key, so a tile keeps its polling state when the list grows.
 */
export function ImageGenerationLibraryList({ onPressItem, onPressCreate, screenName }: Props) {
  const list = useInfiniteMyImageGenerations();
  return (
    <ImageLibraryGrid
      type="library"
      list={list}
      getKey={({ generationId }) => generationId}
      onPressCreate={onPressCreate}
      renderItem={(image) => (
        <ImageGenerationLibraryItem initialImage={image} onPressItem={onPressItem} screenName={screenName} />
      )}
    />
  );
}
