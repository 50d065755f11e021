/*
 * Sends a friend's code to the server, which answers with the reward's amount and expiry.
 */
import type { ReferralClaim, ReferralClaimResult } from "@/features/referral/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postReferralClaimReward = (body: ReferralClaim) =>
  ApiInstance.TavioCash.post<ReferralClaimResult>("/referral/claim-reward", body);
