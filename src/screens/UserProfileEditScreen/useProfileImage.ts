import { useState } from "react";
import useSingleImageCropPicker from "@/components/common/images/useSingleImageCropPicker";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { Dialog } from "@/components/common/popups/Dialog";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useToast } from "@/components/common/popups/useToast";
import { useGetRandomProfileImage } from "@/features/my/useGetRandomProfileImage";
import { UploadServiceType } from "@/services/images/UploadServiceType";
import { logProfileEdit } from "./logProfileEdit";

export type ProfileImage = { url?: string };

const LARGEST = { width: 1024, height: 1024 };
const MOST_BYTES = 5 * 1024 * 1024;
const TYPES = ["image/jpeg", "image/png", "image/jpg"];

/** The picture of the form. A new one that can't be uploaded leaves the present one. */
export function useProfileImage(stored?: string) {
  const [chosen, setProfileImage] = useState<ProfileImage | undefined>(stored ? { url: stored } : undefined);
  const { pickImageWithCrop } = useSingleImageCropPicker();
  const upload = useUploadImage({ serviceType: UploadServiceType.PROFILE });
  const randomImage = useGetRandomProfileImage();
  const toast = useToast();

  async function changeImage() {
    const picked = await pickImageWithCrop(LARGEST);
    if (!picked) return;
    if (picked.size > MOST_BYTES) return toast({ title: "첨부할 수 있는 이미지의 최대 용량은 5MB입니다" });
    if (!TYPES.includes(picked.mime))
      return toast({ title: "이미지 첨부는 jpeg, jpg, png 형식만 가능합니다" });
    void LoadingOverlayView.show({});
    try {
      const url = await upload(picked.data);
      logProfileEdit("done_character_user_profile_upload", { type: "edit" });
      if (url) setProfileImage({ url });
    } finally {
      void LoadingOverlayView.hide();
    }
  }

  return {
    // Taken out before the picture that takes its place is known: it comes as soon as it is.
    profileImage: chosen && { url: chosen.url ?? randomImage },
    setProfileImage,
    onUploadImage() {
      logProfileEdit("click_character_user_profile_image_upload", { type: "edit" });
      changeImage().catch(() => {
        logProfileEdit("expose_character_user_profile_image_error_modal");
        void Dialog.show({
          title: "부적절한 이미지입니다",
          description: "폭력적이거나 선정적인 요소가 포함되지 않은 이미지로 다시 업로드해 주세요",
          primaryActionLabel: "확인",
        });
      });
    },
    resetImageField: () => setProfileImage({ url: randomImage }),
  };
}
