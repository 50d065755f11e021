/*
 * Ties each ARPG read request to its cache key, so that screens and invalidations name the same
 * entry. The factories take the request's params, pick the ids that tell one answer from another
 * for the key, and hand the params to the request when the query runs. What is left out of a key
 * can't separate two entries, so key and request have to be changed together.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getARPGAgreement } from "./api/getARPGAgreement";
import { getARPGBrood } from "./api/getARPGBrood";
import { getARPGCharacterCardInfo } from "./api/getARPGCharacterCardInfo";
import { getARPGCharacterCardItem } from "./api/getARPGCharacterCardItem";
import { getARPGCharacterCardList } from "./api/getARPGCharacterCardList";
import { getARPGCharacterCardSkill } from "./api/getARPGCharacterCardSkill";
import { getARPGCharacterCardStats } from "./api/getARPGCharacterCardStats";
import { getARPGCharacterCardTrait } from "./api/getARPGCharacterCardTrait";
import { getARPGCharacterStatus } from "./api/getARPGCharacterStatus";
import { getARPGClass } from "./api/getARPGClass";
import { getARPGGameHistories } from "./api/getARPGGameHistories";
import { getARPGGameHistory } from "./api/getARPGGameHistory";
import { getARPGGameInfo } from "./api/getARPGGameInfo";
import { getARPGGameList } from "./api/getARPGGameList";
import { getARPGRanking } from "./api/getARPGRanking";
import { getARPGRankingUpdate } from "./api/getARPGRankingUpdate";
import { getARPGTurnInfo } from "./api/getARPGTurnInfo";
import type { ARPGCardParams, ARPGPlayedCardParams, ARPGRankingType } from "./records/game";

type Game = { gameId: string };

/** Card ids are unique across games, so keys of a card omit the game id. */
export const ARPGQueryKeys = createQueryKeys("@ARPG", {
  getARPGGameList: { queryKey: null, queryFn: getARPGGameList },
  // The request is wrapped in a function because React Query passes its own context to queryFn,
  // not these params.
  getARPGGameInfo: (params: Game) => ({ queryKey: [params.gameId], queryFn: () => getARPGGameInfo(params) }),
  // The ids in the key are the same as for the game info; the entry's name has to tell them apart.
  getARPGAgreement: (params: Game) => ({
    queryKey: [params.gameId],
    queryFn: () => getARPGAgreement(params),
  }),
  getARPGBrood: (params: Game) => ({ queryKey: [params.gameId], queryFn: () => getARPGBrood(params) }),
  getARPGClass: (params: Game) => ({ queryKey: [params.gameId], queryFn: () => getARPGClass(params) }),
  // Keyed by game alone, so creating or deleting a card affects this one list.
  getARPGCharacterCardList: (params: Game) => ({
    queryKey: [params.gameId],
    queryFn: () => getARPGCharacterCardList(params),
  }),
  // The game id is missing from the key but still needed by the request, whose path contains it.
  getARPGCharacterCardInfo: (params: ARPGCardParams) => ({
    queryKey: [params.cardId],
    queryFn: () => getARPGCharacterCardInfo(params),
  }),
  getARPGCharacterCardItem: (params: ARPGCardParams) => ({
    queryKey: [params.cardId],
    queryFn: () => getARPGCharacterCardItem(params),
  }),
  getARPGCharacterCardSkill: (params: ARPGCardParams) => ({
    queryKey: [params.cardId],
    queryFn: () => getARPGCharacterCardSkill(params),
  }),
  getARPGCharacterCardStats: (params: ARPGCardParams) => ({
    queryKey: [params.cardId],
    queryFn: () => getARPGCharacterCardStats(params),
  }),
  getARPGCharacterCardTrait: (params: ARPGCardParams) => ({
    queryKey: [params.cardId],
    queryFn: () => getARPGCharacterCardTrait(params),
  }),
  // Only the two ids enter the key. A further param that changes the answer would have to be added
  // to it.
  getARPGCharacterStatus: (params: ARPGPlayedCardParams) => ({
    queryKey: [params.gameId, params.characterCardId],
    queryFn: () => getARPGCharacterStatus(params),
  }),
  // The three ids name a single entry of a card's history.
  getARPGHistory: ({ gameId, cardId, historyId }: ARPGCardParams & { historyId: string }) => ({
    queryKey: [gameId, cardId, historyId],
    // This entry takes cardId, but the request expects the same value as characterCardId.
    queryFn: () => getARPGGameHistory({ gameId, characterCardId: cardId, historyId }),
  }),
  /** A page with the newest entry only. */
  getARPGLastHistory: (params: ARPGPlayedCardParams) => ({
    queryKey: [params.gameId, params.characterCardId],
    // The limit comes after the spread, so it holds even if params brings one.
    queryFn: () => getARPGGameHistories({ ...params, limit: 1 }),
  }),
  // The type is part of the key, so a card's rankings of different types don't overwrite each
  // other.
  getARPGRanking: (params: ARPGPlayedCardParams & { type: ARPGRankingType }) => ({
    queryKey: [params.gameId, params.characterCardId, params.type],
    queryFn: () => getARPGRanking(params),
  }),
  getARPGRankingUpdate: (params: ARPGPlayedCardParams) => ({
    queryKey: [params.gameId, params.characterCardId],
    queryFn: () => getARPGRankingUpdate(params),
  }),
  // The turn id keeps the turns of one card apart.
  getARPGTurnInfo: (params: ARPGPlayedCardParams & { turnId: string }) => ({
    queryKey: [params.gameId, params.characterCardId, params.turnId],
    queryFn: () => getARPGTurnInfo(params),
  }),
});
