/*
 * Changes a character card with a partial update.
 */
import type { ARPGCardParams, ARPGUpdatedType } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = ARPGCardParams & { profileImage?: string; updatedTypes?: ARPGUpdatedType[] };

/**
 * Everything except the two ids becomes the body, so a field added to `Params` is sent too.
 */
export const patchARPGCharacterCard = ({ gameId, cardId, ...body }: Params) =>
  ApiInstance.Tavio.patch(apiPath`/games/${gameId}/character-cards/${cardId}`, body);
