import type { CrmReward } from "@/features/rewards/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { requestOnce } from "@/services/http/requestOnce";

export const postMarketingCrmReward = (id: string) =>
  requestOnce<CrmReward>(ApiInstance.TavioCash, { url: apiPath`/marketing-push-rewards/crm/${id}/reward` });
