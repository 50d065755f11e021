import { useEffect, useState } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField } from "@/components/common/design/TextField";
import { TextFieldCounter } from "@/components/common/design/TextFieldCounter";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useHeldScreen, useTryLogout } from "@/components/onboarding/leaveGuards";
import { NextButton, OnboardingLayout } from "@/components/onboarding/OnboardingLayout";
import { PolicyConsent } from "@/components/onboarding/PolicyConsent";
import { OnboardingAnalytics } from "@/features/onboarding/OnboardingAnalytics";
import { usePostRandomNickname } from "@/features/onboarding/queries";
import { validateNickname } from "@/lib/validateNickname";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { PictureField } from "./components/PictureField";
import { usePrefilledForm } from "./usePrefilledForm";

const STEP_NUMBER = 1;
const NAME_LENGTH = 12;

/** What characters call somebody, and their picture. */
export default function OnboardingFirstScreen() {
  const { state, setState } = usePrefilledForm();
  const { agreed, chatNickname = "", profileImageUrl } = state;
  const [isInvalid, setIsInvalid] = useState(false);
  const { mutateAsync: postRandomNickname, isPending } = usePostRandomNickname();
  const { handleErrorWithToast } = useApiErrorHandler();
  const navigation = useRootNavigation();
  const tryLogout = useTryLogout();
  useHeldScreen(tryLogout);
  useEffect(() => OnboardingAnalytics.logViewOnboardingSettingAccount({ STEP_NUMBER }), []);

  async function goOn() {
    if (validateNickname(chatNickname)) return setIsInvalid(true);
    OnboardingAnalytics.logClickOnboardingSettingNextButton({ STEP_NUMBER });
    const name = chatNickname.trim();
    const { nickname: profileNickname = "" } = (await postRandomNickname({ name })) ?? {};
    setState({ profileNickname });
    navigation.navigate("OnboardingSecondScreen", { chatNickname: name, profileImageUrl, profileNickname });
  }

  const getMissing = () => {
    if (!chatNickname.trim()) return "불러 드릴 이름을 적어 주세요";
    return agreed ? undefined : "이용자 수칙에 동의해 주세요";
  };

  return (
    <OnboardingLayout
      stepNumber={STEP_NUMBER}
      title="어떤 이름으로 불러 드릴까요?"
      description="이야기 속 캐릭터가 이 이름으로 불러요."
      onPressExit={tryLogout}
      buttons={
        <NextButton
          missing={getMissing()}
          loading={isPending}
          onPress={() => void goOn().catch(handleErrorWithToast)}
        />
      }
    >
      <VStack gap={24}>
        <PictureField url={profileImageUrl} onChange={(url) => setState({ profileImageUrl: url })} />
        <TextField
          label="이름"
          placeholder="이름을 적어 주세요"
          value={chatNickname}
          onChangeText={(text) => {
            setState({ chatNickname: text });
            setIsInvalid(false);
          }}
          maxLength={NAME_LENGTH}
          minHeight={44}
          state={isInvalid ? "error" : "enabled"}
          errorMessage="이름에는 공백, 특수문자, 이모지, 낱자(ㅋ, ㅏ)를 쓸 수 없어요"
          textInputProps={{ multiline: false }}
          bottomAdornment={<TextFieldCounter />}
        />
        <PolicyConsent stepNumber={STEP_NUMBER} />
      </VStack>
    </OnboardingLayout>
  );
}
