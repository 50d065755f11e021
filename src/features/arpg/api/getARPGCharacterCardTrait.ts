/*
 * Requests the traits of one character card; the answer is an object whose `traits` field holds
 * the array.
 */
import type { ARPGCardParams, ARPGTrait } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGCharacterCardTrait = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<{ traits: ARPGTrait[] }>(apiPath`/games/${gameId}/character-cards/${cardId}/traits`);
