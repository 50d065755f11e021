/**
 * Route names by which the onboarding steps are recognised on the navigation stack.
 */
export const ONBOARDING_ROUTES: string[] = [
  "OnboardingFirstScreen",
  "OnboardingSecondScreen",
  "OnboardingThirdScreen",
];
