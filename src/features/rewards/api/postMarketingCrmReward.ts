/*
 * Claims a CRM reward by its id and gets its expiry and popup texts back.
 */
import type { CrmReward } from "@/features/rewards/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postMarketingCrmReward = (id: string) =>
  ApiInstance.TavioCash.post<CrmReward>(apiPath`/marketing-push-rewards/crm/${id}/reward`);
