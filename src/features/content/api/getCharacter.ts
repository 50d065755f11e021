/*
 * Fetches a single character by the id placed in the path.
 */
import type { Character } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCharacter = (characterId: string) =>
  ApiInstance.Tavio.get<Character>(apiPath`/characters/${characterId}`);
