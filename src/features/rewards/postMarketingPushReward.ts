/*
 * Claims a push reward; asking again in the same run sends the same key for the id.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { getClaimKey } from "./getClaimKey";

export const postMarketingPushReward = (id: string) =>
  ApiInstance.TavioCash.post<void>(apiPath`/marketing-push-rewards/${id}/reward`, undefined, {
    headers: { "Idempotency-Key": getClaimKey(id) },
  });
