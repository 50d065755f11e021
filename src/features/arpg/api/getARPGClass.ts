/*
 * Requests the classes of one game, typed as a whole `ARPGClassList` instead of an inline wrapper.
 */
import type { ARPGClassList } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGClass = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<ARPGClassList>(apiPath`/games/${gameId}/classes`);
