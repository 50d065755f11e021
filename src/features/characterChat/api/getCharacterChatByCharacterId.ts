import type { CharacterChat } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** The reader's room with a character; it fails when there is none. */
export const getCharacterChatByCharacterId = (characterId: string) =>
  ApiInstance.TavioGen.get<CharacterChat>(apiPath`/character-chats/characters/${characterId}`);
