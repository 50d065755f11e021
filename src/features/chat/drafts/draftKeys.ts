export const episodeChatDraftKey = (chatId: string) => `episode-${chatId}`;
export const characterChatDraftKey = (chatId: string) => `character-${chatId}`;
export const partyChatDraftKey = (partyChatId: string) => `party-${partyChatId}`;
export const gameWishDraftKey = (cardId: string) => `game-${cardId}`;

/** The new text of a message that is being changed: it has nothing to do with its room's draft. */
export const editDraftKey = (messageId: string) => `edit-${messageId}`;
