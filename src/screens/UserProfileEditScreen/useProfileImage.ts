import { useState } from "react";
import { useProfileImageUpload } from "@/components/profile/useProfileImageUpload";
import { useGetRandomProfileImage } from "@/features/onboarding/queries";
import { logProfileEdit } from "./logProfileEdit";

export type ProfileImage = { url?: string };

/** The picture of the form. */
export function useProfileImage(stored?: string) {
  const [chosen, setProfileImage] = useState<ProfileImage | undefined>(stored ? { url: stored } : undefined);
  const randomImage = useGetRandomProfileImage();
  const chooseImage = useProfileImageUpload({
    onChange: (url) => setProfileImage({ url }),
    onSent: () => logProfileEdit("done_character_user_profile_upload", { type: "edit" }),
    onRefused: () => logProfileEdit("expose_character_user_profile_image_error_modal"),
  });

  return {
    // Taken out before the picture that takes its place is known: it comes as soon as it is.
    profileImage: chosen && { url: chosen.url ?? randomImage },
    setProfileImage,
    onUploadImage() {
      logProfileEdit("click_character_user_profile_image_upload", { type: "edit" });
      chooseImage();
    },
    resetImageField: () => setProfileImage({ url: randomImage }),
  };
}
