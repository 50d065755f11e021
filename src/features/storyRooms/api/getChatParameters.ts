/*
 * Fetches the stats of one chat room, which arrive as a list under `stats`.
 */
import type { ChatStat } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export const getChatParameters = ({ chatId }: { chatId: string }) =>
  ApiInstance.TavioGen.get<{ stats: ChatStat[] }>(chatPath(chatId, "/stats"));
