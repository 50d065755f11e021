import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { requestOnce } from "@/services/http/requestOnce";

export const postMarketingPushReward = (id: string) =>
  requestOnce<void>(ApiInstance.TavioCash, { url: apiPath`/marketing-push-rewards/${id}/reward` });
