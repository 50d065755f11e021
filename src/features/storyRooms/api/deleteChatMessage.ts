/*
 * Deletes a single message at its address below the room, hence both ids.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.delete(apiPath`/v3/chats/${chatId}/messages/${messageId}`);
