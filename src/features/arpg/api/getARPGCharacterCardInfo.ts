/*
 * Requests a single character card by its game and card ids; the declared response type isn't
 * checked here at runtime.
 */
import type { ARPGCardParams, ARPGCharacterCard } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGCharacterCardInfo = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<ARPGCharacterCard>(apiPath`/games/${gameId}/character-cards/${cardId}`);
