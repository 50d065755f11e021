import { useOnboardingCheck } from "./useOnboardingCheck";

/** Whether the signed-in person has finished onboarding; absent while it isn't known. */
export const useHasOnboarding = (): boolean | undefined => useOnboardingCheck().data?.hasOnboarding;
