/*
 * Reads the stats of one chat from the `/stats` path below that chat.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";
import type { ChatStat } from "./records";

export const getChatParameters = ({ chatId }: { chatId: string }) =>
  ApiInstance.TavioGen.get<{ stats: ChatStat[] }>(chatPath(chatId, "/stats"));
