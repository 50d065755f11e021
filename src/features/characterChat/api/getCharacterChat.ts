/*
 * Loads one room by its own id, not by its character's; errors reach the caller.
 */
import type { CharacterChat } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCharacterChat = (chatId: string) =>
  ApiInstance.TavioGen.get<CharacterChat>(apiPath`/character-chats/${chatId}`);
