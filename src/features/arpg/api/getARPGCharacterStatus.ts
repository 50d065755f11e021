/*
 * Requests the status of a character card within a game.
 */
import type { ARPGPlayedCardParams, GetARPGCharacterStatusResponse } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/**
 * Both ids go into the path; the remaining fields are sent as query parameters.
 */
export const getARPGCharacterStatus = ({ gameId, characterCardId, ...params }: ARPGPlayedCardParams) =>
  ApiInstance.Tavio.get<GetARPGCharacterStatusResponse>(
    apiPath`/games/${gameId}/character-cards/${characterCardId}/status`,
    { params },
  );
