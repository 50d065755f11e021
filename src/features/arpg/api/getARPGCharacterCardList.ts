/*
 * Requests the character cards of one game; no card id is needed, and the list sits under
 * `characterCards`.
 */
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGCharacterCardList = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<{ characterCards: ARPGCharacterCard[] }>(apiPath`/games/${gameId}/character-cards`);
