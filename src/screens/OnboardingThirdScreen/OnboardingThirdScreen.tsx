/*
 * Collects a content preference and genres, and submits them together with the form data received
 * as route params. The preference comes from usePreferredTarget and the selected genres from
 * useSubmitOnboarding, so this component holds no selection of its own; it passes both to the
 * controls and back into the submit call. The exit button goes through the logout guard, whose
 * opening and answers are logged.
 */
import { type RouteProp, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useDisableSwipeBack, useTryLogout } from "@/components/onboarding/leaveGuards";
import { OnboardingLayout } from "@/components/onboarding/OnboardingLayout";
import { usePreferredTarget } from "@/features/home/preferences";
import { OnboardingAnalytics } from "@/features/onboarding/OnboardingAnalytics";
import { useGetOnboardingGenres } from "@/features/onboarding/queries";
import type { RootStackParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { OnboardingSelectPreference, OnboardingTagList, SectionTitle } from "./OnboardingPreferences";
import { useSubmitOnboarding } from "./useSubmitOnboarding";

const STEP_NUMBER = 3;
/**
 * Shared by both answers of the exit dialog, so they log the same event and differ only in
 * btn_type.
 */
const logAnswer = (btn_type: "confirm" | "cancel") =>
  OnboardingAnalytics.logClickOnboardingModalButton({ STEP_NUMBER, btn_type });

/** Third step: content preference and genres. Submits the form. */
export default function OnboardingThirdScreen() {
  const { name, params } = useRoute<RouteProp<RootStackParamList, "OnboardingThirdScreen">>();
  const { target, targetChipList, onPressTargetChip } = usePreferredTarget(name);
  const { genres, isLoading, isFetching, retry } = useGetOnboardingGenres();
  const onboarding = useSubmitOnboarding({ formData: params, stepNumber: STEP_NUMBER });
  // Parallel arrays: the same position in both describes the same selected genre.
  const { tagIds, tagIdIndices } = onboarding;
  const navigation = useRootNavigation();
  const tryLogout = useTryLogout({
    onTryLogout: () => OnboardingAnalytics.logClickOnboardingExitButton({ STEP_NUMBER }),
    onConfirm: () => logAnswer("confirm"),
    onCancel: () => logAnswer("cancel"),
  });
  useAndroidBackHandler();
  useDisableSwipeBack();
  // The empty dependency list ties the two view events to mounting, so a tag press that renders
  // the screen again doesn't log them anew.
  useEffect(() => {
    OnboardingAnalytics.logAirbridgeViewOnboardingSettingAccount({ STEP_NUMBER });
    OnboardingAnalytics.logViewOnboardingSelectKeyword({ STEP_NUMBER });
  }, []);

  // The button for this is disabled while a submission is pending, so the user can't step back
  // from a form that is being sent.
  function goBack() {
    navigation.goBack();
    OnboardingAnalytics.logClickOnboardingSettingPrevButton({ STEP_NUMBER });
  }

  // The start button needs at least one genre, but a missing target doesn't block it. While genres
  // load, the isLoading test keeps the failure view away and an empty grid stands in. Once loading
  // is over, zero genres bring up the failure view, even if the request succeeded with an empty
  // list.
  return (
    <OnboardingLayout
      stepNumber={STEP_NUMBER}
      title="찾으시는 콘텐츠에 대해 알려주세요"
      description="선택하신 정보를 바탕으로 작품을 추천해 드릴게요."
      onPressExit={tryLogout}
      buttons={
        <>
          <Button
            flex={1}
            size="large"
            variant="secondary"
            label="이전"
            disabled={onboarding.isPending}
            onPress={goBack}
          />
          <Button
            flex={1}
            size="large"
            variant="brand"
            label="시작하기"
            disabled={tagIds.length === 0}
            loading={onboarding.isPending}
            onPress={() =>
              void onboarding.submitOnboarding({ selectedIndex: tagIdIndices, tagIdList: tagIds, target })
            }
          />
        </>
      }
    >
      <VStack gap={20}>
        <OnboardingSelectPreference
          selectedTarget={target}
          chipList={targetChipList}
          onPressChip={onPressTargetChip}
        />
        <VStack gap={12}>
          <SectionTitle title="관심 장르" hint="중복 선택" />
          {genres.length === 0 && !isLoading ? (
            <ListFailure title="장르를 불러오지 못했어요" isRetrying={isFetching} onRetry={retry} />
          ) : (
            <OnboardingTagList tags={genres} currentTags={tagIds} onPressTag={onboarding.onPressTag} />
          )}
        </VStack>
      </VStack>
    </OnboardingLayout>
  );
}
