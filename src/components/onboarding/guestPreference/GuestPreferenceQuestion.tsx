import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import {
  type TargetPreference,
  useUserTargetPreferenceStore,
} from "@/features/home/useUserTargetPreferenceStore";
import { OnboardingAnalytics } from "@/features/onboarding/OnboardingAnalytics";
import { GuestPreferenceCardList } from "./GuestPreferenceCardList";

type Props = { initialTarget?: TargetPreference; onSelect: (target: TargetPreference) => void };

export function GuestPreferenceQuestion({ initialTarget, onSelect }: Props) {
  const [selectedTarget, setSelectedTarget] = useState(initialTarget);
  useAndroidBackHandler();

  function select(target: TargetPreference) {
    setSelectedTarget(target);
    onSelect(target);
  }
  function answer() {
    if (!selectedTarget) return;
    useUserTargetPreferenceStore.getState().setTargetPreference(selectedTarget);
    OnboardingAnalytics.logProcessNonloginUserSettingDone({ target: selectedTarget });
  }

  return (
    <VStack ph={20} pt={28} pb={16} gap={20}>
      <VStack gap={4}>
        <Typo size="xl" leading="paragraph" weight="bold" accessibilityRole="header">
          어떤 콘텐츠를 추천해드릴까요?
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="mutedForeground">
          가입 없이 바로 추천받을 수 있어요
        </Typo>
      </VStack>
      <GuestPreferenceCardList selectedTarget={selectedTarget} onPressCard={select} />
      <Button
        fullWidth
        size="large"
        variant="brand"
        label="추천받기"
        disabled={!selectedTarget}
        onPress={answer}
      />
    </VStack>
  );
}
