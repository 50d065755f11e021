import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { queryMarks } from "@/services/query/queryMarks";
import { getCharacterChatMessageList } from "./api/getCharacterChatMessageList";
import { getCharacterChatRoomList } from "./api/getCharacterChatRoomList";

export const characterChatInfiniteQuery = {
  getCharacterChatMessageList: createCursorPaginationQuery(
    getCharacterChatMessageList,
    20,
    "getCharacterChatMessageList",
  ),
  getCharacterChatRoomList: createCursorPaginationQuery(
    getCharacterChatRoomList,
    20,
    "getCharacterChatRoomList",
  ),
};

queryMarks.blockDependent.add(characterChatInfiniteQuery.getCharacterChatRoomList);
queryMarks.kept.add(
  characterChatInfiniteQuery.getCharacterChatMessageList,
  characterChatInfiniteQuery.getCharacterChatRoomList,
);
