/*
 * Asks the server for the user's own invite code.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const getReferralMyCode = () => ApiInstance.TavioCash.get<{ inviteCode: string }>("/referral/my-code");
