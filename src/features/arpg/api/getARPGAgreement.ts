/*
 * Fetches a game's agreements; the list comes inside an object under agreements, not as a bare
 * array.
 */
import type { ARPGAgreement } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getARPGAgreement = ({ gameId }: { gameId: string }) =>
  ApiInstance.Tavio.get<{ agreements: ARPGAgreement[] }>(apiPath`/games/${gameId}/agreements`);
