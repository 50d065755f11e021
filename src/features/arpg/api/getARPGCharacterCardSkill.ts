/*
 * Requests the skills of one character card; callers read the array from `skills` in the response
 * body.
 */
import type { ARPGCardParams, ARPGSkill } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGCharacterCardSkill = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<{ skills: ARPGSkill[] }>(apiPath`/games/${gameId}/character-cards/${cardId}/skills`);
