import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField } from "@/components/common/design/TextField";
import { TextFieldCounter } from "@/components/common/design/TextFieldCounter";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import type { UserProfile } from "@/features/userProfile/records";
import { useUpdateUserProfile } from "../useUpdateUserProfile";
import { ProfileImageField } from "./ProfileImageField";

const NICKNAME_LENGTH = 12;
const INTRODUCTION_LENGTH = 500;

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingVertical: 20, gap: 28 } });

export function ProfileForm({ userProfile }: { userProfile: UserProfile }) {
  const form = useUpdateUserProfile(userProfile);
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <VStack ph={20} pv={12}>
          <Button
            fullWidth
            size="large"
            label="등록하기"
            disabled={!form.isValid}
            loading={form.isSaving}
            onPress={form.onSubmitUpdateProfile}
          />
        </VStack>
      }
    >
      <TopNavigation back title="프로필" />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.fields}
      >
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
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
