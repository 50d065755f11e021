import type { CharacterChat } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce, forgetCreation } from "@/services/http/createOnce";

const URL = "/character-chats";

type Body = { characterId: string; chatProfileId?: string; title: string };

export const postCharacterChat = (body: Body) => createOnce<CharacterChat>(ApiInstance.TavioGen, URL, body);

/** Whoever is in a room has found what they began. */
export const forgetNewCharacterChat = () => forgetCreation(URL);
