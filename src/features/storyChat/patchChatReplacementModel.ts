/*
 * Asks for the room's replacement model with a PATCH that has no body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";
import type { ChatRoomInfo } from "./records";

export const patchChatReplacementModel = (chatId: string) =>
  ApiInstance.TavioGen.patch<ChatRoomInfo>(chatPath(chatId, "/apply-replacement-model"));
