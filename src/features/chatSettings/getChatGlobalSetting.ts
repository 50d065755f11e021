/*
 * Fetches the user's settings for all rooms from the generation service.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { ChatGlobalSetting } from "./records";

export const getChatGlobalSetting = () =>
  ApiInstance.TavioGen.get<ChatGlobalSetting>("/v3/chats/global-chat-setting");
