import type { ChatFolder } from "@/features/chatFolders/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce } from "@/services/http/createOnce";
import type { Unanswered } from "@/services/http/sendOnce";

export type NewChatFolder = {
  name: string;
  /** What it holds from the start. */
  chatIds?: string[];
};

export const postChatFolder = (body: NewChatFolder, unanswered?: Unanswered) =>
  createOnce<ChatFolder>(ApiInstance.TavioGen, "/chat-folders", body, unanswered);
