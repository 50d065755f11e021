/*
 * Runs the shared reload of recent chats for the story home; the list is requested when the helper
 * calls `ask`.
 */
import type { QueryClient } from "@tanstack/react-query";
import { getRecentChatList } from "@/features/content/api/getRecentChatList";
import { reloadRecentChats } from "@/features/content/reloadRecentChats";

export const reloadRecentStoryChats = (client: QueryClient, visitedId?: string) =>
  reloadRecentChats(client, {
    home: "story",
    visitedId,
    ask: async () => (await getRecentChatList({ limit: 40, type: "character" })).chats,
  });
