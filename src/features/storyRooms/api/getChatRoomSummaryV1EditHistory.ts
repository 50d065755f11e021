/*
 * Asks for a room's summaries with a limit of four, on the path that `getChatSummariesV1` reads
 * without one.
 */
import type { ChatSummaryV1 } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

const VERSIONS = 4;

export const getChatRoomSummaryV1EditHistory = (chatId: string) =>
  ApiInstance.TavioGen.get<{ summaries: ChatSummaryV1[] }>(chatPath(chatId, "/summaries"), {
    params: { limit: VERSIONS },
  });
