import type { ARPGCardParams, ARPGStat } from "@/features/arpg/records/game";
import { apiPath } from "@/services/http/apiPath";
import { placeOrder } from "@/services/http/placeOrder";

type Deal = ARPGCardParams & { shownPrice?: number };

export const getRedistributePath = ({ gameId, cardId }: ARPGCardParams) =>
  apiPath`/games/${gameId}/character-cards/${cardId}/stats/redistribute`;

export const patchARPGStatsRedistribute = ({ shownPrice, ...card }: Deal) =>
  placeOrder<{ stats: ARPGStat[] }>({
    service: "Tavio",
    method: "patch",
    url: getRedistributePath(card),
    data: { shownPrice: shownPrice?.toString() },
  });
