import { createQueryKeys } from "@lukemorales/query-key-factory";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getCharacterChat } from "./api/getCharacterChat";
import { getCharacterChatByCharacterId } from "./api/getCharacterChatByCharacterId";
import { getCharacterChatSummaries } from "./api/getCharacterChatSummaries";

/**
 * Each key holds the id that its `queryFn` uses, so two rooms never share an entry.
 */
export const characterChatQueryKeys = createQueryKeys("@characterChat", {
  getCharacterChat: (chatId: string) => ({ queryKey: [chatId], queryFn: () => getCharacterChat(chatId) }),
  getCharacterChatByCharacterId: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getCharacterChatByCharacterId(characterId),
  }),
  getCharacterChatSummaries: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getCharacterChatSummaries(chatId),
  }),
});

// Lookups by character and summaries are left without this flag.
addQueryMeta({ isSaved: true }, characterChatQueryKeys.getCharacterChat);
