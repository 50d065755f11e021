/*
 * Asks the server for a character's share link, wrapped as shareUrl.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCharacterShareUrl = (characterId: string) =>
  ApiInstance.Tavio.get<{ shareUrl: string }>(apiPath`/characters/${characterId}/share-url`);
