/*
 * Deletes one room, identified by its address alone.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export const deleteChat = (chatId: string) => ApiInstance.TavioGen.delete<void>(chatPath(chatId));
