/*
 * Deletes one character card, addressed in the path by its game's id and its own.
 */
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteARPGCharacterCard = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.delete(apiPath`/games/${gameId}/character-cards/${cardId}`);
