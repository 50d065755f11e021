import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** How many pebbits a reward brings. */
export const getRewardPebbitCount = (type: string) =>
  ApiInstance.TavioCash.get<{ quantity: number }>(apiPath`/pebbits/reward/${type}`);
