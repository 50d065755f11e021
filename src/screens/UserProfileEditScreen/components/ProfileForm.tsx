/*
 * Lays out the profile form: picture, nickname, introduction and a submit button below them. All
 * state sits in `useUpdateUserProfile`; the fields only show its values and report edits to it.
 * The button is disabled until the hook calls the form valid, and shows as loading while a save
 * runs.
 */
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import type { UserProfile } from "@/features/userProfile/records";
import { useUpdateUserProfile } from "../useUpdateUserProfile";
import { ProfileImageField } from "./ProfileImageField";

/**
 * Has to agree with the 12 in the field's description, which is plain text and doesn't follow this
 * constant.
 */
const NICKNAME_LENGTH = 12;
const INTRODUCTION_LENGTH = 500;

export function ProfileForm({ userProfile }: { userProfile: UserProfile }) {
  // Fills the fields from `userProfile` on the first render only, so a caller that switches to
  // another profile has to mount a new form, for instance by changing its `key`.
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
          maxLength={NICKNAME_LENGTH}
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
          maxLength={INTRODUCTION_LENGTH}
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
