/*
 * Holds the HTTP requests of the ARPG games, from the game list and character cards to histories,
 * rankings and agreements. Most take one params object, put its ids into the path through apiPath,
 * and send the remaining fields as query params or as the body. Nothing is caught here, so a
 * failure reaches the caller. Creating a card and rerolling it go through TavioGen, the rest
 * through Tavio.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type {
  ARPGAgreement,
  ARPGBroodList,
  ARPGCardParams,
  ARPGCharacterCard,
  ARPGCharacterData,
  ARPGClassList,
  ARPGGameHistoryPage,
  ARPGGameInfo,
  ARPGHistoryListParams,
  ARPGItem,
  ARPGPlayedCardParams,
  ARPGRankingEntry,
  ARPGRankingPage,
  ARPGRankingType,
  ARPGSkill,
  ARPGStat,
  ARPGTrait,
  ARPGTurnInfo,
  ARPGUpdatedType,
  GetARPGCharacterStatusResponse,
} from "./records/game";
import type { ARPGGameHistory } from "./records/history";

/**
 * Like the other requests with ARPGCardParams, this needs the game id as well, since cards are
 * addressed below their game.
 */
export const deleteARPGCharacterCard = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.delete(apiPath`/games/${gameId}/character-cards/${cardId}`);

export const getARPGAgreement = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<{ agreements: ARPGAgreement[] }>(apiPath`/games/${gameId}/agreements`);

export const getARPGBrood = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<ARPGBroodList>(apiPath`/games/${gameId}/broods`);

export const getARPGCharacterCardInfo = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<ARPGCharacterCard>(apiPath`/games/${gameId}/character-cards/${cardId}`);

/**
 * The list arrives inside an object, here under items; skills, stats and traits are wrapped in the
 * same way under their own names.
 */
export const getARPGCharacterCardItem = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<{ items: ARPGItem[] }>(apiPath`/games/${gameId}/character-cards/${cardId}/items`);

export const getARPGCharacterCardList = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<{ characterCards: ARPGCharacterCard[] }>(apiPath`/games/${gameId}/character-cards`);

export const getARPGCharacterCardSkill = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<{ skills: ARPGSkill[] }>(apiPath`/games/${gameId}/character-cards/${cardId}/skills`);

export const getARPGCharacterCardStats = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<{ stats: ARPGStat[] }>(apiPath`/games/${gameId}/character-cards/${cardId}/stats`);

export const getARPGCharacterCardTrait = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<{ traits: ARPGTrait[] }>(apiPath`/games/${gameId}/character-cards/${cardId}/traits`);

/**
 * The ids are taken out for the path, and only what is left goes into the query string, so neither
 * is sent twice.
 */
export const getARPGCharacterStatus = ({ gameId, characterCardId, ...params }: ARPGPlayedCardParams) =>
  ApiInstance.Tavio.get<GetARPGCharacterStatusResponse>(
    apiPath`/games/${gameId}/character-cards/${characterCardId}/status`,
    { params },
  );

export const getARPGClass = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<ARPGClassList>(apiPath`/games/${gameId}/classes`);

/**
 * Cursor and limit travel in the rest params. With limit 1, as getARPGLastHistory asks, the query
 * string carries limit=1 and the ids stay in the path.
 */
export const getARPGGameHistories = ({ gameId, characterCardId, ...params }: ARPGHistoryListParams) =>
  ApiInstance.Tavio.get<ARPGGameHistoryPage>(
    apiPath`/games/${gameId}/character-cards/${characterCardId}/histories`,
    { params },
  );

type ARPGGameHistoryParams = ARPGPlayedCardParams & { historyId: string };

/**
 * Returns the full record of one entry, whereas getARPGGameHistories returns a page.
 */
export const getARPGGameHistory = ({ gameId, characterCardId, historyId }: ARPGGameHistoryParams) =>
  ApiInstance.Tavio.get<ARPGGameHistory>(
    apiPath`/games/${gameId}/character-cards/${characterCardId}/histories/${historyId}`,
  );

export const getARPGGameInfo = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<ARPGGameInfo>(apiPath`/games/${gameId}`);

/**
 * Asks for the first page of 20 and no further ones.
 */
export const getARPGGameList = () =>
  ApiInstance.Tavio.get<{ games: ARPGGameInfo[] }>("/games", { params: { limit: 20, page: 1 } });

/** Status 409: the name is taken. */
export const getARPGNameExists = (gameId: string, name: string) =>
  ApiInstance.Tavio.get(apiPath`/games/${gameId}/character-cards/name/exists`, { params: { name } });

