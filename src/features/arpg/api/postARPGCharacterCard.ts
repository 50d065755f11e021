/*
 * Creates a character card through the `TavioGen` instance; all character data except `gameId`
 * forms the body.
 */
import type { ARPGCharacterCard, ARPGCharacterData } from "@/features/arpg/records/game";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postARPGCharacterCard = ({ gameId, ...body }: ARPGCharacterData) =>
  ApiInstance.TavioGen.post<ARPGCharacterCard>(apiPath`/games/${gameId}/character-cards`, body);
