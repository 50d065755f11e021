/*
 * Marks a room's summaries as read; no body is needed.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postReadCharacterChatSummaries = (chatId: string) =>
  ApiInstance.TavioGen.post<void>(apiPath`/character-chats/${chatId}/summaries/read`);
