/*
 * Builds the like, download and delete handlers for generated images, each logging an analytics
 * event before it acts. Deleting goes through a dialog first: the mutation starts from the primary
 * button, and its success callback tells the caller when no image is left.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { useImageDownload } from "@/features/chat/useImageDownload";
import { useDeleteGeneratedImage, usePatchGeneratedImageLike } from "@/features/imageGeneration/mutations";
import type { GeneratedImage, ImageGenerationResult } from "@/features/imageGeneration/records";
import { Analytics } from "@/services/analytics/Analytics";

/** Actions on a generated image. */
export type ResultActions = {
  onLikeImage?: (generationId: string, image: GeneratedImage) => void;
  onDownloadImage?: (image: GeneratedImage) => void;
  onMoveToVariant?: (picture: {
    currentImage: GeneratedImage;
    imageGenerationResult: ImageGenerationResult;
  }) => void;
  onDeleteImage?: (generationId: string, image: GeneratedImage, imageCount: number) => void;
  /** Resets the variation tab. */
  onRemoveCurrentImage?: () => void;
};

type Options = {
  /** The first tab is selected. */
  isNew: boolean;
  /** Called when the last image of the job has been deleted. */
  onEmptied: () => void;
};

/** The actions that both tabs share. */
export function useResultActions({ isNew, onEmptied }: Options) {
  const { downloadImage } = useImageDownload();
  const { mutate: like } = usePatchGeneratedImageLike();
  const { mutate: remove } = useDeleteGeneratedImage();
  // `more` is spread before `is_new` and `service_detail`, so extra properties can't replace those
  // two.
  const log = (name: string, imageId: string, more = {}) =>
    Analytics.logEvent(name, {
      feature_name: "image_create",
      img_id: imageId,
      ...more,
      is_new: isNew,
      service_detail: "",
    });

  // `satisfies` checks the handlers against the type but keeps the inferred one, so callers see
  // these three as present rather than optional.
  return {
    onLikeImage(generationId, { imageId, isLiked }) {
      // `isLiked` is the state before the press: for a liked image it is true, which logs a cancel
      // and sends false to the mutation.
      log("click_like_btn", imageId, { is_cancel: isLiked });
      like({ generationId, imageId, isLiked: !isLiked });
    },
    onDownloadImage({ imageId, imageUrl }) {
      log("click_download_btn", imageId);
      void downloadImage(imageUrl, "png");
    },
    onDeleteImage(generationId, { imageId }, imageCount) {
      log("click_delete_btn", imageId);
      void Dialog.show({
        title: "이미지를 삭제하시겠어요?",
        description: "삭제된 이미지는 다시 복구할 수 없어요",
        primaryActionLabel: "삭제",
        secondaryActionLabel: "취소",
        onPressPrimaryAction() {
          log("click_delete_confirm_btn", imageId);
          remove({
            generationId,
            imageId,
            imageCount,
            // `imageCount` still includes the image being deleted: 1 means the job is now empty,
            // while with 3 nothing more happens.
            onSuccess: () => imageCount <= 1 && onEmptied(),
          });
        },
      });
    },
  } satisfies ResultActions;
}
