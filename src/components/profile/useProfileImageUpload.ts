/*
 * Takes one image from the picker through checks and upload to `onChange`. The function that the
 * hook returns starts the chain. Cancelling ends it silently, a wrong size or type ends it with a
 * toast, and a rejection ends it in a dialog.
 */
import { useSingleImageCropPicker } from "@/components/common/images/imagePickers";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { Dialog } from "@/components/common/popups/Dialog";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useToast } from "@/components/common/popups/useToast";
import { UploadServiceType } from "@/services/imageUpload";

const MAX_SIZE = { width: 1024, height: 1024 };
/**
 * The check is strict, so a cropped image of exactly 5,242,880 bytes still passes.
 */
const MAX_BYTES = 5 * 1024 * 1024;
const MIME_TYPES = ["image/jpeg", "image/png", "image/jpg"];

type Options = { onChange: (url: string) => void; onSent?: () => void; onRefused?: () => void };

/** Picks, crops and uploads a profile image. After a failure the old image stays. */
export function useProfileImageUpload({ onChange, onSent, onRefused }: Options) {
  const { pickImageWithCrop } = useSingleImageCropPicker();
  const upload = useUploadImage({ serviceType: UploadServiceType.PROFILE });
  const toast = useToast();

  async function changeImage() {
    const picked = await pickImageWithCrop(MAX_SIZE);
    if (!picked) return;
    if (picked.size > MAX_BYTES) return toast({ title: "첨부할 수 있는 이미지의 최대 용량은 5MB입니다" });
    if (!MIME_TYPES.includes(picked.mime))
      return toast({ title: "이미지 첨부는 jpeg, jpg, png 형식만 가능합니다" });
    void LoadingOverlayView.show({});
    try {
      const url = await upload(picked.data);
      // Runs for each upload that resolves, even when no address came back; `onChange` needs an
      // address.
      onSent?.();
      if (url) onChange(url);
    } finally {
      void LoadingOverlayView.hide();
    }
  }

  return function chooseImage() {
    // The `finally` above runs before this handler, so hiding the overlay has been requested by
    // the time the dialog opens.
    changeImage().catch(() => {
      onRefused?.();
      void Dialog.show({
        title: "부적절한 이미지입니다",
        description: "폭력적이거나 선정적인 요소가 포함되지 않은 이미지로 다시 업로드해 주세요",
        primaryActionLabel: "확인",
      });
    });
  };
}
