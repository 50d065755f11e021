/*
 * Fetches a single message, addressed by its room's id and its own.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { ChatMessage } from "./records";

export const getChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.get<ChatMessage>(apiPath`/v3/chats/${chatId}/messages/${messageId}`);
