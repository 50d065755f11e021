import { ApiInstance } from "@/services/http/ApiInstance";

/** Starts the person's time-limited offers. */
export const postPromotionSession = () => ApiInstance.TavioCash.post("/cash/promotion-session");
