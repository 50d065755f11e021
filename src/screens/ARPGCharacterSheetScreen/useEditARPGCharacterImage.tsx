/*
 * Lets the user replace a character's picture from an action sheet. The chosen picture is cropped,
 * checked for size and type, uploaded under a loading overlay and then saved to the card through a
 * mutation. Failed checks end in a toast, while a rejected promise ends in a dialog.
 */
import { useSingleImageCropPicker } from "@/components/common/images/imagePickers";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useToast } from "@/components/common/popups/useToast";
import { usePatchARPGCharacterCard } from "@/features/arpg/mutations";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { UploadServiceType } from "@/services/imageUpload";

/**
 * In bytes: 5,242,880. A file of exactly this size still passes.
 */
const CHARACTER_MAX_IMAGE_SIZE = 5 * 1024 * 1024;
const CHARACTER_IMAGE_MIME_LIST = ["image/jpeg", "image/png", "image/jpg"];
const CHARACTER_IMAGE_ERROR_MESSAGE = {
  INVALID_IMAGE: {
    title: "부적절한 이미지입니다",
    body: "폭력적이거나 선정적인 요소가 포함되지 않은 이미지로 다시 업로드해 주세요",
  },
  INVALID_MIME: "이미지 첨부는 jpeg, jpg, png 형식만 가능합니다",
  INVALID_SIZE: "첨부할 수 있는 이미지의 최대 용량은 5MB입니다",
};
const IMAGE_SIZE = 1024;

export function useEditARPGCharacterImage(card: ARPGCardParams) {
  const { pickImageWithCrop } = useSingleImageCropPicker();
  const upload = useUploadImage({ serviceType: UploadServiceType.ARPG });
  const { mutate: change } = usePatchARPGCharacterCard();
  const showActionSheet = useActionSheet();
  const toast = useToast();

  async function replace() {
    const image = await pickImageWithCrop({ width: IMAGE_SIZE, height: IMAGE_SIZE });
    // No image means there is nothing to replace, so it ends without a message.
    if (!image) return;
    // Size comes before type, so a GIF of 6 MB is reported as too large and not as the wrong
    // format.
    if (image.size > CHARACTER_MAX_IMAGE_SIZE) {
      return toast({ title: CHARACTER_IMAGE_ERROR_MESSAGE.INVALID_SIZE });
    }
    if (!CHARACTER_IMAGE_MIME_LIST.includes(image.mime)) {
      return toast({ title: CHARACTER_IMAGE_ERROR_MESSAGE.INVALID_MIME });
    }
    // Shown only after the checks, so their early returns have no overlay to hide. From here on,
    // the finally block hides it even if the upload throws.
    void LoadingOverlayView.show({});
    try {
      // `upload` shows its own errors.
      const profileImage = await upload(image.data ?? "");
      // An upload without a result leaves the card as it was. The mutation isn't awaited, so the
      // overlay can go before the card is saved.
      if (profileImage) change({ ...card, profileImage });
    } finally {
      await LoadingOverlayView.hide();
    }
  }

  // Catches what replace rejects with, after its finally block has hidden the overlay.
  function reportImage() {
    const { title, body } = CHARACTER_IMAGE_ERROR_MESSAGE.INVALID_IMAGE;
    void Dialog.show({ title, description: body, primaryActionLabel: "확인" });
  }

  return {
    handleEditARPGCharacterImage: () =>
      showActionSheet({
        actions: [
          <ActionSheetItem
            key="upload"
            title="이미지 업로드"
            onPress={() => void replace().catch(reportImage)}
          />,
        ],
      }),
  };
}
