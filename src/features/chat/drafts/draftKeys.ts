/**
 * Builds draft keys whose prefix keeps equal ids of different chat kinds apart.
 */
export const episodeChatDraftKey = (chatId: string) => `episode-${chatId}`;
export const characterChatDraftKey = (chatId: string) => `character-${chatId}`;
export const partyChatDraftKey = (partyChatId: string) => `party-${partyChatId}`;
