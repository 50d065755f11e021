import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce } from "@/services/http/createOnce";
import { chatPath } from "./chatPath";

export type ChatBranch = { chatId: string; messageId: string; title: string };

/** Opens a new room that goes on from one message of this one. */
export const postChatByBranch = ({ chatId, ...fields }: ChatBranch) =>
  createOnce<ChatRoomInfo>(ApiInstance.TavioGen, chatPath(chatId, "/branch"), fields);
