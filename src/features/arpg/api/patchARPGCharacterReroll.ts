/*
 * Asks for a reroll of a character card through the `TavioGen` instance.
 */
import type { AxiosRequestConfig } from "axios";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/**
 * The body is `undefined` so that `options` lands in the config argument.
 */
export const patchARPGCharacterReroll = ({ gameId, cardId }: ARPGCardParams, options?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.patch(apiPath`/games/${gameId}/character-cards/${cardId}/reroll`, undefined, options);
