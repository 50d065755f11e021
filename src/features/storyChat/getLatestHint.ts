/*
 * Reads the latest ending hint of a chat, where the response type allows null instead.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";
import type { EndingHint } from "./records";

export const getLatestHint = (chatId: string) =>
  ApiInstance.TavioGen.get<EndingHint | null>(chatPath(chatId, "/endings/hints/latest"));
