/*
 * Provides the parts of a form for a member's party profile: a preview card, the text fields, the
 * image upload and a guard against leaving. The texts belong to the parent, which receives partial
 * changes and passes the result back in. The image URL and the uploading flag live in the hook,
 * whose return values fit the props of the preview card. The guard takes two flags from the form
 * and asks through a dialog before changes are dropped.
 */
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { Typo } from "@/components/common/design/Typo";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { useSingleImageCropPicker } from "@/components/common/images/imagePickers";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { askWithDialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { DEFAULT_PARTY_PROFILE_IMAGE_URL } from "@/features/partyChat/profiles";
import type { PartyProfile } from "@/features/partyChat/records";
import { UploadServiceType } from "@/services/imageUpload";
import { NicknameField, ProfileImageField } from "./PartyInfo";

type ImageUploadFieldProps = {
  /**
   * An empty title counts as none and removes the header along with its divider; an empty
   * description is left out likewise.
   */
  title?: string;
  nickname: string;
  description?: string;
  /**
   * Passed on unchanged, so undefined takes the default of NicknameField, which shows the crown.
   */
  isManager?: boolean;
  chatModelId?: string;
  imageUrl: string;
  isUploading: boolean;
  onPressUploadImage: () => void;
};

/** Preview of a member's profile, with a button to change the image. */
export const ImageUploadField = ({
  title,
  nickname,
  description,
  isManager,
  chatModelId,
  imageUrl,
  isUploading,
  onPressUploadImage,
}: ImageUploadFieldProps) => (
  <VStack alignItems="center" gap={12} ph={16} pv={20} borderRadius={12} borderColor="border" bgColor="card">
    {title ? (
      <VStack alignSelf="stretch" pb={16} mb={4} borderBottomWidth={1} borderBottomColor="border">
        <Typo size="lg" weight="semibold" textAlign="center">
          {title}
        </Typo>
      </VStack>
    ) : null}
    <ProfileImageField imageUrl={imageUrl} chatModelId={chatModelId} />
    <NicknameField nickname={nickname} isManager={isManager} />
    {description ? (
      <Typo size="sm" leading="none" fontColor="lineGray2" textAlign="center">
        {description}
      </Typo>
    ) : null}
    <Button
      label="이미지 수정"
      variant="outline"
      size="small"
      loading={isUploading}
      onPress={onPressUploadImage}
    />
  </VStack>
);

/**
 * Required removes the optional marks, so a parent has to supply all three texts, with "" for one
 * not yet written.
 */
export type ProfileTexts = Required<Pick<PartyProfile, "nickname" | "description" | "information">>;

/**
 * nicknameError is compared with undefined, so even an empty string puts the name field into its
 * error state.
 */
type PartyProfileFieldsProps = {
  texts: ProfileTexts;
  /**
   * Carries just the edited field, for example { nickname: "Mina" }. The parent must merge it into
   * texts; replacing them would lose the other two.
   */
  onChange: (change: Partial<ProfileTexts>) => void;
  /** Why the name is refused. */
  nicknameError?: string;
  /**
   * Runs when the name input loses focus, not on each keystroke.
   */
  onLeaveNickname?: () => void;
};

/** Text fields of a member's profile. */
export const PartyProfileFields = ({
  texts,
  onChange,
  nicknameError,
  onLeaveNickname,
}: PartyProfileFieldsProps) => (
  <>
    <TextField
      essential
      label="이름"
      description="AI가 기억할 나의 이름을 입력해 주세요"
      placeholder="이름은 다른 사람에게 공개돼요"
      value={texts.nickname}
      onChangeText={(nickname) => onChange({ nickname })}
      maxLength={12}
      minHeight={44}
      state={nicknameError === undefined ? "enabled" : "error"}
      errorMessage={nicknameError}
      textInputProps={{ multiline: false, onBlur: onLeaveNickname }}
      bottomAdornment={<TextFieldCounter />}
    />
    <TextField
      label="한 줄 소개"
      description="파티챗에서 표시될 한 줄 소개를 입력해 주세요"
      placeholder="한 줄 소개는 다른 사람에게 공개돼요"
      value={texts.description}
      onChangeText={(description) => onChange({ description })}
      maxLength={25}
      minHeight={44}
      textInputProps={{ multiline: false }}
      bottomAdornment={<TextFieldCounter />}
    />
    <TextField
      label="정보"
      description="AI가 기억할 나의 정보를 입력해 주세요"
      placeholder="정보는 다른 사람에게 공개되지 않아요"
      value={texts.information}
      onChangeText={(information) => onChange({ information })}
      maxLength={100}
      minHeight={100}
      bottomAdornment={<TextFieldCounter />}
    />
  </>
);

/**
 * 5 * 1024 * 1024 = 5,242,880 bytes. A file of exactly this size still passes, as the check below
 * refuses only larger ones.
 */
const MAX_BYTES = 5 * 1024 * 1024;
const MAX_SIZE = { width: 1024, height: 1024 };

/** Profile image of a form. If an upload fails, the previous image stays. */
export function usePartyChatProfileImage(initialUrl = DEFAULT_PARTY_PROFILE_IMAGE_URL) {
  const { pickImageWithCrop } = useSingleImageCropPicker();
  const upload = useUploadImage({ serviceType: UploadServiceType.PARTYCHAT });
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // Takes initialUrl on the first render only. Later it changes just after an upload that returned
  // a URL.
  const [imageUrl, setImageUrl] = useState(initialUrl);
  const [isUploading, setUploading] = useState(false);

  // Each early return leaves imageUrl as it was. Errors aren't caught here but reach the handler
  // in onPressUploadImage.
  async function changeImage() {
    const picked = await pickImageWithCrop(MAX_SIZE);
    // Nothing was picked, so this ends quietly without a message.
    if (!picked) return;
    // Checked before the upload, so an image that is too large is never sent.
    if (picked.size > MAX_BYTES) return toast({ title: "첨부할 수 있는 이미지의 최대 용량은 5MB입니다" });
    const url = await upload(picked.data);
    // An upload that yields no URL keeps the previous image.
    if (url) setImageUrl(url);
  }
  // The flag goes up before the picker opens, so the button shows as loading during picking and
  // cropping too. The finally step lowers it after success, cancelling, refusal and failure alike;
  // otherwise the button would stay loading.
  function onPressUploadImage() {
    setUploading(true);
    void changeImage()
      .catch(handleErrorWithToast)
      .finally(() => setUploading(false));
  }
  // isChanged compares with the initialUrl of the current render, while the state took the first
  // one, so callers should pass the same value throughout.
  return { imageUrl, isChanged: imageUrl !== initialUrl, isUploading, onPressUploadImage };
}

/**
 * Given to useLeaveGuard as a function, so the dialog opens when the guard asks and not when the
 * form renders. The dialog's result is returned to the guard.
 */
const confirmLeaving = () =>
  askWithDialog({
    title: "작성을 그만두시겠어요?",
    description: "작성한 내용이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

/** Confirms leaving a form with changes, except when the next step replaces it. */
export const usePartyFormGuard = (isWritten: boolean, isSaving: boolean) =>
  useLeaveGuard({ isOn: isWritten, isSaving, ask: confirmLeaving, lets: ["REPLACE"] });
