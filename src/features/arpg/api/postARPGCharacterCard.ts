import type { ARPGCharacterCard, ARPGCharacterData } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { sendOnce } from "@/services/http/sendOnce";

/** Sent again under the same key, however late, it answers with the card of the first time. */
export async function postARPGCharacterCard({ gameId, ...body }: ARPGCharacterData, creationKey?: string) {
  const write = { to: `characters ${gameId}`, as: creationKey, writeKey: creationKey };
  const { result } = await sendOnce(write, (writeKey) =>
    ApiInstance.TavioGen.post<ARPGCharacterCard>(apiPath`/games/${gameId}/character-cards`, body, {
      headers: { "Idempotency-Key": writeKey },
    }),
  );
  return result;
}
