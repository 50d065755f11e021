import { useMutation } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { deleteChats } from "@/features/chat/api/deleteChats";
import { useRemoveChats } from "./useRemoveChats";

/** Deletes the story chats that were picked from a list. */
export function useDeleteChatsInline() {
  const removeChats = useRemoveChats();
  const toast = useToast();
  return useMutation({
    mutationFn: (chatIds: string[]) => removeChats(chatIds, () => deleteChats(chatIds)),
    onSuccess: () => toast({ title: "채팅방이 삭제되었어요" }),
    onError: () => toast({ title: "채팅방 삭제에 실패했어요" }),
  });
}
