/*
 * Claims a push reward by its id and expects no data back.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postMarketingPushReward = (id: string) =>
  ApiInstance.TavioCash.post<void>(apiPath`/marketing-push-rewards/${id}/reward`);
