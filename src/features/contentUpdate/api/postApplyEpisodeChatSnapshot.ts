import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Moves a story chat to the newest version of its story. */
export const postApplyEpisodeChatSnapshot = (chatId: string) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/v3/chats/${chatId}/snapshot/apply`, {});
