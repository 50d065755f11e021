/*
 * Reloads the recent chats shown for the character home by handing the shared reloader a request
 * for the room list.
 */
import type { QueryClient } from "@tanstack/react-query";
import { reloadRecentChats } from "@/features/content/reloadRecentChats";
import { getCharacterChatRoomList } from "./api/getCharacterChatRoomList";

export const reloadRecentCharacterChats = (client: QueryClient, visitedId?: string) =>
  reloadRecentChats(client, {
    home: "character",
    visitedId,
    // The request is made directly with a limit of 40, apart from the paged room list query, and
    // its page is unwrapped to the bare array of rooms.
    ask: async () => (await getCharacterChatRoomList({ limit: 40 })).characterChats,
  });
