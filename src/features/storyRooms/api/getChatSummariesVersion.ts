/*
 * Fetches the summary version of one room, from a path beneath that of the summaries themselves.
 */
import type { ChatSummaryVersion } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export const getChatSummariesVersion = (chatId: string) =>
  ApiInstance.TavioGen.get<ChatSummaryVersion>(chatPath(chatId, "/summaries/version"));
