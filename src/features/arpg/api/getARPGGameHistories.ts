/*
 * Requests one page of a card's game histories.
 */
import type { ARPGGameHistoryPage, ARPGHistoryListParams } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/**
 * The ids are split off for the path, so only the remaining fields reach the query.
 */
export const getARPGGameHistories = ({ gameId, characterCardId, ...params }: ARPGHistoryListParams) =>
  ApiInstance.Tavio.get<ARPGGameHistoryPage>(
    apiPath`/games/${gameId}/character-cards/${characterCardId}/histories`,
    { params },
  );
