import type { ChatGlobalSetting } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** Changes the fields that are given. */
export const postChatGlobalSetting = (setting: Partial<ChatGlobalSetting>) =>
  ApiInstance.TavioGen.post("/v3/chats/global-chat-setting", setting);
