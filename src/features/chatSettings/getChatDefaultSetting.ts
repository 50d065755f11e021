/*
 * Fetches the settings for new story chats from the generation service.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { ChatDefaultSetting } from "./records";

export const getChatDefaultSetting = () =>
  ApiInstance.TavioGen.get<ChatDefaultSetting>("/v3/chats/default-chat-setting");
