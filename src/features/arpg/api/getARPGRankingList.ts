/*
 * Requests one page of a game's ranking, chosen by `type`.
 */
import type { ARPGRankingPage, ARPGRankingType } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

/**
 * The cursor fields are optional, so a first request can leave them out.
 */
type Params = Partial<CursorParams> & { gameId: string; type: ARPGRankingType };

export const getARPGRankingList = ({ gameId, ...params }: Params) =>
  ApiInstance.Tavio.get<ARPGRankingPage>(apiPath`/games/${gameId}/rankings`, { params });
