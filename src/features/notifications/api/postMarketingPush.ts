import { ApiInstance } from "@/services/http/ApiInstance";

/** Gives the consent to marketing pushes for the reward that is promised for it. */
export const postMarketingPush = () => ApiInstance.TavioCash.post<void>("/marketing-push-rewards");
