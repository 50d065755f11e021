/*
 * Loads one page of the room list, with the cursor fields passed on unchanged as query parameters.
 */
import type { CharacterChatRoomPage } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/pagedQueries";

export const getCharacterChatRoomList = (params: CursorParams) =>
  ApiInstance.TavioGen.get<CharacterChatRoomPage>("/character-chats", { params });
