import type { ARPGCardParams } from "@/features/arpg/records/game";
import { apiPath } from "@/services/http/apiPath";
import { placeOrder } from "@/services/http/placeOrder";

export const getRerollPath = ({ gameId, cardId }: ARPGCardParams) =>
  apiPath`/games/${gameId}/character-cards/${cardId}/reroll`;

export const patchARPGCharacterReroll = (card: ARPGCardParams, onLate?: () => void) =>
  placeOrder<void>({ service: "TavioGen", method: "patch", url: getRerollPath(card) }, onLate);
