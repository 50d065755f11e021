/*
 * Keeps a form's picture URL and replaces it through one chain: pick and crop, check the size,
 * upload, then store the URL that the upload returned. Each early exit from that chain leaves
 * imageUrl as it was. isUploading spans the whole chain, so it is already true while the picker is
 * open.
 */
import { useState } from "react";
import { useSingleImageCropPicker } from "@/components/common/images/imagePickers";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { DEFAULT_PARTY_PROFILE_IMAGE_URL } from "@/features/partyChat/DEFAULT_PARTY_PROFILE_IMAGE_URL";
import { UploadServiceType } from "@/services/imageUpload";

/**
 * 5 * 1024 * 1024 is 5,242,880 bytes. A picture of exactly that size still passes, as only a
 * larger one is turned down.
 */
const MOST_BYTES = 5 * 1024 * 1024;
const LARGEST = { width: 1024, height: 1024 };

/** The picture of a profile that is being written. A new one that can't be uploaded leaves the present one. */
export function usePartyChatProfileImage(initialUrl = DEFAULT_PARTY_PROFILE_IMAGE_URL) {
  const { pickImageWithCrop } = useSingleImageCropPicker();
  const upload = useUploadImage({ serviceType: UploadServiceType.PARTYCHAT });
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [imageUrl, setImageUrl] = useState(initialUrl);
  const [isUploading, setUploading] = useState(false);

  async function changeImage() {
    const picked = await pickImageWithCrop(LARGEST);
    if (!picked) return;
    if (picked.size > MOST_BYTES) return toast({ title: "첨부할 수 있는 이미지의 최대 용량은 5MB입니다" });
    const url = await upload(picked.data);
    if (url) setImageUrl(url);
  }
  function onPressUploadImage() {
    setUploading(true);
    // finally also runs after a cancelled pick or a picture that is too large, so isUploading
    // can't stay true.
    void changeImage()
      .catch(handleErrorWithToast)
      .finally(() => setUploading(false));
  }
  return { imageUrl, isChanged: imageUrl !== initialUrl, isUploading, onPressUploadImage };
}
