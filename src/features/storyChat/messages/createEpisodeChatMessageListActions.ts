/*
 * Fits the shared message cache edits to one story chat. It supplies the query name, the room, the
 * turn of a message and a loader for a single message, then returns the resulting actions with one
 * renamed and one added.
 */
import type { QueryClient } from "@tanstack/react-query";
import { createMessageListActions } from "@/features/chat/messageCache";
import { getChatMessage } from "@/features/storyRooms/api/getChatMessage";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import type { ChatMessage } from "@/features/storyRooms/records";

/** Edits of one story chat's cached messages. */
export function createEpisodeChatMessageListActions(queryClient: QueryClient, chatId: string) {
  const { queryKey } = chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: "desc" });
  const { filterMessageByTurn, ...actions } = createMessageListActions<ChatMessage>(queryClient, {
    name: String(queryKey[0]),
    room: { chatId },
    // Messages with the same parentTurnId are versions of one answer.
    getTurnId: ({ parentTurnId }) => parentTurnId,
    loadMessage: (messageId) => getChatMessage({ chatId, messageId }),
  });
  // The spread comes first, so the two names below would win over equal ones in the shared
  // actions.
  return {
    ...actions,
    filterMessageByParentTurnId: filterMessageByTurn,
    updateDynamicChipListById: (id: string, dynamicChipList: string[]) =>
      actions.patchMessageById(id, () => ({ dynamicChipList })),
  };
}
