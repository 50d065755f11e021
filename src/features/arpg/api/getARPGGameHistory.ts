/*
 * Requests one history entry of a character card, named by its own id below the card's path.
 */
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import type { ARPGGameHistory } from "@/features/arpg/records/history";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = ARPGPlayedCardParams & { historyId: string };

/**
 * Only the three ids are used; nothing goes into the query.
 */
export const getARPGGameHistory = ({ gameId, characterCardId, historyId }: Params) =>
  ApiInstance.Tavio.get<ARPGGameHistory>(
    apiPath`/games/${gameId}/character-cards/${characterCardId}/histories/${historyId}`,
  );
