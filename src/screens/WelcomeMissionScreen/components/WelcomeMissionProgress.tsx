/*
 * Renders the mission body for a step in progress: the bar, the reward hint, the card of the
 * current step and one button. It keeps no state of its own. The owner supplies step, completion
 * and claim state, and receives the press without being told which label was showing.
 */
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { WelcomeMissionProgressCard } from "@/components/welcomeMission/WelcomeMissionProgressCard";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import type { WelcomeMissionStatus } from "@/features/welcomeMission/records";
import { WELCOME_MISSION_TOTAL_STEPS } from "@/features/welcomeMission/steps";
import { WelcomeMissionProgressBar } from "./WelcomeMissionProgressBar";

type Props = {
  /**
   * True when the step is done and waits for its claim. It selects the label and the variant, not
   * the action.
   */
  isComplete: boolean;
  currentStep?: number;
  metadata?: WelcomeMissionStatus["metadata"];
  /**
   * Puts the button into its loading state while the claim runs.
   */
  isClaiming?: boolean;
  onPressMissionButton: () => void;
};

const styles = StyleSheet.create({ content: { gap: 32, padding: 20, paddingTop: 28 } });

/** The step that is under way, or waits to be claimed. */
export function WelcomeMissionProgress({
  isComplete,
  currentStep = 1,
  metadata,
  isClaiming = false,
  onPressMissionButton,
}: Props) {
  // One lookup feeds both the tooltip and the last claim's label, so the two amounts agree.
  const { quantity } = useGetRewardPebbitQuantity("welcomeMission6");
  // Compared with the shared total and not with a literal, so the label follows if the number of
  // steps changes.
  const isLast = currentStep === WELCOME_MISSION_TOTAL_STEPS;
  const claimLabel = isLast ? `페빗 ${quantity}개 받기` : "다음 단계로";
  // The bar receives currentStep - 1, because the current step counts only after its claim. At
  // step 1 that is 0, an empty bar; at step 4 three labels are highlighted.
  return (
    <>
      <ScrollView bounces={false} style={layout.flex} contentContainerStyle={styles.content}>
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
