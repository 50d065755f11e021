import type { ARPGStat } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const patchARPGStatsRedistribute = (gameId: string, cardId: string) =>
  ApiInstance.Tavio.patch<{ stats: ARPGStat[] }>(
    apiPath`/games/${gameId}/character-cards/${cardId}/stats/redistribute`,
  );
