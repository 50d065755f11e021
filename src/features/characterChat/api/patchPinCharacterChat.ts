/*
 * Pins a room with a PATCH that needs no body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const patchPinCharacterChat = (chatId: string) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/character-chats/${chatId}/pin`);
