/*
 * Manages a form's list of uploaded photos. Adding runs from the picker through the count and size
 * checks to a parallel upload, and only then does the list grow. Deleting changes the list alone
 * and sends no request.
 */
import { useState } from "react";
import { useMultipleImagePicker } from "@/components/common/images/imagePickers";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { wait } from "@/lib/async";
import { NetworkError } from "@/services/http/errors";

export const MOST_IMAGES = 5;
const MOST_BYTES = 5 * 1024 * 1024;
const COVER_MS = 250;

type Options = {
  /** Uploads one photo, given as base64 text, and gives its address: "" when that failed. */
  postImage: (photo: { image: string }) => Promise<string>;
};

/** The photos of a form. Each is uploaded as soon as it is picked; the form sends their addresses. */
export function useUploadImages({ postImage }: Options) {
  const pickImages = useMultipleImagePicker();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [imageUrls, setImageUrls] = useState<string[]>([]);

  async function addImages() {
    // With 4 photos listed, the allowance is 1, and anything the picker returns beyond it is cut
    // off below.
    const allowance = MOST_IMAGES - imageUrls.length;
    const picked = await pickImages({ maxFiles: allowance });
    void LoadingOverlayView.show({});
    try {
      if (!picked?.length) return;
      const kept = picked.slice(0, allowance);
      // One photo that is too big stops the batch before any upload starts; `finally` still
      // removes the overlay.
      if (kept.some(({ size }) => size > MOST_BYTES))
        return toast({ title: "첨부할 수 있는 이미지의 최대 용량은 5MB입니다" });
      if (kept.length < picked.length) toast({ title: "첨부할 수 있는 이미지의 최대 개수는 5개입니다." });
      const urls = await Promise.all(kept.map(({ data = "" }) => postImage({ image: data })));
      // Builds on the latest list, so deletions made during the upload survive.
      setImageUrls((before) => [...before, ...urls.filter((url) => url !== "")]);
    } catch (error) {
      if (error instanceof NetworkError) handleErrorWithToast(error);
      else if (error instanceof Error && error.message) toast({ title: error.message });
    } finally {
      // Not awaited: `addImages` ends at once and the overlay goes 250 ms later.
      void wait(COVER_MS).then(() => LoadingOverlayView.hide());
    }
  }

  return {
    imageUrls,
    onPressAddImage: () => void addImages(),
    onPressDeleteImage: (index: number) => setImageUrls((urls) => urls.filter((_, place) => place !== index)),
  };
}
