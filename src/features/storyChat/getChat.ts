/*
 * Fetches the record of one chat room by its id.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";
import type { ChatRoomInfo } from "./records";

export const getChat = (chatId: string) => ApiInstance.TavioGen.get<ChatRoomInfo>(chatPath(chatId));
