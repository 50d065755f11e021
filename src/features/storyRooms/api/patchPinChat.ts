/*
 * Pins one room, without a body or an answer to read.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export const patchPinChat = (chatId: string) => ApiInstance.TavioGen.patch<void>(chatPath(chatId, "/pin"));
