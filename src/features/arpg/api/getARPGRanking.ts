/*
 * Requests the ranking entry of one character card within a game.
 */
import type { ARPGPlayedCardParams, ARPGRankingEntry, ARPGRankingType } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/**
 * `type` isn't part of the path: it stays in the rest object and travels as a query parameter.
 */
type Params = ARPGPlayedCardParams & { type: ARPGRankingType };

/** Status 404: the card isn't ranked. */
export const getARPGRanking = ({ gameId, characterCardId, ...params }: Params) =>
  ApiInstance.Tavio.get<{ ranking: ARPGRankingEntry }>(
    apiPath`/games/${gameId}/rankings/character-cards/${characterCardId}`,
    { params },
  );
