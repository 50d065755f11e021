/*
 * Binds the general message list actions to one character chat: it supplies the list's name, the
 * room, the turn a message belongs to and a way to load a single message.
 */
import type { QueryClient } from "@tanstack/react-query";
import { getCharacterChatMessage } from "@/features/characterChat/api/getCharacterChatMessage";
import { characterChatInfiniteQuery } from "@/features/characterChat/characterChatInfiniteQuery";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { createMessageListActions } from "@/features/chat/messageCache";

/** Edits of one character chat's cached messages. */
export function createCharacterChatMessageListActions(queryClient: QueryClient, chatId: string) {
  // The key is built only for its first element, the list's name; the sort order passed here goes
  // no further.
  const { queryKey } = characterChatInfiniteQuery.getCharacterChatMessageList({ chatId, sortOrder: "desc" });
  return createMessageListActions<CharacterChatMessage>(queryClient, {
    name: String(queryKey[0]),
    room: { chatId },
    getTurnId: ({ parentMessageId }) => parentMessageId,
    loadMessage: (messageId) => getCharacterChatMessage({ chatId, messageId }),
  });
}
