/*
 * Asks whether a character has new collected images; the answer is a bare boolean.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCharacterCollectedImagesNewStatus = (characterId: string) =>
  ApiInstance.Tavio.get<boolean>(apiPath`/collected-images/characters/${characterId}/has-new`);
