/*
 * Redistributes the stats of a character card and returns the resulting list under `stats`.
 */
import type { AxiosRequestConfig } from "axios";
import type { ARPGCardParams, ARPGStat } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/**
 * The request has no body; `undefined` holds its place so `options` is taken as the config.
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
