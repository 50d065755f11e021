import type { InfiniteData, QueryClient } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/storyChat/chatInfiniteQuery";
import { ChatMessageListSortOrder, EpisodeChatMessageRole } from "@/features/storyChat/enums";
import { getChatMessage } from "@/features/storyChat/getChatMessage";
import type { ChatMessage, ChatMessagePage } from "@/features/storyChat/records";

type Pages = InfiniteData<ChatMessagePage>;

const withStreamingId = (message: ChatMessage, streamingId?: string): ChatMessage =>
  streamingId ? { ...message, streamingId } : message;

export const isSameTurn = (a: ChatMessage, b: ChatMessage) =>
  a.parentTurnId !== undefined && a.parentTurnId === b.parentTurnId;

/**
 * Edits of a room's cached messages. Those of known messages reach both orders of the list; new messages enter the
 * newest-first one, and the other order is read anew when it is next shown. Untouched pages and messages keep
 * their identity, so that their rows don't redraw.
 */
export function createMessageListActions(queryClient: QueryClient, chatId: string) {
  const newestFirst = chatInfiniteQuery.getChatMessageListV2({
    chatId,
    sortOrder: ChatMessageListSortOrder.DESC,
  });
  const oldestFirst = chatInfiniteQuery.getChatMessageListV2({
    chatId,
    sortOrder: ChatMessageListSortOrder.ASC,
  });

  const editEverywhere = (
    isTouched: (message: ChatMessage) => boolean,
    edit: (messages: ChatMessage[]) => ChatMessage[],
  ) => {
    const editPage = (page: ChatMessagePage) =>
      page.messages.some(isTouched) ? { ...page, messages: edit(page.messages) } : page;
    for (const { queryKey } of [newestFirst, oldestFirst])
      queryClient.setQueryData<Pages>(
        queryKey,
        (list) => list && { ...list, pages: list.pages.map(editPage) },
      );
  };

  const editFirstPage = (edit: (messages: ChatMessage[]) => ChatMessage[]) => {
    queryClient.setQueryData<Pages>(newestFirst.queryKey, (list) => {
      const [first, ...rest] = list?.pages ?? [];
      return list && first
        ? { ...list, pages: [{ ...first, messages: edit(first.messages) }, ...rest] }
        : list;
    });
    void queryClient.invalidateQueries({ queryKey: oldestFirst.queryKey });
  };

  const getNewestMessages = () =>
    queryClient.getQueryData<Pages>(newestFirst.queryKey)?.pages[0]?.messages ?? [];
  const hasMessage = (id: string) => getNewestMessages().some(({ _id }) => _id === id);

  const updateById = (id: string, update: (message: ChatMessage) => ChatMessage) =>
    editEverywhere(
      ({ _id }) => _id === id,
      (messages) => messages.map((message) => (message._id === id ? update(message) : message)),
    );

  const updateMessageById = (message: ChatMessage) =>
    updateById(message._id, ({ streamingId }) => withStreamingId(message, streamingId));

  const prependMessage = (message: ChatMessage) => editFirstPage((messages) => [message, ...messages]);

  return {
    hasMessage,
    prependMessage,
    updateMessageById,

    /** Takes in a stored message: in place of its placeholder or of its older copy, else as the newest. */
    storeMessage(message: ChatMessage, placeholderId = message._id) {
      if (hasMessage(placeholderId))
        editFirstPage((messages) => messages.map((old) => (old._id === placeholderId ? message : old)));
      else if (hasMessage(message._id)) updateMessageById(message);
      else prependMessage(message);
    },

    /** Changes single fields of a cached message, and keeps what else has happened to it. */
    patchMessageById: (id: string, patch: (message: ChatMessage) => Partial<ChatMessage>) =>
      updateById(id, (message) => ({ ...message, ...patch(message) })),

    /** Leaves one version of an answer: the given one. */
    filterMessageByParentTurnId: (kept: ChatMessage) =>
      editEverywhere(
        (message) => isSameTurn(message, kept),
        (messages) => {
          const drawnAs = messages.find((message) => isSameTurn(message, kept))?.streamingId;
          return messages
            .filter((message) => message._id === kept._id || !isSameTurn(message, kept))
            .map((message) => (message._id === kept._id ? withStreamingId(message, drawnAs) : message));
        },
      ),

    updateDynamicChipListById: (id: string, dynamicChipList: string[]) =>
      updateById(id, (message) => ({ ...message, dynamicChipList })),

    deleteMessageById: (id: string) =>
      editEverywhere(
        ({ _id }) => _id === id,
        (messages) => messages.filter(({ _id }) => _id !== id),
      ),

    async refetchMessageById(messageId: string): Promise<ChatMessage> {
      const message = await getChatMessage({ chatId, messageId });
      updateMessageById(message);
      return message;
    },

    /** The newest message of the room. */
    getFirstChatMessage: (): ChatMessage | undefined => getNewestMessages()[0],

    getFirstUserMessage: (): ChatMessage | undefined =>
      getNewestMessages().find(({ role }) => role === EpisodeChatMessageRole.USER),
  };
}

export type MessageListActions = ReturnType<typeof createMessageListActions>;
