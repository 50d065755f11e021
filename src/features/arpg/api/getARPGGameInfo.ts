/*
 * Requests the info of a single game, with the game id as the whole address.
 */
import type { ARPGGameInfo } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGGameInfo = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<ARPGGameInfo>(apiPath`/games/${gameId}`);
