/*
 * Deletes one chat with a character, using the lists and messages shared with bulk deletion.
 * getIds turns the single chatId into the array form.
 */
import { deleteCharacterChat } from "@/features/characterChat/api/deleteCharacterChat";
import { useDeleteRooms } from "@/features/chatList/useDeleteRooms";
import { characterChatDeletion } from "./characterChatDeletion";

export const useDeleteCharacterChat = () =>
  useDeleteRooms({
    ...characterChatDeletion,
    getIds: ({ chatId }: { chatId: string }) => [chatId],
    request: ({ chatId }) => deleteCharacterChat(chatId),
  });
