import { useRoomList } from "@/features/chatList/useRoomList";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";

type Params = {
  /** Null asks for the chats in no folder; absent for all. */
  folderId?: string | null;
};

/** The reader's story chats. */
export const useGetChatRoomList = (params: Params = {}) =>
  useRoomList(chatInfiniteQuery.getChatRoomListV2(params), "chats");
