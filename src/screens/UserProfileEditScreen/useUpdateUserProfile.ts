/*
 * Holds the edits to a profile and saves them. The fields start from the given profile and are
 * compared with it on each render, which tells whether there is anything to submit. Submitting
 * checks the nickname locally, has the whole form validated, sends the patch, reloads the profile
 * and then leaves the screen. A step that fails ends the sequence, and its message lands on a
 * field or in a toast.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/Dialog";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useProfileImageUpload } from "@/components/profile/useProfileImageUpload";
import { useGetRandomProfileImage } from "@/features/onboarding/queries";
import { type ProfileErrors, type ProfileForm, patchProfile } from "@/features/userProfile/api";
import { reloadMyProfile, useValidateProfile } from "@/features/userProfile/myProfile";
import { userProfileQueryKeys } from "@/features/userProfile/queries";
import type { UserProfile } from "@/features/userProfile/records";
import { validateNickname } from "@/lib/names";
import { Analytics } from "@/services/analytics/Analytics";

/**
 * `properties` is spread last, so a key passed by the caller replaces the fixed one of the same
 * name.
 */
const logProfileEdit = (name: string, properties?: object) =>
  Analytics.logEvent(name, {
    feature_name: "character",
    screen_name: "UserProfileEditScreen",
    service_detail: "my_page",
    ...properties,
  });

export type ProfileImage = { url?: string };

function useProfileImage(savedUrl?: string) {
  // Undefined means no picture at all; an object without `url` means one was deleted and its
  // replacement is still awaited.
  const [selectedImage, setProfileImage] = useState<ProfileImage | undefined>(
    savedUrl ? { url: savedUrl } : undefined,
  );
  const randomImage = useGetRandomProfileImage();
  const chooseImage = useProfileImageUpload({
    onChange: (url) => setProfileImage({ url }),
    onSent: () => logProfileEdit("done_character_user_profile_upload", { type: "edit" }),
    onRefused: () => logProfileEdit("expose_character_user_profile_image_error_modal"),
  });

  return {
    // A deleted image is replaced by a random one once that has loaded.
    profileImage: selectedImage && { url: selectedImage.url ?? randomImage },
    setProfileImage,
    onUploadImage() {
      logProfileEdit("click_character_user_profile_image_upload", { type: "edit" });
      chooseImage();
    },
    // Stores a random picture that is already known, so a later change of `randomImage` doesn't
    // swap it.
    resetImageField: () => setProfileImage({ url: randomImage }),
  };
}

const MIN_NICKNAME = 2;

const confirmLeaving = () =>
  askWithDialog({
    title: "프로필 설정에서 나가시겠어요?",
    description: "변경사항이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "돌아가기",
  });

/** The form's state. Later changes of `userProfile` don't reset it. */
export function useUpdateUserProfile(userProfile: UserProfile) {
  const [nickname, setNickname] = useState(userProfile.nickname);
  // Turns an empty introduction into undefined. `changes` reads both as an empty string, so this
  // alone doesn't count as an edit.
  const [introduction, setIntroduction] = useState(userProfile.introduction || undefined);
  const { profileImage, ...image } = useProfileImage(userProfile.profileImage?.origin);
  const [error, setError] = useState<ProfileErrors>({});
  const [isSaving, setSaving] = useState(false);
  const { mutateAsync: validateProfile } = useValidateProfile();
  const { handleErrorWithToast } = useApiErrorHandler();
  const toast = useToast();
  const queryClient = useQueryClient();
  const leave = useLeaveGuard({ isOn: true, isSaving, ask: confirmLeaving });

  // Typing a letter and removing it again turns the flag back to false. The keys are also the
  // names of the properties logged after a save, so renaming one changes the event.
  const changes = {
    is_introduction_change: (introduction ?? "") !== (userProfile.introduction ?? ""),
    is_name_change: nickname !== userProfile.nickname,
    is_profile_image_change: profileImage?.url !== userProfile.profileImage?.origin,
  };

  // Builds a new object without the field, which makes React render again and leaves the messages
  // of other fields in place.
  const clearError = (field: string) => setError(({ [field]: _gone, ...others }) => others);

  // Writes the reloaded profile into the query cache, so readers of that key see the saved values
  // without a fetch of their own. If the reload returns nothing, the cache stays as it is.
  async function showSaved() {
    const saved = await reloadMyProfile();
    if (saved) queryClient.setQueryData(userProfileQueryKeys.getProfile(saved).queryKey, saved);
  }

  async function save(form: ProfileForm) {
    // Null or undefined counts as no errors. The lists are flattened to find the first message: `{
    // nickname: ["a"], introduction: ["b"] }` gives "a", and a field with an empty list doesn't
    // stop the save.
    const errors = (await validateProfile(form)) ?? {};
    const [message] = Object.values(errors).flat();
    if (message !== undefined) {
      setError(errors);
      // Errors of the image have no field to show them.
      if (!errors.nickname && !errors.introduction) toast({ title: message });
      return;
    }
    void LoadingOverlayView.show({});
    try {
      await patchProfile({ profileId: userProfile._id, params: form });
      await showSaved();
    } finally {
      // Runs after a failure too, so the overlay doesn't stay over the form. The error then goes
      // on to the `catch` in `onSubmitUpdateProfile`, which skips the success toast and `leave`.
      void LoadingOverlayView.hide();
    }
    toast({ title: "프로필 변경 내용을 저장했어요" });
    leave();
    // `changes` belongs to the render in which the button was pressed, so the event describes what
    // was submitted even if the profile has been reloaded since.
    logProfileEdit("click_character_user_profile_submit", changes);
  }

  function onSubmitUpdateProfile() {
    // A truthy result is a refusal: the message goes to the nickname field and no request is sent.
    if (validateNickname(nickname)) {
      setError({ nickname: ["이름에는 특수문자, 이모지, 자음, 모음을 사용할 수 없습니다"] });
      return;
    }
    setSaving(true);
    void save({
      nickname,
      ...(introduction && { introduction }),
      ...(profileImage?.url && { profileImageUrl: profileImage.url }),
    })
      .catch(handleErrorWithToast)
      .finally(() => setSaving(false));
  }

  return {
    nickname,
    introduction,
    profileImage,
    ...image,
    error,
    isSaving,
    isValid: nickname.length >= MIN_NICKNAME && Object.values(changes).includes(true),
    // The old message was about the old text, so it goes with the first edit.
    onChangeNickname(text: string) {
      setNickname(text);
      clearError("nickname");
    },
    onChangeIntroduction(text: string) {
      setIntroduction(text);
      clearError("introduction");
    },
    onSubmitUpdateProfile,
  };
}
