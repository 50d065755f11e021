/** How the reader likes story chats to look: as a book's page or as bubbles. */
export const EpisodeChatBubbleTheme = { NOVEL: "novel", CHAT: "chat" } as const;
export type EpisodeChatBubbleTheme = (typeof EpisodeChatBubbleTheme)[keyof typeof EpisodeChatBubbleTheme];
