/*
 * Runs the second onboarding step, which asks for birth date and gender. The fields read and write
 * the onboarding store, so answers are still there after going back a step. Going on joins the
 * first step's route params with these two answers and opens the third step.
 */
import { type RouteProp, useRoute } from "@react-navigation/native";
import dayjs from "dayjs";
import { useEffect } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useDisableSwipeBack, useTryLogout } from "@/components/onboarding/leaveGuards";
import { NextButton, OnboardingLayout } from "@/components/onboarding/OnboardingLayout";
import { PolicyConsent } from "@/components/onboarding/PolicyConsent";
import { BirthDateField, GenderButton } from "@/components/profile/PersonalFields";
import { OnboardingAnalytics } from "@/features/onboarding/OnboardingAnalytics";
import { useOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { toIsoDate } from "@/lib/dates";
import type { RootStackParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const STEP_NUMBER = 2;
/**
 * "none" is a choice of its own, different from a gender that is not set yet, for which no button
 * is marked. The const assertion keeps the values as literals, so they fit the store's type.
 */
const GENDERS = [
  { gender: "f", label: "여성" },
  { gender: "m", label: "남성" },
  { gender: "none", label: "선택 안 함" },
] as const;

/** Second step: birth date and gender. */
export default function OnboardingSecondScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, "OnboardingSecondScreen">>();
  const { state, setState } = useOnboardingStore();
  // Only agreed holds back the next button; date and gender are passed on as they stand. The date
  // is kept as a Date and turned into text for the field. dayjs reads a plain day such as
  // "1999-03-07" as local midnight, where new Date would take it as UTC and could land on the day
  // before.
  const { agreed, date, gender } = state;
  const navigation = useRootNavigation();
  const tryLogout = useTryLogout();
  useDisableSwipeBack();
  // The empty dependency list logs the view when the screen mounts, not each time an answer
  // changes.
  useEffect(() => OnboardingAnalytics.logViewOnboardingSettingAccount({ STEP_NUMBER }), []);

  function openNextStep() {
    OnboardingAnalytics.logAirbridgeViewOnboardingSettingAccount({ STEP_NUMBER });
    OnboardingAnalytics.logClickOnboardingSettingNextButton({ STEP_NUMBER });
    // Splits the text into strings, not numbers: "1999-03-07" gives "1999", "03" and "07", with
    // the leading zeros kept. A part that is missing becomes an empty string.
    const [year = "", month = "", day = ""] = toIsoDate(date).split("-");
    // params is spread first, so the nickname and picture from the first step go along, and this
    // step's own birth and gender would win over keys of the same name.
    navigation.navigate("OnboardingThirdScreen", { ...params, birth: { year, month, day }, gender });
  }

  return (
    <OnboardingLayout
      stepNumber={STEP_NUMBER}
      title="조금만 더 알려 주세요"
      description="다른 사람에게는 보이지 않아요."
      onPressExit={tryLogout}
      buttons={
        <>
          <Button flex={1} size="large" variant="secondary" label="이전" onPress={navigation.goBack} />
          <NextButton missing={agreed ? undefined : "이용자 수칙에 동의해 주세요"} onPress={openNextStep} />
        </>
      }
    >
      <VStack gap={24}>
        <VStack gap={8}>
          <Typo weight="medium">생년월일</Typo>
          <BirthDateField
            value={toIsoDate(date)}
            isLoading={false}
            onChange={(day) => setState({ date: dayjs(day).toDate() })}
          />
        </VStack>
        <VStack gap={8}>
          <Typo weight="medium">성별</Typo>
          <HStack role="radiogroup" aria-label="성별" gap={8}>
            {GENDERS.map((each) => (
              <GenderButton
                key={each.gender}
                label={each.label}
                isChosen={gender === each.gender}
                disabled={false}
                onPress={() => setState({ gender: each.gender })}
              />
            ))}
          </HStack>
        </VStack>
        <PolicyConsent stepNumber={STEP_NUMBER} />
      </VStack>
    </OnboardingLayout>
  );
}
