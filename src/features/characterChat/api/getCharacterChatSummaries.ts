/*
 * Loads the summaries of one room; reading them here doesn't send the separate request that marks
 * them read.
 */
import type { CharacterChatSummaries } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCharacterChatSummaries = (chatId: string) =>
  ApiInstance.TavioGen.get<CharacterChatSummaries>(apiPath`/character-chats/${chatId}/summaries`);
