import type { ReferralClaim, ReferralClaimResult } from "@/features/referral/records";
import { uuid } from "@/lib/uuid";
import { ApiInstance } from "@/services/http/ApiInstance";
import { isPassingFailure } from "@/services/http/errors";

/** Kept until there is an answer: pressed again after a lost one, it is the same claim. */
let key = uuid();

export async function postReferralClaimReward(body: ReferralClaim): Promise<ReferralClaimResult> {
  try {
    const headers = { "Idempotency-Key": key };
    const result = await ApiInstance.TavioCash.post<ReferralClaimResult>("/referral/claim-reward", body, {
      headers,
    });
    key = uuid();
    return result;
  } catch (error) {
    if (!isPassingFailure(error)) key = uuid();
    throw error;
  }
}
