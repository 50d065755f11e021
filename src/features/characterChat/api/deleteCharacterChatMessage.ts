/*
 * Deletes one message, addressed by its room and its own id.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteCharacterChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.delete<void>(apiPath`/character-chats/${chatId}/messages/${messageId}`);
