/*
 * Loads a single message of a room; the ids are named because two swapped strings would still
 * compile.
 */
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCharacterChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.get<CharacterChatMessage>(apiPath`/character-chats/${chatId}/messages/${messageId}`);
