/*
 * Fetches one page of a room's messages. The chat id goes into the path, while the cursor fields
 * and the sort order are sent as query parameters.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import { chatPath } from "./chatPath";
import type { ChatMessageListSortOrder } from "./enums";
import type { ChatMessagePage } from "./records";

type Params = CursorParams & {
  chatId: string;
  /** Newest first when absent. */
  sortOrder?: ChatMessageListSortOrder;
};

export const getChatMessageList = ({ chatId, ...params }: Params) =>
  ApiInstance.TavioGen.get<ChatMessagePage>(chatPath(chatId, "/messages"), { params });
