/*
 * Reads the referral rewards with the month's count and limit.
 */
import type { ReferralStatus } from "@/features/referral/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getReferralStatus = () => ApiInstance.TavioCash.get<ReferralStatus>("/referral/status");
