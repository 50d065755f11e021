import { characterChatInfiniteQuery } from "@/features/characterChat/characterChatInfiniteQuery";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import { showDeletionFailure } from "@/features/chatList/showDeletionFailure";

/** Where a deleted chat with a character would still be shown or gone on with. */
export const characterChatDeletion = {
  keys: [characterChatInfiniteQuery.getCharacterChatRoomList._def],
  field: "characterChats",
  related: [characterChatQueryKeys.getCharacterChatByCharacterId],
  success: "채팅방이 삭제되었어요",
  onFailure: () => showDeletionFailure(),
};
