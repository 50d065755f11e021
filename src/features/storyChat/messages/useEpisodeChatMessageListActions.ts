import { type InfiniteData, useQueryClient } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/storyChat/chatInfiniteQuery";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { EpisodeChatMessageRole } from "@/features/storyChat/enums";
import { getChatMessage } from "@/features/storyChat/getChatMessage";
import type { ChatMessage, ChatMessagePage } from "@/features/storyChat/records";

type Pages = InfiniteData<ChatMessagePage>;
type EditMessages = (messages: ChatMessage[]) => ChatMessage[];

const withStreamingId = (message: ChatMessage, streamingId?: string): ChatMessage =>
  streamingId ? { ...message, streamingId } : message;

const isSameTurn = (a: ChatMessage, b: ChatMessage) =>
  a.parentTurnId !== undefined && a.parentTurnId === b.parentTurnId;

/**
 * Edits of the room's cached messages, in the order on screen; the first page begins with the newest while that
 * order is the usual one. Untouched pages and messages keep their identity, so their rows don't redraw.
 */
export function useEpisodeChatMessageListActions() {
  const queryClient = useQueryClient();
  const { chatId, sortOrder } = useEpisodeChatDataState();
  const { queryKey } = chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder });

  const editPages = (edit: (page: ChatMessagePage, index: number) => ChatMessagePage) =>
    queryClient.setQueryData<Pages>(queryKey, (list) => list && { ...list, pages: list.pages.map(edit) });

  const editEveryPage = (isTouched: (message: ChatMessage) => boolean, edit: EditMessages) =>
    editPages((page) => (page.messages.some(isTouched) ? { ...page, messages: edit(page.messages) } : page));

  const editFirstPage = (edit: EditMessages) =>
    editPages((page, index) => (index === 0 ? { ...page, messages: edit(page.messages) } : page));

  const updateById = (id: string, update: (message: ChatMessage) => ChatMessage) =>
    editEveryPage(
      ({ _id }) => _id === id,
      (messages) => messages.map((message) => (message._id === id ? update(message) : message)),
    );

  const updateMessageById = (message: ChatMessage) =>
    updateById(message._id, ({ streamingId }) => withStreamingId(message, streamingId));

  const getFirstMessages = () => queryClient.getQueryData<Pages>(queryKey)?.pages[0]?.messages ?? [];

  return {
    prependMessage: (message: ChatMessage) => editFirstPage((messages) => [message, ...messages]),

    replaceFirstMessage: (message: ChatMessage) =>
      editFirstPage((messages) => (messages.length ? [message, ...messages.slice(1)] : messages)),

    updateMessageById,

    /** Changes single fields of a cached message, and keeps what else has happened to it. */
    patchMessageById: (id: string, patch: (message: ChatMessage) => Partial<ChatMessage>) =>
      updateById(id, (message) => ({ ...message, ...patch(message) })),

    /** Leaves one version of an answer: the given one. */
    filterMessageByParentTurnId: (kept: ChatMessage) =>
      editEveryPage(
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
      editEveryPage(
        ({ _id }) => _id === id,
        (messages) => messages.filter(({ _id }) => _id !== id),
      ),

    async refetchMessageById(messageId: string): Promise<ChatMessage> {
      const message = await getChatMessage({ chatId, messageId });
      updateMessageById(message);
      return message;
    },

    getFirstChatMessage: (): ChatMessage | undefined => getFirstMessages()[0],

    getFirstUserMessage: (): ChatMessage | undefined =>
      getFirstMessages().find(({ role }) => role === EpisodeChatMessageRole.USER),
  };
}
