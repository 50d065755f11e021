import { useMutation } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { deleteChat } from "@/features/chat/api/deleteChat";
import { useRemoveChats } from "./useRemoveChats";

export function useDeleteChat() {
  const removeChats = useRemoveChats();
  const toast = useToast();
  return useMutation({
    mutationFn: ({ chatId }: { chatId: string }) => removeChats([chatId], () => deleteChat(chatId)),
    onSuccess: () => toast({ title: "채팅방이 삭제되었어요" }),
    onError: () =>
      void Dialog.show({
        title: "채팅방 삭제 실패",
        description: "채팅방 삭제에 실패했어요.\n다시 시도해 주세요.",
        primaryActionLabel: "확인",
      }),
  });
}
