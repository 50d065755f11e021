/*
 * Tells a new user that the current welcome mission step is complete and offers the way to the
 * mission screen. The hook joins profile, mission and navigation into one small state, and the
 * component checks that state against the steps its screen asked for.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { SnackBar } from "@/components/common/popups/SnackBar";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useGetWelcomeMission } from "@/features/welcomeMission/welcomeMission";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

function useShownWelcomeMissionSnackbar() {
  const navigation = useRootNavigation();
  // A profile that hasn't loaded counts as not new, so the bar waits for it.
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile?.isNewbie === true);
  const { data } = useGetWelcomeMission();
  // The fallback 1 is never announced as a success, because without data the status isn't
  // COMPLETE.
  const currentStep = data?.currentStep ?? 1;
  return {
    currentStep,
    isShown: isNewbie && data?.status === "COMPLETE",
    onPressNavigateButton() {
      Analytics.logEvent("click_welcome_mission_snackbar_btn", {
        currentStep,
        feature_name: "",
        screen_name: "WelcomeMissionScreen",
        service_detail: "welcome_mission",
      });
      navigation.navigate("WelcomeMissionScreen");
    },
  };
}

/** Shows once that the current step is complete, on screens where that can happen. */
export function WelcomeMissionStatusSnackBar({ visibleSteps }: { visibleSteps: number[] }) {
  const { currentStep, isShown, onPressNavigateButton } = useShownWelcomeMissionSnackbar();
  // With visibleSteps [1, 5], completing step 2 shows nothing, while step 5 shows the bar with a 5
  // in its title.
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
