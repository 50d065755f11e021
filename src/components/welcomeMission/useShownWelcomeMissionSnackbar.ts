/*
 * Decides whether a new user should hear that the current welcome mission step is complete, and
 * supplies the handler that logs the click and opens the mission screen.
 */
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { useGetWelcomeMission } from "@/features/welcomeMission/welcomeMission";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

export function useShownWelcomeMissionSnackbar() {
  const navigation = useRootNavigation();
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile?.isNewbie === true);
  const { data } = useGetWelcomeMission();
  // Without data this is 1, but isShown is false then, so no step is announced too early.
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
