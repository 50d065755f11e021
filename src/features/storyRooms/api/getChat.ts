/*
 * Fetches one room's record from the address that deleteChat also uses.
 */
import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export const getChat = (chatId: string) => ApiInstance.TavioGen.get<ChatRoomInfo>(chatPath(chatId));
