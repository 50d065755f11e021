import { deleteCharacterChats } from "@/features/characterChat/api/deleteCharacterChats";
import { useDeleteRooms } from "@/features/chatList/useDeleteRooms";
import { characterChatDeletion } from "./characterChatDeletion";

/** Deletes the chats with characters that were picked from the list. */
export const useDeleteCharacterChats = () =>
  useDeleteRooms({
    ...characterChatDeletion,
    getIds: (chatIds: string[]) => chatIds,
    request: deleteCharacterChats,
  });
