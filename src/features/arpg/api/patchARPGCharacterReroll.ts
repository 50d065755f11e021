import type { ARPGCardParams } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { requestOnce } from "@/services/http/requestOnce";

export const patchARPGCharacterReroll = ({ gameId, cardId }: ARPGCardParams) =>
  requestOnce<void>(ApiInstance.TavioGen, {
    method: "patch",
    url: apiPath`/games/${gameId}/character-cards/${cardId}/reroll`,
  });
