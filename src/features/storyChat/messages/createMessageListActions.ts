import type { InfiniteData, QueryClient } from "@tanstack/react-query";
import { getChatMessage } from "@/features/chat/api/getChatMessage";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { EpisodeChatMessageRole } from "@/features/storyChat/enums";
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

  /** A page on its way brings the list as it was when it was asked for: what changes meanwhile changes again. */
  const edit = ({ queryKey }: typeof newestFirst, change: (list: Pages) => Pages) => {
    const apply = () => void queryClient.setQueryData<Pages>(queryKey, (list) => list && change(list));
    apply();
    const query = queryClient.getQueryCache().find({ queryKey });
    if (query && query.state.fetchStatus !== "idle") query.fetch().then(apply, () => {});
  };

  const editEverywhere = (
    isTouched: (message: ChatMessage) => boolean,
    change: (messages: ChatMessage[]) => ChatMessage[],
  ) => {
    const editPage = (page: ChatMessagePage) =>
      page.messages.some(isTouched) ? { ...page, messages: change(page.messages) } : page;
    for (const list of [newestFirst, oldestFirst])
      edit(list, ({ pages, ...rest }) => ({ ...rest, pages: pages.map(editPage) }));
  };

  const editFirstPage = (change: (messages: ChatMessage[]) => ChatMessage[]) => {
    edit(newestFirst, (list) => {
      const [first, ...rest] = list.pages;
      return first ? { ...list, pages: [{ ...first, messages: change(first.messages) }, ...rest] } : list;
    });
    void queryClient.invalidateQueries({ queryKey: oldestFirst.queryKey });
  };

  const hasMessage = (id: string) => getNewestMessages().some(({ _id }) => _id === id);
  const getNewestMessages = () =>
    queryClient.getQueryData<Pages>(newestFirst.queryKey)?.pages[0]?.messages ?? [];

  const updateById = (id: string, update: (message: ChatMessage) => ChatMessage) =>
    editEverywhere(
      ({ _id }) => _id === id,
      (messages) => messages.map((message) => (message._id === id ? update(message) : message)),
    );

  const updateMessageById = (message: ChatMessage) =>
    updateById(message._id, ({ streamingId }) => withStreamingId(message, streamingId));

  /** Takes in a message: in place of its placeholder or of its older copy, else as the newest. */
  const storeMessage = (message: ChatMessage, placeholderId = message._id) =>
    editFirstPage((messages) => {
      const ids = new Set(messages.map(({ _id }) => _id));
      const place = [placeholderId, message._id].find((id) => ids.has(id));
      if (place === undefined) return [message, ...messages];
      return messages
        .filter(({ _id }) => _id === place || _id !== message._id)
        .map((old) =>
          old._id === place ? withStreamingId(message, message.streamingId ?? old.streamingId) : old,
        );
    });

  return {
    hasMessage,
    storeMessage,
    updateMessageById,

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

    /** Of answers that nobody waited for to the end. */
    deletePlaceholders: () =>
      editEverywhere(
        ({ hasStreamed }) => hasStreamed === true,
        (messages) => messages.filter(({ hasStreamed }) => !hasStreamed),
      ),

    async refetchMessageById(messageId: string): Promise<ChatMessage> {
      const message = await getChatMessage({ chatId, messageId });
      updateMessageById(message);
      return message;
    },

    /** A message as it is cached now. */
    getMessageById: (id: string): ChatMessage | undefined =>
      [newestFirst, oldestFirst]
        .flatMap(({ queryKey }) => queryClient.getQueryData<Pages>(queryKey)?.pages ?? [])
        .flatMap(({ messages }) => messages)
        .find(({ _id }) => _id === id),

    /** The newest message of the room. */
    getFirstChatMessage: (): ChatMessage | undefined => getNewestMessages()[0],

    getFirstUserMessage: (): ChatMessage | undefined =>
      getNewestMessages().find(({ role }) => role === EpisodeChatMessageRole.USER),
  };
}

export type MessageListActions = ReturnType<typeof createMessageListActions>;
