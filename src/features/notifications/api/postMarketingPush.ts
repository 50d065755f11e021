import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

/** Gives the consent to marketing pushes for the reward that is promised for it. */
export const postMarketingPush = () =>
  requestOnce<void>(ApiInstance.TavioCash, { url: "/marketing-push-rewards" });
