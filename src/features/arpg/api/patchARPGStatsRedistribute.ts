import type { ARPGCardParams, ARPGStat } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { requestOnce } from "@/services/http/requestOnce";

type Deal = ARPGCardParams & {
  /** How often they were dealt before, as far as the player knows. */
  seen?: number;
  shownPrice?: number;
};

export const patchARPGStatsRedistribute = ({ gameId, cardId, seen, shownPrice }: Deal) =>
  requestOnce<{ stats: ARPGStat[] }>(ApiInstance.Tavio, {
    method: "patch",
    url: apiPath`/games/${gameId}/character-cards/${cardId}/stats/redistribute`,
    seen,
    shownPrice,
  });
