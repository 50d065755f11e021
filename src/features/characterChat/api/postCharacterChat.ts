/*
 * Creates a room with a character; the profile is optional, and the reply is the new room.
 */
import type { CharacterChat } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type NewCharacterChat = { characterId: string; chatProfileId?: string; title: string };

export const postCharacterChat = (chat: NewCharacterChat) =>
  ApiInstance.TavioGen.post<CharacterChat>("/character-chats", chat);
