import type { CharacterChat } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type Body = { characterId: string; chatProfileId?: string; title: string };

export const postCharacterChat = (body: Body) =>
  ApiInstance.TavioGen.post<CharacterChat>("/character-chats", body);
