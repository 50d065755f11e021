import { EPISODE_CHAT_LIST_KEYS } from "@/features/chat/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import { reloadRecentStoryChats } from "@/features/chat/reloadRecentStoryChats";
import { chatFolderInfiniteQuery } from "@/features/chatFolders/chatFolderInfiniteQuery";

/** Where a deleted story chat would still be shown, counted or gone on with. */
export const episodeChatDeletion = {
  keys: EPISODE_CHAT_LIST_KEYS,
  field: "chats",
  related: [chatQueryKeys.getChatByStoryId, chatFolderInfiniteQuery.getChatFolders],
  reloadHome: reloadRecentStoryChats,
  success: "채팅방이 삭제되었어요",
};
