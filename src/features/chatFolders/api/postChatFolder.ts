import type { ChatFolder } from "@/features/chatFolders/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce } from "@/services/http/createOnce";

export type NewChatFolder = {
  name: string;
  /** What it holds from the start. */
  chatIds?: string[];
};

export const postChatFolder = (body: NewChatFolder) =>
  createOnce<ChatFolder>(ApiInstance.TavioGen, "/chat-folders", body);
