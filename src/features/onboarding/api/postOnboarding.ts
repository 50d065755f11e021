import type { OnboardingReward, OnboardingSubmission } from "@/features/onboarding/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createLastingKey } from "@/services/storage/createLastingKey";

/** Sent again after a lost answer, it still tells of the welcome pebbits. */
const key = createLastingKey("onboarding-submission");

export async function postOnboarding(body: OnboardingSubmission) {
  const headers = { "Idempotency-Key": key.get() };
  const reward = await ApiInstance.Tavio.post<OnboardingReward>("/profiles/onboarding", body, { headers });
  key.renew();
  return reward;
}
