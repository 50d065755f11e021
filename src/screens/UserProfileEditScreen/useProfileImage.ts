import { useState } from "react";
import { useProfileImageUpload } from "@/components/profile/useProfileImageUpload";
import { useGetRandomProfileImage } from "@/features/my/useGetRandomProfileImage";
import { logProfileEdit } from "./logProfileEdit";

export type ProfileImage = { url?: string };

/** The picture of the form. */
export function useProfileImage(stored?: string) {
  const [edited, setProfileImage] = useState<ProfileImage>();
  const randomImage = useGetRandomProfileImage();
  const chooseImage = useProfileImageUpload({
    onChange: (url) => setProfileImage({ url }),
    onSent: () => logProfileEdit("done_character_user_profile_upload", { type: "edit" }),
    onRefused: () => logProfileEdit("expose_character_user_profile_image_error_modal"),
  });

  const chosen = edited ?? (stored ? { url: stored } : undefined);

  return {
    // Taken out before the picture that takes its place is known: it comes as soon as it is.
    profileImage: chosen && { url: chosen.url ?? randomImage },
    onUploadImage() {
      logProfileEdit("click_character_user_profile_image_upload", { type: "edit" });
      chooseImage();
    },
    resetImageField: () => setProfileImage({ url: randomImage }),
  };
}
