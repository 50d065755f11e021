import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import {
  getARPGAgreement,
  getARPGBrood,
  getARPGCharacterCardInfo,
  getARPGCharacterCardItem,
  getARPGCharacterCardList,
  getARPGCharacterCardSkill,
  getARPGCharacterCardStats,
  getARPGCharacterCardTrait,
  getARPGCharacterStatus,
  getARPGClass,
  getARPGGameHistories,
  getARPGGameHistory,
  getARPGGameInfo,
  getARPGGameList,
  getARPGRanking,
  getARPGRankingList,
  getARPGRankingUpdate,
  getARPGTurnInfo,
} from "./api";
import type { ARPGCardParams, ARPGPlayedCardParams, ARPGRankingType } from "./records/game";

type Game = { gameId: string };

/** Card ids are unique across games, so keys of a card omit the game id. */
export const ARPGQueryKeys = createQueryKeys("@ARPG", {
  getARPGGameList: { queryKey: null, queryFn: getARPGGameList },
  getARPGGameInfo: (params: Game) => ({ queryKey: [params.gameId], queryFn: () => getARPGGameInfo(params) }),
  getARPGAgreement: (params: Game) => ({
    queryKey: [params.gameId],
    queryFn: () => getARPGAgreement(params),
  }),
  getARPGBrood: (params: Game) => ({ queryKey: [params.gameId], queryFn: () => getARPGBrood(params) }),
  getARPGClass: (params: Game) => ({ queryKey: [params.gameId], queryFn: () => getARPGClass(params) }),
  // Only the game id enters the key, so a caller holding card parameters can pass them as they are
  // to invalidate the whole list.
  getARPGCharacterCardList: (params: Game) => ({
    queryKey: [params.gameId],
    queryFn: () => getARPGCharacterCardList(params),
  }),
  // The game id is left out of the key but still goes to the request.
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
  getARPGCharacterStatus: (params: ARPGPlayedCardParams) => ({
    queryKey: [params.gameId, params.characterCardId],
    queryFn: () => getARPGCharacterStatus(params),
  }),
  // The request knows the card's id as `characterCardId`, so `cardId` is renamed on the way.
  getARPGHistory: ({ gameId, cardId, historyId }: ARPGCardParams & { historyId: string }) => ({
    queryKey: [gameId, cardId, historyId],
    queryFn: () => getARPGGameHistory({ gameId, characterCardId: cardId, historyId }),
  }),
  /** A page with the newest entry only. */
  getARPGLastHistory: (params: ARPGPlayedCardParams) => ({
    queryKey: [params.gameId, params.characterCardId],
    // The limit comes after the spread, so it wins over one carried in by `params`.
    queryFn: () => getARPGGameHistories({ ...params, limit: 1 }),
  }),
  // `type` is in the key, so the "turn" and "stat" rankings are cached side by side instead of
  // overwriting each other.
  getARPGRanking: (params: ARPGPlayedCardParams & { type: ARPGRankingType }) => ({
    queryKey: [params.gameId, params.characterCardId, params.type],
    queryFn: () => getARPGRanking(params),
  }),
  getARPGRankingUpdate: (params: ARPGPlayedCardParams) => ({
    queryKey: [params.gameId, params.characterCardId],
    queryFn: () => getARPGRankingUpdate(params),
  }),
  getARPGTurnInfo: (params: ARPGPlayedCardParams & { turnId: string }) => ({
    queryKey: [params.gameId, params.characterCardId, params.turnId],
    queryFn: () => getARPGTurnInfo(params),
  }),
});

/**
 * These lists are read page by page and are built by the cursor helper, outside the key factory
 * above.
 */
export const ARPGInfiniteQueries = {
  getARPGGameHistories: createCursorPaginationQuery(getARPGGameHistories, 20, "getARPGGameHistories"),
  getARPGRankingList: createCursorPaginationQuery(getARPGRankingList, 20, "getARPGRankingList"),
};

/**
 * With both refetches off, a cached list is kept when a component mounts again, even if stale; the
 * first mount still fetches because there is no data yet.
 */
export const useGetARPGBrood = ({ gameId }: { gameId: string }) =>
  useQuery({ ...ARPGQueryKeys.getARPGBrood({ gameId }), refetchOnMount: false, refetchOnWindowFocus: false });

export const useGetARPGClass = ({ gameId }: { gameId: string }) =>
  useQuery({ ...ARPGQueryKeys.getARPGClass({ gameId }), refetchOnMount: false, refetchOnWindowFocus: false });

/**
 * Unlike the brood and class hooks, this leaves `refetchOnMount` at the client's default, so a
 * card's stale or invalidated data can reload when its view mounts again.
 */
export const useGetARPGCharacterCardItem = (card: ARPGCardParams) =>
  useQuery({ ...ARPGQueryKeys.getARPGCharacterCardItem(card), refetchOnWindowFocus: false });

export const useGetARPGCharacterCardSkill = (card: ARPGCardParams) =>
  useQuery({ ...ARPGQueryKeys.getARPGCharacterCardSkill(card), refetchOnWindowFocus: false });

export const useGetARPGCharacterCardStats = (card: ARPGCardParams) =>
  useQuery({ ...ARPGQueryKeys.getARPGCharacterCardStats(card), refetchOnWindowFocus: false });

export const useGetARPGCharacterCardTrait = (card: ARPGCardParams) =>
  useQuery({ ...ARPGQueryKeys.getARPGCharacterCardTrait(card), refetchOnWindowFocus: false });
