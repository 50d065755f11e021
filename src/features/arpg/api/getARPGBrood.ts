/*
 * Fetches the broods of one game, whose id is the only input and part of the path.
 */
import type { ARPGBroodList } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGBrood = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<ARPGBroodList>(apiPath`/games/${gameId}/broods`);
