import type { ARPGStat } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { requestOnce } from "@/services/http/requestOnce";

export const patchARPGStatsRedistribute = (gameId: string, cardId: string, shownPrice?: number) =>
  requestOnce<{ stats: ARPGStat[] }>(ApiInstance.Tavio, {
    method: "patch",
    url: apiPath`/games/${gameId}/character-cards/${cardId}/stats/redistribute`,
    shownPrice,
  });
