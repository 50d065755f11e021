import type { CharacterChat } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { createOnce } from "@/services/http/createOnce";
import { forgetCreationsBeside } from "@/services/http/creations";

type Body = { characterId: string; chatProfileId?: string; title: string };

export const postCharacterChat = (body: Body) =>
  createOnce<CharacterChat>(ApiInstance.TavioGen, "/character-chats", body);

/** Whoever is in a room has found what they began. */
export const forgetNewCharacterChats = (chatId: string) =>
  forgetCreationsBeside(apiPath`/character-chats/${chatId}`);
