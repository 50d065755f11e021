import { ApiInstance } from "@/services/http/ApiInstance";

/** Whether the person may no longer buy. */
export const getPebbitAbuse = () => ApiInstance.TavioCash.get<boolean>("/cash/abuse");
