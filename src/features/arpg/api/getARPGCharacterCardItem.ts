/*
 * Requests the items of one character card; they arrive wrapped in an object under `items`, not as
 * a bare array.
 */
import type { ARPGCardParams, ARPGItem } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGCharacterCardItem = ({ gameId, cardId }: ARPGCardParams) =>
  ApiInstance.Tavio.get<{ items: ARPGItem[] }>(apiPath`/games/${gameId}/character-cards/${cardId}/items`);
