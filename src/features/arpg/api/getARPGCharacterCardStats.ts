/*
 * Requests the stats of one character card as an array under `stats`, addressed by game and card
 * id.
 */
import type { ARPGCardParams, ARPGStat } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGCharacterCardStats = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<{ stats: ARPGStat[] }>(apiPath`/games/${gameId}/character-cards/${cardId}/stats`);
