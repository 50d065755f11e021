import { deleteChat } from "@/features/chat/api/deleteChat";
import { showDeletionFailure } from "@/features/chatList/showDeletionFailure";
import { useDeleteRooms } from "@/features/chatList/useDeleteRooms";
import { episodeChatDeletion } from "./episodeChatDeletion";

export const useDeleteChat = () =>
  useDeleteRooms({
    ...episodeChatDeletion,
    getIds: ({ chatId }: { chatId: string }) => [chatId],
    request: ({ chatId }) => deleteChat(chatId),
    onFailure: showDeletionFailure,
  });
