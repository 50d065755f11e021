/*
 * Fetches one message of a chat room; both ids go through the `apiPath` template tag into the URL.
 */
import type { ChatMessage } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.get<ChatMessage>(apiPath`/v3/chats/${chatId}/messages/${messageId}`);
