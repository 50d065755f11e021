/*
 * Draws mission progress as a bar with numbered labels beneath it; 2 of 5 steps gives a value of
 * 50 - 10 = 40 and two highlighted labels.
 */
import { Progress } from "@/components/common/design/Progress";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { WELCOME_MISSION_TOTAL_STEPS } from "@/features/welcomeMission/steps";

/**
 * Both are optional. Without completedStep one step counts as finished, so pass 0 for none.
 */
type Props = { completedStep?: number; totalSteps?: number };

export function WelcomeMissionProgressBar({
  completedStep = 1,
  totalSteps = WELCOME_MISSION_TOTAL_STEPS,
}: Props) {
  // Numbers the labels from 1 and yields none for a total of 0 or less, for which the bar's value
  // is 0 as well.
  const steps = Array.from({ length: Math.max(0, totalSteps) }, (_, index) => index + 1);
  return (
    <VStack alignSelf="stretch" gap={8}>
      <Progress
        variant="yellow"
        accessibilityLabel={`미션 ${totalSteps}개 중 ${completedStep}개 완료`}
        value={totalSteps > 0 ? (completedStep / totalSteps) * 100 : 0}
      />
      <HStack justifyContent="space-between">
        {steps.map((step) => (
          <Typo
            key={step}
            size="xs"
            weight="medium"
            fontColor={step <= completedStep ? "yellowStroke" : "lineGray2"}
          >
            {step}단계
          </Typo>
        ))}
      </HStack>
    </VStack>
  );
}
