/*
 * Runs one crop at a time: it gets an image, shows it in a modal, waits for the answer and uploads
 * the result. `crop` creates the promise and keeps its `resolve` in `request`, and `confirm` or
 * `cancel` takes it out and settles it. The caller has to render `modal`, or the promise stays
 * open until unmount. `uploadExistingUrl` skips the modal and uploads the downloaded image as it
 * is.
 */
import { useEffect, useRef, useState } from "react";
import { ImageCropperModal } from "@/components/common/design/ImageCropperModal";
import {
  type Aspect,
  type CropState,
  cropImageToBase64,
} from "@/components/common/design/imageCropper/cropGeometry";
import { useToast } from "@/components/common/popups/useToast";
import { downloadImage } from "@/platform/images/downloadImage";
import { editImage } from "@/platform/images/editImage";
import type { PickedImage } from "@/platform/images/pickImages";
import type { UploadServiceType } from "@/services/imageUpload";
import { useSingleImageCropPicker } from "./imagePickers";
import { useUploadImage } from "./useUploadImage";

type Options = {
  serviceType: UploadServiceType;
  aspect: Aspect;
  title: string;
  subtitle?: string;
  skipModeration?: boolean;
  onCropConfirm?: () => void;
  onCropCancel?: () => void;
};

type ImageSource = Pick<PickedImage, "data" | "width" | "height">;
function download(address: string, purpose: string) {
  // A remote address must not read the phone's own files.
  if (!/^https?:\/\//i.test(address)) throw new Error("not an address of the web");
  return downloadImage(address, purpose);
}

/**
 * Picks or downloads an image, lets the user crop it, and uploads the result. Resolves to the uploaded image's
 * address or null.
 */
export function useImageCropper({
  serviceType,
  aspect,
  title,
  subtitle,
  skipModeration,
  onCropConfirm,
  onCropCancel,
}: Options) {
  const toast = useToast();
  const { pickImage } = useSingleImageCropPicker();
  const upload = useUploadImage({ serviceType, skipModeration });
  const [shownImage, setShownImage] = useState<ImageSource | null>(null);
  // A ref changes at once, while state would wait for the next render and let a second press find
  // the same request.
  const request = useRef<{ image: ImageSource; resolve: (address: string | null) => void } | null>(null);
  // Set from the start of picking to the end of the upload; a call in between gets null.
  const isBusy = useRef(false);
  const isUnmounted = useRef(false);
  useEffect(() => {
    // Set again on each run, as React's strict mode runs the effect, its cleanup and the effect
    // again on the same instance.
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
      // Frees a caller who still waits for the user. After `confirm` has taken the request there
      // is nothing to resolve here, and the upload goes on to give its address.
      request.current?.resolve(null);
    };
  }, []);

  async function crop(getSource: () => Promise<ImageSource | null>): Promise<string | null> {
    if (isBusy.current) return null;
    isBusy.current = true;
    try {
      // A failed pick, download or edit ends like a cancelled one, with null.
      const image = await getSource().catch(() => null);
      // After an unmount the cleanup has already run, so a request made now would never be
      // settled.
      if (!image || isUnmounted.current) return null;
      // Without the `await`, `finally` would clear `isBusy` while the modal is still open.
      return await new Promise((resolve) => {
        request.current = { image, resolve };
        setShownImage(image);
      });
    } finally {
      isBusy.current = false;
    }
  }

  /** Ignores a second press on the cropper's buttons. */
  function takeRequest() {
    const taken = request.current;
    request.current = null;
    setShownImage(null);
    return taken;
  }

  async function confirm(cropState: CropState) {
    const confirmed = takeRequest();
    if (!confirmed) return;
    const { image, resolve } = confirmed;
    let address = "";
    try {
      // Inside the `try`, so that the promise is settled even if this callback throws.
      onCropConfirm?.();
      const cropped = await cropImageToBase64({
        ...cropState,
        base64: image.data ?? "",
        imageNativeWidth: image.width,
        imageNativeHeight: image.height,
      });
      if (cropped) address = await upload(cropped);
      else toast({ title: "이미지 크롭에 실패했어요." });
    } finally {
      // `address` is still empty when cropping or uploading failed, and becomes null.
      resolve(address || null);
    }
  }

  function cancel() {
    const cancelled = takeRequest();
    if (!cancelled) return;
    try {
      onCropCancel?.();
    } finally {
      cancelled.resolve(null);
    }
  }

  return {
    modal: shownImage && (
      <ImageCropperModal
        visible
        image={shownImage}
        aspect={aspect}
        title={title}
        subtitle={subtitle}
        onConfirm={confirm}
        onCancel={cancel}
      />
    ),
    run: () => crop(pickImage),
    runWithExistingUrl: (url: string) =>
      crop(async () => editImage(`data:image/jpeg;base64,${await download(url, "seed_crop")}`)),
    uploadExistingUrl: async (url: string): Promise<string | null> => {
      try {
        return (await upload(await download(url, "seed_rehost"))) || null;
      } catch {
        return null;
      }
    },
  };
}
