/*
 * Sends the player's answer to one agreement of a game.
 */
import type { ARPGAgreement } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = ARPGAgreement & { gameId: string };

/**
 * The body is built field by field, which keeps `gameId` out of it.
 */
export const patchARPGAgreement = ({ gameId, type, isAgreed }: Params) =>
  ApiInstance.Tavio.patch(apiPath`/games/${gameId}/agreements`, { type, isAgreed });
