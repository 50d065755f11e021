import type { ARPGPlayedCardParams, ARPGRankingType } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** The rankings with results that the player has not seen. */
export const getARPGRankingUpdate = ({ gameId, characterCardId, ...params }: ARPGPlayedCardParams) =>
  ApiInstance.Tavio.get<{ rankingUpdatedTypes: ARPGRankingType[] }>(
    apiPath`/games/${gameId}/rankings/character-cards/${characterCardId}/check-update`,
    { params },
  );
