/*
 * Reads the version record of a chat's summaries, a single object and not a list.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";
import type { ChatSummaryVersion } from "./records";

export const getChatSummariesVersion = (chatId: string) =>
  ApiInstance.TavioGen.get<ChatSummaryVersion>(chatPath(chatId, "/summaries/version"));
