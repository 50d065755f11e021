/*
 * Asks the server for the user's referral link to share.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const getReferralShareLink = () =>
  ApiInstance.TavioCash.get<{ shareUrl: string }>("/referral/share-link");
