import ChevronRight from "lucide-react-native/icons/chevron-right";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { SnackBar } from "@/components/common/popups/SnackBar";
import { useShownWelcomeMissionSnackbar } from "./useShownWelcomeMissionSnackbar";

/** Tells newcomers, where they finish a step of their mission, that it is done. */
export function WelcomeMissionStatusSnackBar({ visibleSteps }: { visibleSteps: number[] }) {
  const { currentStep, isShown, onPressNavigateButton } = useShownWelcomeMissionSnackbar();
  if (!isShown || !visibleSteps.includes(currentStep)) return null;
  return (
    <HStack>
      <SnackBar
        title={`웰컴 미션 ${currentStep}단계 성공!`}
        bgColor="cardForeground"
        textColor="card"
        onPress={onPressNavigateButton}
        rightElement={
          <HStack alignItems="center" gap={2}>
            <Typo size="sm" weight="semibold" leading="none" fontColor="blue">
              보러가기
            </Typo>
            <ThemedIcon width={15} color="blue">
              <ChevronRight />
            </ThemedIcon>
          </HStack>
        }
      />
    </HStack>
  );
}
