import type { ARPGCharacterCard, ARPGCharacterData } from "@/features/arpg/records/game";
import { apiPath } from "@/services/http/apiPath";
import { placeOrder } from "@/services/http/placeOrder";

/** Sent again under the same key, however late, it answers with the card of the first time. */
export const postARPGCharacterCard = (
  { gameId, ...data }: ARPGCharacterData,
  writeKey?: string,
  onLate?: () => void,
) =>
  placeOrder<ARPGCharacterCard>(
    {
      service: "TavioGen",
      url: apiPath`/games/${gameId}/character-cards`,
      data,
      hasWords: true,
      writeKey,
    },
    onLate,
  );
