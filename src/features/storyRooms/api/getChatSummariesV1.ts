import type { ChatSummaryV1 } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

/** Newest first: the first one is the room's memory. */
export const getChatSummariesV1 = (chatId: string) =>
  ApiInstance.TavioGen.get<{ summaries: ChatSummaryV1[] }>(chatPath(chatId, "/summaries"));
