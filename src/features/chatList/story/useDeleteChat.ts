/*
 * Deletes one story chat by combining the shared episodeChatDeletion settings with its own request
 * and failure dialog.
 */
import { showDeletionFailure } from "@/features/chatList/showDeletionFailure";
import { useDeleteRooms } from "@/features/chatList/useDeleteRooms";
import { deleteChat } from "@/features/storyRooms/api/deleteChat";
import { episodeChatDeletion } from "./episodeChatDeletion";

export const useDeleteChat = () =>
  useDeleteRooms({
    ...episodeChatDeletion,
    // This annotation also types the variables that request destructures.
    getIds: ({ chatId }: { chatId: string }) => [chatId],
    request: ({ chatId }) => deleteChat(chatId),
    onFailure: showDeletionFailure,
  });
