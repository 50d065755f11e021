import { useEffect } from "react";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useChatProfileForm } from "./useChatProfileForm";

const NAME_LENGTH = 12;
const INFORMATION_LENGTH = 100;

/** A persona, new or changed. */
export default function ChatProfileFormScreen() {
  const { chatProfile, from, isChatRoomBound = false } = useRootRoute<"ChatProfileFormScreen">().params ?? {};
  const feature_name = from === "character" ? "single_character" : "character";
  const service_detail = isChatRoomBound ? "chat" : "my_page";
  const form = useChatProfileForm({ chatProfile, feature_name, service_detail });

  useEffect(() => {
    Analytics.logEvent("view_character_chat_profile_add_page", { feature_name, service_detail });
  }, [feature_name, service_detail]);

  return (
    <KeyboardScreenLayout
      isSaving={form.isSubmitting}
      StickyBottomComponent={
        <BottomButton
          label={chatProfile ? "수정" : "추가"}
          disabled={!form.isSubmitEnabled}
          loading={form.isSubmitting}
          onPress={form.submit}
        />
      }
    >
      <TopNavigation back title={chatProfile ? "대화 프로필 수정" : "대화 프로필 추가"} />
      <FormFields>
        <TextField
          essential
          label="이름"
          description="작품 내에서 나를 어떻게 부를지 입력해 주세요"
          placeholder="나의 이름"
          value={form.name}
          onChangeText={form.setName}
          maxLength={NAME_LENGTH}
          minHeight={44}
          state={form.hasNameError ? "error" : "enabled"}
          errorMessage="이름에는 특수문자를 사용할 수 없습니다"
          textInputProps={{ multiline: false }}
          bottomAdornment={<TextFieldCounter />}
        />
        <TextField
          label="정보"
          description="작품 내에 반영될 나의 정보를 입력해 주세요"
          placeholder="나이, 성별, 외형 등"
          value={form.information}
          onChangeText={form.setInformation}
          maxLength={INFORMATION_LENGTH}
          minHeight={100}
          bottomAdornment={<TextFieldCounter />}
        />
      </FormFields>
    </KeyboardScreenLayout>
  );
}
