/*
 * Fetches one page of a room's messages. `chatId` goes into the path, and whatever else the caller
 * gives, cursor fields and sort order, is sent as query parameters.
 */
import type { ChatMessageListSortOrder } from "@/features/chat/records";
import type { ChatMessagePage } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/pagedQueries";
import { chatPath } from "./chatPath";

type Params = CursorParams & {
  chatId: string;
  /** Newest first when absent. */
  sortOrder?: ChatMessageListSortOrder;
};

export const getChatMessageList = ({ chatId, ...params }: Params) =>
  ApiInstance.TavioGen.get<ChatMessagePage>(chatPath(chatId, "/messages"), { params });
