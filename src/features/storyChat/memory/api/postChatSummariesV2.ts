/*
 * Creates a summary in a chat and returns it. The body carries the texts, the list order and,
 * optionally, a position beside another summary.
 */
import { chatPath } from "@/features/storyRooms/api/chatPath";
import type { ChatSummaryPosition, ChatSummaryV2 } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type NewSummary = {
  chatId: string;
  title: string;
  summary: string;
  orderBy: "newest" | "oldest";
  position?: ChatSummaryPosition;
};

export const postChatSummariesV2 = ({ chatId, ...body }: NewSummary) =>
  ApiInstance.TavioGen.post<ChatSummaryV2>(chatPath(chatId, "/summaries"), body);
