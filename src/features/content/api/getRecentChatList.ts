/*
 * Lists recent character chats through TavioGen, limited in number and without a cursor.
 */
import type { EpisodeChatRoomListPage } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getRecentChatList = (params: { limit: number; type: "character" }) =>
  ApiInstance.TavioGen.get<EpisodeChatRoomListPage>("/v3/chats", { params });
