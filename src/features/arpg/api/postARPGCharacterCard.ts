import type { ARPGCharacterCard, ARPGCharacterData } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Sent again under the same key, it answers with the card of the first time. */
export const postARPGCharacterCard = ({ gameId, ...body }: ARPGCharacterData, idempotencyKey?: string) =>
  ApiInstance.TavioGen.post<ARPGCharacterCard>(
    apiPath`/games/${gameId}/character-cards`,
    body,
    idempotencyKey ? { headers: { "Idempotency-Key": idempotencyKey } } : undefined,
  );
