/*
 * Requests one turn of a character card, nested below the card's path.
 */
import type { ARPGPlayedCardParams, ARPGTurnInfo } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = ARPGPlayedCardParams & { turnId: string };

/**
 * The three ids fill the path; no query is sent.
 */
export const getARPGTurnInfo = ({ gameId, characterCardId, turnId }: Params) =>
  ApiInstance.Tavio.get<ARPGTurnInfo>(
    apiPath`/games/${gameId}/character-cards/${characterCardId}/turns/${turnId}`,
  );
