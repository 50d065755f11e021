import type { ReferralClaim, ReferralClaimResult } from "@/features/referral/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { isPassingFailure } from "@/services/http/errors";
import { createLastingKey } from "@/services/storage/createLastingKey";

/** Pressed again after a lost answer, it is the same claim. */
const key = createLastingKey("referral-claim");

export async function postReferralClaimReward(body: ReferralClaim): Promise<ReferralClaimResult> {
  try {
    const headers = { "Idempotency-Key": key.get() };
    const result = await ApiInstance.TavioCash.post<ReferralClaimResult>("/referral/claim-reward", body, {
      headers,
    });
    key.renew();
    return result;
  } catch (error) {
    if (!isPassingFailure(error)) key.renew();
    throw error;
  }
}
