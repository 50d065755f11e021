import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export type ChatBranch = { chatId: string; messageId: string; title: string };

/** Opens a new room that goes on from one message of this one. */
export const postChatByBranch = ({ chatId, ...fields }: ChatBranch) =>
  ApiInstance.TavioGen.post<ChatRoomInfo>(chatPath(chatId, "/branch"), fields);
