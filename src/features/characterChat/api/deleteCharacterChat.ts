/*
 * Deletes one room by its id and resolves without data.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteCharacterChat = (chatId: string) =>
  ApiInstance.TavioGen.delete<void>(apiPath`/character-chats/${chatId}`);
