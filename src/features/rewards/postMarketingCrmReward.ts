/*
 * Claims a CRM reward under a key that stays the same for its id while the app runs, retries
 * included.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { getClaimKey } from "./getClaimKey";
import type { CrmReward } from "./records";

export const postMarketingCrmReward = (id: string) =>
  ApiInstance.TavioCash.post<CrmReward>(apiPath`/marketing-push-rewards/crm/${id}/reward`, undefined, {
    headers: { "Idempotency-Key": getClaimKey(id) },
  });
