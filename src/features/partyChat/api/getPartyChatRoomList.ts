/*
 * Fetches one page of `/user-party-chats`; the whole argument becomes the query, so the cursor
 * picks the page.
 */
import type { UserPartyChatPage } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/pagedQueries";

export const getPartyChatRoomList = (params: CursorParams) =>
  ApiInstance.TavioGen.get<UserPartyChatPage>("/user-party-chats", { params });
