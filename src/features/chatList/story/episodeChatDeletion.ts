import { chatFolderInfiniteQuery } from "@/features/chatFolders/chatFolderInfiniteQuery";
import { EPISODE_CHAT_LIST_KEYS } from "@/features/storyRooms/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";

/** Where a deleted story chat would still be shown, counted or gone on with. */
export const episodeChatDeletion = {
  keys: EPISODE_CHAT_LIST_KEYS,
  field: "chats",
  related: [chatQueryKeys.getChatByStoryId, chatFolderInfiniteQuery.getChatFolders],
  success: "채팅방이 삭제되었어요",
};
