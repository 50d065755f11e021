import type { ChatDefaultSetting } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** Changes the fields that are given. */
export const postChatDefaultSetting = (setting: Partial<ChatDefaultSetting>) =>
  ApiInstance.TavioGen.post("/v3/chats/default-chat-setting", setting);
