import type { ARPGPlayedCardParams, ARPGRankingType } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Rankings with unseen results. */
export const getARPGRankingUpdate = ({ gameId, characterCardId, ...params }: ARPGPlayedCardParams) =>
  ApiInstance.Tavio.get<{ rankingUpdatedTypes: ARPGRankingType[] }>(
    apiPath`/games/${gameId}/rankings/character-cards/${characterCardId}/check-update`,
    { params },
  );
