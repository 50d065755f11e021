/*
 * Requests page 1 of the games with a fixed limit of 20.
 */
import type { ARPGGameInfo } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getARPGGameList = () =>
  ApiInstance.Tavio.get<{ games: ARPGGameInfo[] }>("/games", { params: { limit: 20, page: 1 } });
