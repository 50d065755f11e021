/** How the messages of stories are laid out: like a book's page, or as bubbles. */
export type EpisodeChatBubbleTheme = "novel" | "chat";

const NAMES: Record<EpisodeChatBubbleTheme, string> = { novel: "소설형 UI", chat: "채팅형 UI" };

export const getEpisodeChatBubbleThemeName = (theme: EpisodeChatBubbleTheme) => NAMES[theme];
