import type { ARPGCharacterCard, ARPGCharacterData } from "@/features/arpg/records/game";
import { apiPath } from "@/services/http/apiPath";
import { placeOrder } from "@/services/http/placeOrder";

export const getCharacterCardsPath = (gameId: string) => apiPath`/games/${gameId}/character-cards`;

/** Sent again under the same key, however late, it answers with the card of the first time. */
export const postARPGCharacterCard = (
  { gameId, ...data }: ARPGCharacterData,
  writeKey?: string,
  onLate?: () => void,
) =>
  placeOrder<ARPGCharacterCard>(
    {
      service: "TavioGen",
      url: getCharacterCardsPath(gameId),
      data,
      hasWords: true,
      writeKey,
    },
    onLate,
  );
