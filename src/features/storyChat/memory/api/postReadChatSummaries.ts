/*
 * Marks the summaries of a chat as read, without a request body.
 */
import { chatPath } from "@/features/storyRooms/api/chatPath";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postReadChatSummaries = (chatId: string) =>
  ApiInstance.TavioGen.post(chatPath(chatId, "/summaries/read"));
