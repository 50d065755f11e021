import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";

/** The chats that are in no folder. */
export const getUnclassifiedChatRoomListQueryKey = () =>
  chatInfiniteQuery.getChatRoomListV2({ folderId: null }).queryKey;
