/*
 * Loads one page of a room's messages.
 */
import type { CharacterChatMessagePage } from "@/features/characterChat/records";
import type { ChatMessageListSortOrder } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";

type Params = CursorParams & {
  chatId: string;
  /** Newest first when absent. */
  sortOrder?: ChatMessageListSortOrder;
};

/**
 * `chatId` goes into the path and is left out of `params`, so the query string holds just the
 * cursor fields and the sort order.
 */
export const getCharacterChatMessageList = ({ chatId, ...params }: Params) =>
  ApiInstance.TavioGen.get<CharacterChatMessagePage>(apiPath`/character-chats/${chatId}/messages`, {
    params,
  });
