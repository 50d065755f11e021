import { apiPath } from "@/services/http/apiPath";

/** The address of one room; everything that belongs to it lies below. */
export const chatPath = (chatId: string, below = "") => apiPath`/v3/chats/${chatId}` + below;
