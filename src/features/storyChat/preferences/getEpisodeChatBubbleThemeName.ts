/*
 * Picks a layout's label; whatever isn't CHAT gets the novel one.
 */
import { EpisodeChatBubbleTheme } from "@/features/storyChat/enums";

export const getEpisodeChatBubbleThemeName = (theme: EpisodeChatBubbleTheme) =>
  theme === EpisodeChatBubbleTheme.CHAT ? "채팅형 UI" : "소설형 UI";
