/*
 * Deletes several rooms with one POST that lists their ids.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const deleteCharacterChats = (characterChatIds: string[]) =>
  ApiInstance.TavioGen.post<void>("/character-chats/delete", { characterChatIds });
