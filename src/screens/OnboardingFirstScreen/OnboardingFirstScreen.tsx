/*
 * Runs the first onboarding step, where the person sets a nickname and a picture and agrees to the
 * rules. Answers live in the onboarding store rather than in the screen; usePrefilledForm fills
 * that store from the account and the fields then write to it. Going on checks the nickname,
 * requests a profile nickname for it, stores the result and passes the answers to the second step
 * as route params. Errors from that request and from drawing a picture end up in a toast.
 */
import { useMutation } from "@tanstack/react-query";
import dayjs from "dayjs";
import Dices from "lucide-react-native/icons/dices";
import ImagePlus from "lucide-react-native/icons/image-plus";
import { useEffect, useState } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { Image } from "@/components/common/images/Image";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { usePreventBack, useTryLogout } from "@/components/onboarding/leaveGuards";
import { NextButton, OnboardingLayout } from "@/components/onboarding/OnboardingLayout";
import { PolicyConsent } from "@/components/onboarding/PolicyConsent";
import { useProfileImageUpload } from "@/components/profile/useProfileImageUpload";
import { OnboardingAnalytics } from "@/features/onboarding/OnboardingAnalytics";
import { useGetRandomProfileImage, usePostRandomNickname } from "@/features/onboarding/queries";
import { useOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { getRandomProfileImage } from "@/features/userProfile/myQueryKeys";
import { validateNickname } from "@/lib/names";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/**
 * A gender outside this table becomes "none" when the form is prefilled.
 */
const GENDERS: Record<string, "f" | "m"> = { female: "f", male: "m" };

/** Fills in the account's data, once. */
function usePrefilledForm() {
  const currentUser = useCurrentUserStore((store) => store.currentUser);
  const userProfile = useUserProfileStore((store) => store.userProfile);
  const { state, setState } = useOnboardingStore();
  const randomImage = useGetRandomProfileImage();

  // The flag lives in the store with the answers, so mounting the screen again does not overwrite
  // what has been typed.
  const { isPrefilled } = state;
  useEffect(() => {
    if (!currentUser || isPrefilled) return;
    const { birth, defaultName, name = "", gender } = currentUser;
    // The empty string matters: dayjs(undefined) would mean today, while dayjs("") is invalid and
    // leaves the stored date alone.
    const birthDate = dayjs(birth ?? "").startOf("day");
    // An empty defaultName falls back to name, and all whitespace goes: "Min Ji" becomes "MinJi".
    // If nothing is left, the stored nickname stays.
    const chatNickname = (defaultName || name).replace(/\s/g, "");
    // Each spread adds its key only when the account has a value, so missing data never replaces a
    // stored answer with undefined. isPrefilled is written in the same call, which stops the
    // effect from running its body again.
    setState({
      isPrefilled: true,
      ...(birthDate.isValid() && { date: birthDate.toDate() }),
      ...(chatNickname && { chatNickname }),
      ...(gender && { gender: GENDERS[gender] ?? "none" }),
    });
  }, [currentUser, isPrefilled, setState]);

  // The default image's address marks that no picture has been set. Once another one is stored, by
  // this effect or by the person, the effect stops writing.
  const hasPicture = state.profileImageUrl !== DEFAULT_CHARACTER_IMAGE_URL;
  // The profile's own picture goes before the random one, which serves only while the profile has
  // none.
  const picture = userProfile?.profileImage?.w600 ?? randomImage;
  useEffect(() => {
    if (!hasPicture && picture) setState({ profileImageUrl: picture });
  }, [hasPicture, picture, setState]);

  return { state, setState };
}

/**
 * A mutation rather than a query, so each call makes a new request instead of reading a cached
 * image.
 */
function useRandomPicture(onChange: (url: string) => void) {
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate, isPending } = useMutation({
    mutationFn: getRandomProfileImage,
    // A response without an image keeps the current picture.
    onSuccess: ({ image }) => image && onChange(image),
    onError: handleErrorWithToast,
  });
  // The wrapper drops the press event, which mutate would otherwise take as its variables.
  return { drawPicture: () => mutate(), isDrawing: isPending };
}

/**
 * Half of this is the corner radius, 56, which makes the picture and the background behind it
 * round.
 */
const IMAGE_SIZE = 112;

/**
 * Uploading and drawing share one onChange, so whichever finishes last decides the picture.
 */
function PictureField({ url, onChange }: { url: string; onChange: (url: string) => void }) {
  const chooseImage = useProfileImageUpload({ onChange });
  const { drawPicture, isDrawing } = useRandomPicture(onChange);
  return (
    <VStack alignItems="center" gap={16}>
      <VStack borderRadius={IMAGE_SIZE / 2} bgColor="accent">
        <Image
          uri={url}
          width={IMAGE_SIZE}
          height={IMAGE_SIZE}
          borderRadius={IMAGE_SIZE / 2}
          borderWidth={1}
          accessibilityLabel="프로필 이미지"
        />
      </VStack>
      <HStack gap={8}>
        <Button
          size="default"
          variant="secondary"
          label="랜덤으로 바꾸기"
          leftIcon={Dices}
          loading={isDrawing}
          onPress={drawPicture}
        />
        <Button
          size="default"
          variant="secondary"
          label="사진 고르기"
          leftIcon={ImagePlus}
          onPress={chooseImage}
        />
      </HStack>
    </VStack>
  );
}

const STEP_NUMBER = 1;
const NAME_LENGTH = 12;

/** First step: nickname and profile image. */
export default function OnboardingFirstScreen() {
  const { state, setState } = usePrefilledForm();
  const { agreed, chatNickname = "", profileImageUrl } = state;
  // Set only when the person tries to go on, so no error shows while they are still typing.
  const [isInvalid, setIsInvalid] = useState(false);
  const { mutateAsync: postRandomNickname, isPending } = usePostRandomNickname();
  const { handleErrorWithToast } = useApiErrorHandler();
  const navigation = useRootNavigation();
  const tryLogout = useTryLogout();
  usePreventBack(tryLogout);
  useEffect(() => OnboardingAnalytics.logViewOnboardingSettingAccount({ STEP_NUMBER }), []);

  // validateNickname returns something truthy for a bad name, and the step then ends before the
  // event, the request and the navigation. The click is logged before the request, so an attempt
  // that fails afterwards is counted too.
  async function openNextStep() {
    if (validateNickname(chatNickname)) return setIsInvalid(true);
    OnboardingAnalytics.logClickOnboardingSettingNextButton({ STEP_NUMBER });
    const name = chatNickname.trim();
    // If this rejects, nothing is stored and the screen stays; the button's catch shows the error.
    // An empty response counts as an empty profile nickname and does not stop the step.
    const { nickname: profileNickname = "" } = (await postRandomNickname({ name })) ?? {};
    setState({ profileNickname });
    navigation.navigate("OnboardingSecondScreen", { chatNickname: name, profileImageUrl, profileNickname });
  }

  // Names the first thing still missing, the nickname before the consent, or undefined when both
  // are there. A nickname of spaces alone counts as missing.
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
          onPress={() => void openNextStep().catch(handleErrorWithToast)}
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
            // Any edit clears the error; the name is checked again on the next press.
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
