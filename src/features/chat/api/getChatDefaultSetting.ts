/*
 * Fetches the default chat setting; the request takes no parameters.
 */
import type { ChatDefaultSetting } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getChatDefaultSetting = () =>
  ApiInstance.TavioGen.get<ChatDefaultSetting>("/v3/chats/default-chat-setting");
