/*
 * Loads one page of the user's folders, with cursor and limit sent as parameters.
 */
import type { ChatFolderPage } from "@/features/chatFolders/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export const getChatFolders = (params: CursorParams) =>
  ApiInstance.TavioGen.get<ChatFolderPage>("/chat-folders", { params });
