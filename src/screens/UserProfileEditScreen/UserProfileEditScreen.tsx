/*
 * Draws the form in which the signed-in user edits their picture, nickname and introduction. The
 * profile comes from the user profile store, and no form is drawn while the store holds none.
 * `ProfileForm` calls `useUpdateUserProfile` and passes its values and callbacks down, so each
 * edit goes up to the hook and comes back as a new value. Validity, error messages and the saving
 * flag come from the hook as well, while the maximum lengths are set here.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import type { UserProfile } from "@/features/userProfile/records";
import { type ProfileImage, useUpdateUserProfile } from "./useUpdateUserProfile";

type ImageEditButtonProps = { title: string; onPress: () => void };

const ImageEditButton = ({ title, onPress }: ImageEditButtonProps) => (
  <Button size="small" variant="outline" label={title} onPress={onPress} />
);

type ProfileImageFieldProps = {
  /**
   * Undefined when the profile has no picture and none was chosen. An object without `url` is a
   * deleted picture whose random replacement isn't known yet.
   */
  profileImage?: ProfileImage;
  onUploadImage: () => void;
  resetImageField: () => void;
};

/**
 * Side of the square picture, in both width and height.
 */
const IMAGE_SIZE = 140;

/**
 * The buttons depend on `url`, not on the object: `{ url: undefined }` shows the single add
 * button, just as no picture does. Change and add share `onUploadImage`, so choosing a picture is
 * the same step with or without an earlier one.
 */
const ProfileImageField = ({ profileImage, onUploadImage, resetImageField }: ProfileImageFieldProps) => (
  <VStack gap={12}>
    <Typo weight="medium" accessibilityRole="header">
      이미지
    </Typo>
    <HStack gap={16} alignItems="center">
      <VStack borderRadius={12} bgColor="accent">
        <Image
          uri={profileImage?.url}
          width={IMAGE_SIZE}
          height={IMAGE_SIZE}
          borderRadius={12}
          borderWidth={1}
          accessibilityLabel="프로필 이미지"
        />
      </VStack>
      <VStack flex={1} gap={12}>
        <VStack gap={6}>
          <Typo size="sm" leading="paragraph" weight="medium" numberOfLines={2}>
            나를 대표하는 이미지를 업로드해 주세요
          </Typo>
          <Typo size="xs" leading="paragraph" fontColor="mutedForeground">
            부적절한 이미지는 업로드가 제한돼요
          </Typo>
        </VStack>
        <HStack gap={8}>
          {profileImage?.url ? (
            <>
              <ImageEditButton title="수정" onPress={onUploadImage} />
              <ImageEditButton title="삭제" onPress={resetImageField} />
            </>
          ) : (
            <ImageEditButton title="이미지 추가" onPress={onUploadImage} />
          )}
        </HStack>
      </VStack>
    </HStack>
  </VStack>
);

/**
 * Matches the 12 in the field's description. The lower bound of 2 is kept by the hook, whose
 * `isValid` stays false below it and so disables the button.
 */
const MAX_NICKNAME = 12;
const MAX_INTRODUCTION = 500;

function ProfileForm({ userProfile }: { userProfile: UserProfile }) {
  const form = useUpdateUserProfile(userProfile);
  return (
    <KeyboardScreenLayout
      isSaving={form.isSaving}
      StickyBottomComponent={
        <BottomButton
          size="large"
          label="등록하기"
          disabled={!form.isValid}
          loading={form.isSaving}
          onPress={form.onSubmitUpdateProfile}
        />
      }
    >
      <TopNavigation back title="프로필" />
      <FormFields>
        <ProfileImageField
          profileImage={form.profileImage}
          onUploadImage={form.onUploadImage}
          resetImageField={form.resetImageField}
        />
        <TextField
          label="닉네임"
          description="2~12자 이내로 입력해 주세요 (특수문자, 이모지 제외)"
          placeholder="닉네임을 설정해 보세요"
          value={form.nickname}
          onChangeText={form.onChangeNickname}
          maxLength={MAX_NICKNAME}
          minHeight={44}
          state={form.error.nickname ? "error" : "enabled"}
          errorMessage={form.error.nickname?.[0]}
          textInputProps={{ multiline: false }}
          bottomAdornment={<TextFieldCounter />}
        />
        <TextField
          label="자기소개"
          placeholder="프로필에 보여질 자기소개를 작성해 주세요"
          value={form.introduction}
          onChangeText={form.onChangeIntroduction}
          maxLength={MAX_INTRODUCTION}
          minHeight={76}
          state={form.error.introduction ? "error" : "enabled"}
          errorMessage={form.error.introduction?.[0]}
          textInputProps={{ scrollEnabled: false }}
          bottomAdornment={<TextFieldCounter />}
        />
      </FormFields>
    </KeyboardScreenLayout>
  );
}

/** Edits the signed-in user's profile. The route's `zorliUid` isn't used. */
export default function UserProfileEditScreen() {
  const userProfile = useUserProfileStore((state) => state.userProfile);
  // The key ties the form's state to one profile. The hook fills the fields from `userProfile`
  // only when it mounts, so without the key another user's profile would appear with the earlier
  // nickname still in the field. A reload of the same profile keeps its `_id`, and with it what
  // has been typed.
  return userProfile && <ProfileForm key={userProfile._id} userProfile={userProfile} />;
}
