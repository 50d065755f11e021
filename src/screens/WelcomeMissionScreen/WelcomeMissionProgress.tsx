/*
 * Renders the two bodies of the mission screen, before the start and during the steps, along with
 * the step bar that both of them use. The components hold no state and send no requests to start
 * or claim: flags and press handlers come in as props, and the reward amount comes from a hook.
 * The bar counts claimed steps, so the start body passes 0 and the progress body passes one less
 * than the current step. Both bodies return a scroll view followed by a button row, and so need a
 * parent that lays them out in a column.
 */
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Progress } from "@/components/common/design/Progress";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { WelcomeMissionProgressCard } from "@/components/welcomeMission/WelcomeMissionProgressCard";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import type { WelcomeMissionStatus } from "@/features/welcomeMission/records";
import { getWelcomeMissionPicture, WELCOME_MISSION_TOTAL_STEPS } from "@/features/welcomeMission/steps";

type WelcomeMissionProgressBarProps = { completedStep?: number; totalSteps?: number };

/**
 * Draws the share of finished steps and a row of step labels. With completedStep 1 and totalSteps
 * 4 the value is 25, the first label is highlighted and the other three are grey. Leaving
 * completedStep out counts as one finished step, so a caller that means none has to pass 0.
 */
export function WelcomeMissionProgressBar({
  completedStep = 1,
  totalSteps = WELCOME_MISSION_TOTAL_STEPS,
}: WelcomeMissionProgressBarProps) {
  // Step numbers start at 1, so that they compare directly with completedStep. A negative total is
  // raised to 0 and gives an empty row; the value below guards against a total of 0 as well, which
  // would otherwise divide by zero.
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

/**
 * The owner runs the start request and reports it through isStarting, which puts the button into
 * its loading state.
 */
type WelcomeMissionStartProps = { isStarting?: boolean; onPressStartWelcomeMission: () => void };

const startStyles = StyleSheet.create({
  content: { flexGrow: 1, gap: 24, paddingTop: 28, paddingBottom: 16 },
});

export function WelcomeMissionStart({
  isStarting = false,
  onPressStartWelcomeMission,
}: WelcomeMissionStartProps) {
  // The amount is looked up under the key of the sixth mission's reward, the same key that the
  // progress body uses, so both promise the same number.
  const { quantity } = useGetRewardPebbitQuantity("welcomeMission6");
  return (
    <>
      <ScrollView bounces={false} style={layout.flex} contentContainerStyle={startStyles.content}>
        <VStack gap={16} ph={20}>
          <Typo size="lg" weight="semibold" textAlign="center">
            {`미션 ${WELCOME_MISSION_TOTAL_STEPS}개를 모두 달성하면`}
          </Typo>
          <WelcomeMissionProgressBar completedStep={0} />
        </VStack>
        <VStack gap={16}>
          <Typo size="xl" weight="bold" textAlign="center">
            <Typo size="xl" weight="bold" fontColor="brand">{`페빗 ${quantity}개`}</Typo>를 드릴게요
          </Typo>
          <VStack alignItems="center" pv={12} bgColor="yellowForeground">
            <Image uri={getWelcomeMissionPicture("pebbit_start")} width={185} height={100} />
          </VStack>
          <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center" ph={20}>
            페빗를 이용해 타비오의 다양한 고급 기능을 사용할 수 있어요
          </Typo>
        </VStack>
      </ScrollView>
      <VStack ph={20} pt={12}>
        <Button
          label="도전하기"
          variant="brand"
          fullWidth
          loading={isStarting}
          onPress={onPressStartWelcomeMission}
        />
      </VStack>
    </>
  );
}

type WelcomeMissionProgressProps = {
  /**
   * Means that the current step is finished but not yet claimed. It changes the button's label and
   * colour; what a press does is decided by the handler.
   */
  isComplete: boolean;
  currentStep?: number;
  /**
   * Passed on untouched to the card of the current step.
   */
  metadata?: WelcomeMissionStatus["metadata"];
  isClaiming?: boolean;
  onPressMissionButton: () => void;
};

const progressStyles = StyleSheet.create({ content: { gap: 32, padding: 20, paddingTop: 28 } });

/**
 * Shows the current step with one button, whose meaning depends on isComplete. The bar gets
 * currentStep - 1, so a finished step is not counted until its claim has moved the mission on: at
 * step 3 the labels 1 and 2 are highlighted, whether or not step 3 is complete.
 */
export function WelcomeMissionProgress({
  isComplete,
  currentStep = 1,
  metadata,
  isClaiming = false,
  onPressMissionButton,
}: WelcomeMissionProgressProps) {
  const { quantity } = useGetRewardPebbitQuantity("welcomeMission6");
  // The last claim pays the main reward, so its label names the amount; earlier claims just say
  // that the next step follows. The label is used only when isComplete is true.
  const isLast = currentStep === WELCOME_MISSION_TOTAL_STEPS;
  const claimLabel = isLast ? `페빗 ${quantity}개 받기` : "다음 단계로";
  return (
    <>
      <ScrollView bounces={false} style={layout.flex} contentContainerStyle={progressStyles.content}>
        <VStack gap={12}>
          <HStack alignItems="center" justifyContent="space-between">
            <Typo size="lg" weight="semibold">
              미션 달성도
            </Typo>
            <Tooltip
              content={`페빗 ${quantity}개`}
              position="bottom-right"
              color="yellow"
              textColor="blackAllMode"
              typoWeight="semibold"
              showCloseButton={false}
            />
          </HStack>
          <WelcomeMissionProgressBar completedStep={currentStep - 1} />
        </VStack>
        <VStack gap={12}>
          <Typo size="lg" weight="semibold">
            도전 중인 미션
          </Typo>
          <WelcomeMissionProgressCard step={currentStep} metadata={metadata} />
        </VStack>
      </ScrollView>
      <VStack ph={20} pt={12}>
        <Button
          label={isComplete ? claimLabel : "도전하러 가기"}
          variant={isComplete ? "brand" : "primary"}
          fullWidth
          loading={isClaiming}
          onPress={onPressMissionButton}
        />
      </VStack>
    </>
  );
}