/**
 * The type isn't part of the path; it reaches the server as a query param.
 */
type ARPGRankingParams = ARPGPlayedCardParams & { type: ARPGRankingType };

/** Status 404: the card isn't ranked. */
export const getARPGRanking = ({ gameId, characterCardId, ...params }: ARPGRankingParams) =>
  ApiInstance.Tavio.get<{ ranking: ARPGRankingEntry }>(
    apiPath`/games/${gameId}/rankings/character-cards/${characterCardId}`,
    { params },
  );

/**
 * The cursor params are optional, so the first page can be asked for without them.
 */
type ARPGRankingListParams = Partial<CursorParams> & { gameId: string; type: ARPGRankingType };

export const getARPGRankingList = ({ gameId, ...params }: ARPGRankingListParams) =>
  ApiInstance.Tavio.get<ARPGRankingPage>(apiPath`/games/${gameId}/rankings`, { params });

/** Rankings with unseen results. */
export const getARPGRankingUpdate = ({ gameId, characterCardId, ...params }: ARPGPlayedCardParams) =>
  ApiInstance.Tavio.get<{ rankingUpdatedTypes: ARPGRankingType[] }>(
    apiPath`/games/${gameId}/rankings/character-cards/${characterCardId}/check-update`,
    { params },
  );

type ARPGTurnInfoParams = ARPGPlayedCardParams & { turnId: string };

/**
 * All three ids belong to the path, so no query params remain.
 */
export const getARPGTurnInfo = ({ gameId, characterCardId, turnId }: ARPGTurnInfoParams) =>
  ApiInstance.Tavio.get<ARPGTurnInfo>(
    apiPath`/games/${gameId}/character-cards/${characterCardId}/turns/${turnId}`,
  );

/**
 * One agreement at a time: its type says which one, isAgreed the new answer.
 */
type PatchARPGAgreementParams = ARPGAgreement & { gameId: string };

export const patchARPGAgreement = ({ gameId, type, isAgreed }: PatchARPGAgreementParams) =>
  ApiInstance.Tavio.patch(apiPath`/games/${gameId}/agreements`, { type, isAgreed });

/**
 * Both fields are optional, so a caller can change the picture, the updated types or both.
 */
type PatchARPGCharacterCardParams = ARPGCardParams & {
  profileImage?: string;
  updatedTypes?: ARPGUpdatedType[];
};

/**
 * The rest of the params is the body; a field left undefined drops out of the JSON and isn't sent
 * as a change.
 */
export const patchARPGCharacterCard = ({ gameId, cardId, ...body }: PatchARPGCharacterCardParams) =>
  ApiInstance.Tavio.patch(apiPath`/games/${gameId}/character-cards/${cardId}`, body);

/**
 * The reroll has no body. The undefined holds its place, so that options arrives as the request
 * config and not as data.
 */
export const patchARPGCharacterReroll = ({ gameId, cardId }: ARPGCardParams, options?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.patch(apiPath`/games/${gameId}/character-cards/${cardId}/reroll`, undefined, options);

/**
 * Names the rankings to mark as read, in the same form in which getARPGRankingUpdate reports them.
 */
type PatchARPGRankingUpdateParams = ARPGPlayedCardParams & { rankingUpdatedTypes: ARPGRankingType[] };

/**
 * The counterpart of getARPGRankingUpdate: the ids go into the path and rankingUpdatedTypes alone
 * into the body.
 */
export const patchARPGRankingUpdate = ({ gameId, characterCardId, ...body }: PatchARPGRankingUpdateParams) =>
  ApiInstance.Tavio.patch(
    apiPath`/games/${gameId}/rankings/character-cards/${characterCardId}/read-update`,
    body,
  );

/**
 * Sends no body and returns the new stats, so the caller can show them without asking again.
 * Options come last, as in the reroll.
 */
export const patchARPGStatsRedistribute = (
  { gameId, cardId }: ARPGCardParams,
  options?: AxiosRequestConfig,
) =>
  ApiInstance.Tavio.patch<{ stats: ARPGStat[] }>(
    apiPath`/games/${gameId}/character-cards/${cardId}/stats/redistribute`,
    undefined,
    options,
  );

/**
 * The game id goes into the path and the rest of the character data into the body; the answer is
 * the created card.
 */
export const postARPGCharacterCard = ({ gameId, ...body }: ARPGCharacterData) =>
  ApiInstance.TavioGen.post<ARPGCharacterCard>(apiPath`/games/${gameId}/character-cards`, body);
