/*
 * Takes one source image from the picker to the server: the picked file is checked for size and
 * type, uploaded under a loading overlay, and its address passed to `onSuccess`. A refused file or
 * a thrown error ends in a toast, so a caller learns of success through that callback alone.
 */
import { useSingleImageCropPicker } from "@/components/common/images/imagePickers";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { UploadServiceType } from "@/services/imageUpload";

/**
 * In bytes: 5,242,880. The check uses `>`, so a file of exactly this size still passes.
 */
const MAX_IMAGE_SIZE = 5 * 1024 * 1024;
/** Re-encoding may increase a photo's size. This keeps it well below the limit. */
const MAX_IMAGE_SIDE = 2048;
const IMAGE_MIME_LIST = ["image/jpeg", "image/png", "image/jpg", "image/webp", "image/gif"];
const IMAGE_ERROR_MESSAGE = {
  INVALID_MIME: "이미지 첨부는 jpeg, jpg, png, webp, gif 형식만 가능합니다",
  INVALID_SIZE: "첨부할 수 있는 이미지의 최대 용량은 5MB입니다",
};

/** Returns a function that lets the user pick and upload a source image. */
export function useOriginImageUpload() {
  const { pickImage } = useSingleImageCropPicker();
  const upload = useUploadImage({ serviceType: UploadServiceType.IMAGE_VARIATION });
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();

  return async ({ onSuccess }: { onSuccess?: (url: string) => void }) => {
    try {
      const picked = await pickImage({ within: { width: MAX_IMAGE_SIDE, height: MAX_IMAGE_SIDE } });
      if (!picked) return;
      if (picked.size > MAX_IMAGE_SIZE) return toast({ title: IMAGE_ERROR_MESSAGE.INVALID_SIZE });
      if (!IMAGE_MIME_LIST.includes(picked.mime)) return toast({ title: IMAGE_ERROR_MESSAGE.INVALID_MIME });
      void LoadingOverlayView.show({});
      // The inner `try` covers just the upload, so its `finally` takes the overlay down before the
      // outer `catch` reports an error.
      try {
        const url = await upload(picked.data);
        if (url) onSuccess?.(url);
      } finally {
        void LoadingOverlayView.hide();
      }
    } catch (error) {
      handleErrorWithToast(error);
    }
  };
}
