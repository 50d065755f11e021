import type { GeneratedImage, ImageGenerationResult } from "@/features/imageGeneration/records";

/** What can be done with a picture that is shown. */
export type ResultActions = {
  onLikeImage?: (generationId: string, image: GeneratedImage) => void;
  onDownloadImage?: (image: GeneratedImage) => void;
  onMoveToVariant?: (picture: {
    currentImage: GeneratedImage;
    imageGenerationResult: ImageGenerationResult;
  }) => void;
  onDeleteImage?: (generationId: string, image: GeneratedImage, imageCount: number) => void;
  /** Drops the shown job and what it was made from. */
  onRemoveCurrentImage?: () => void;
};
