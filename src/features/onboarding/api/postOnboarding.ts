import type { OnboardingReward, OnboardingSubmission } from "@/features/onboarding/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

/** Sent again after a lost answer, it still tells of the welcome pebbits. */
export const postOnboarding = (data: OnboardingSubmission) =>
  requestOnce<OnboardingReward>(ApiInstance.Tavio, { url: "/profiles/onboarding", data });
