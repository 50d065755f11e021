import type { ReferralClaim, ReferralClaimResult } from "@/features/referral/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

export const postReferralClaimReward = (data: ReferralClaim) =>
  requestOnce<ReferralClaimResult>(ApiInstance.TavioCash, { url: "/referral/claim-reward", data });
