/*
 * Reports ranking types of a card as read.
 */
import type { ARPGPlayedCardParams, ARPGRankingType } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/**
 * The types travel in the body, together with any field of `ARPGPlayedCardParams` other than the
 * two path ids.
 */
type Params = ARPGPlayedCardParams & { rankingUpdatedTypes: ARPGRankingType[] };

export const patchARPGRankingUpdate = ({ gameId, characterCardId, ...body }: Params) =>
  ApiInstance.Tavio.patch(
    apiPath`/games/${gameId}/rankings/character-cards/${characterCardId}/read-update`,
    body,
  );
