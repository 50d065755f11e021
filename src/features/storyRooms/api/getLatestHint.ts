/*
 * Fetches the latest ending hint of a room; null is a regular answer that callers must handle.
 */
import type { EndingHint } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export const getLatestHint = (chatId: string) =>
  ApiInstance.TavioGen.get<EndingHint | null>(chatPath(chatId, "/endings/hints/latest"));
