/*
 * Posts the user's onboarding answers; the response is typed as the reward for them.
 */
import type { OnboardingReward, OnboardingSubmission } from "@/features/onboarding/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postOnboarding = (body: OnboardingSubmission) =>
  ApiInstance.Tavio.post<OnboardingReward>("/profiles/onboarding", body);
