import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";

/** The chats that are in no folder. */
export const getUnclassifiedChatRoomListQueryKey = () =>
  chatInfiniteQuery.getChatRoomListV2({ folderId: null }).queryKey;
