import type { ARPGCardParams } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { requestOnce } from "@/services/http/requestOnce";

/** Makes another character out of the one that the player has `seen`. */
export const patchARPGCharacterReroll = ({ gameId, cardId }: ARPGCardParams, seen?: object) =>
  requestOnce<void>(ApiInstance.TavioGen, {
    method: "patch",
    url: apiPath`/games/${gameId}/character-cards/${cardId}/reroll`,
    seen,
  });
