/*
 * Combines the shared episodeChatDeletion settings with a batch request, so one success clears all
 * the picked rows from the cached lists.
 */
import { useToast } from "@/components/common/popups/useToast";
import { useDeleteRooms } from "@/features/chatList/useDeleteRooms";
import { deleteChats } from "@/features/storyRooms/api/deleteChats";
import { episodeChatDeletion } from "./episodeChatDeletion";

/** Deletes the story chats that were picked from a list. */
export function useDeleteChatsInline() {
  const toast = useToast();
  return useDeleteRooms({
    ...episodeChatDeletion,
    getIds: (chatIds: string[]) => chatIds,
    request: deleteChats,
    // Reports failure in a toast, not in the dialog that single deletion uses.
    onFailure: () => toast({ title: "채팅방 삭제에 실패했어요" }),
  });
}
