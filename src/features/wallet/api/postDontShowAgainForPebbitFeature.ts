/*
 * Posts a cost guide dismissal to `Tavio`, its type derived from the profile field that holds it.
 */
import type { UserProfile } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export type CostGuideDismissal = NonNullable<UserProfile["pebbitCostGuideDismissal"]>;

export const postDontShowAgainForPebbitFeature = (dismissal: CostGuideDismissal) =>
  ApiInstance.Tavio.post("/profiles/cost-guide-dismissal", dismissal);
