/*
 * Switches a room to its replacement model; the request names no model, so the choice isn't made
 * here.
 */
import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export const patchChatReplacementModel = (chatId: string) =>
  ApiInstance.TavioGen.patch<ChatRoomInfo>(chatPath(chatId, "/apply-replacement-model"));
