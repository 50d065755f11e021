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

/** With the same `writeKey` the memory is added once. */
export const postChatSummariesV2 = ({ chatId, ...data }: NewSummary, writeKey: string) =>
  ApiInstance.TavioGen.post<ChatSummaryV2>(chatPath(chatId, "/summaries"), data, {
    headers: { "Idempotency-Key": writeKey },
  });
