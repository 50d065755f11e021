import { characterChatInfiniteQuery } from "@/features/characterChat/characterChatInfiniteQuery";
import { useRoomList } from "@/features/chatList/useRoomList";

/** The reader's chats with characters. */
export const useGetCharacterChatRoomList = () =>
  useRoomList(characterChatInfiniteQuery.getCharacterChatRoomList({}), "characterChats");
