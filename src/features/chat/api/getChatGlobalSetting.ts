/*
 * Fetches the global chat setting; the request takes no parameters.
 */
import type { ChatGlobalSetting } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getChatGlobalSetting = () =>
  ApiInstance.TavioGen.get<ChatGlobalSetting>("/v3/chats/global-chat-setting");
