/*
 * Creates a folder, already holding the chats whose ids are given, and returns it as the server
 * saved it.
 */
import type { ChatFolder } from "@/features/chatFolders/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export type NewChatFolder = {
  name: string;
  /** What it holds from the start. */
  chatIds?: string[];
};

export const postChatFolder = (body: NewChatFolder) =>
  ApiInstance.TavioGen.post<ChatFolder>("/chat-folders", body);
