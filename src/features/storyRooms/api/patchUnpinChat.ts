/*
 * Unpins one room; the path differs from that of `patchPinChat`, not the method.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export const patchUnpinChat = (chatId: string) =>
  ApiInstance.TavioGen.patch<void>(chatPath(chatId, "/unpin"));
