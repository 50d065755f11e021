import { chatPath } from "@/features/chat/api/chatPath";
import type { ChatSummaryPosition, ChatSummaryV2 } from "@/features/storyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

type NewSummary = {
  chatId: string;
  title: string;
  summary: string;
  orderBy: "newest" | "oldest";
  position?: ChatSummaryPosition;
};

export const postChatSummariesV2 = ({ chatId, ...data }: NewSummary) =>
  requestOnce<ChatSummaryV2>(ApiInstance.TavioGen, { url: chatPath(chatId, "/summaries"), data });
