/*
 * Reads, edits and deletes the messages of one character chat, with the query cache as the shared
 * state. The list hook turns loaded pages into groups of versions, oldest turn first. Mutations go
 * to the server first and touch the cache only on success, through the list actions built for the
 * same chatId. Suggestions are stored on the message they belong to, while a local panel state
 * decides whether they are open.
 */
import { type QueryClient, useMutation, useQueryClient } from "@tanstack/react-query";
import { useMemo, useState } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { createMessageListActions } from "@/features/chat/messageCache";
import { useMessageList, useNextPage } from "@/features/chat/messageList";
import { flattenMessagePages, groupVersions } from "@/features/chat/messagePages";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useStreamingId } from "@/features/chat/streamingAnswers";
import {
  deleteCharacterChatMessage,
  getCharacterChatMessage,
  patchCharacterChatMessage,
  postCharacterMessageRecommendation,
} from "./api";
import { characterChatInfiniteQuery } from "./queries";
import type { CharacterChatMessage } from "./records";

/** Edits of one character chat's cached messages. */
function createCharacterChatMessageListActions(queryClient: QueryClient, chatId: string) {
  // Only the first element of this key is used, as the list's name. The room is given separately
  // by its chatId, so the sort order chosen here does not reach the actions.
  const { queryKey } = characterChatInfiniteQuery.getCharacterChatMessageList({ chatId, sortOrder: "desc" });
  return createMessageListActions<CharacterChatMessage>(queryClient, {
    name: String(queryKey[0]),
    room: { chatId },
    getTurnId: ({ parentMessageId }) => parentMessageId,
    loadMessage: (messageId) => getCharacterChatMessage({ chatId, messageId }),
  });
}

export function useCharacterChatMessageListActions(chatId: string) {
  const queryClient = useQueryClient();
  // Memoized so that the actions keep their identity between renders until the client or the chat
  // changes.
  return useMemo(() => createCharacterChatMessageListActions(queryClient, chatId), [queryClient, chatId]);
}

/**
 * One constant instead of a new array per render. Its identity also tells "nothing loaded" from a
 * loaded but empty list: hasFailed compares against it, so an error after some data has arrived
 * does not count as a failure of the whole list.
 */
const NO_MESSAGES: CharacterChatMessage[] = [];

/**
 * The undefined check matters: two messages without a parent would otherwise compare as equal and
 * be joined into one turn.
 */
const isSameTurn = (a: CharacterChatMessage, b: CharacterChatMessage) =>
  a.parentMessageId !== undefined && a.parentMessageId === b.parentMessageId;

type CharacterChatMessagesOptions = { chatId: string; sortOrder: ChatMessageListSortOrder };

/** The room's loaded turns, oldest first. */
export function useCharacterChatMessages({ chatId, sortOrder }: CharacterChatMessagesOptions) {
  const { data = NO_MESSAGES, ...paging } = useMessageList({
    query: characterChatInfiniteQuery.getCharacterChatMessageList({ chatId, sortOrder }),
    select: flattenMessagePages,
  });
  // The persisted cache may contain placeholders of an earlier session.
  const currentStreamingId = useStreamingId(chatId);
  const messages = data.filter(
    ({ role, streamingId }) => role !== "streaming" || streamingId === currentStreamingId,
  );
  // groupVersions is given the newest message first in either sort order, and the outer list is
  // then turned round. Loaded as 3, 2, 1 or as 1, 2, 3, separate turns both come out as 1, 2, 3.
  // The in-place reverse works on the array that filter has just created, so the query's data
  // keeps its order.
  const newestFirst = sortOrder === ChatMessageListSortOrder.DESC ? messages : messages.reverse();
  return {
    groupList: groupVersions(newestFirst, isSameTurn).reverse(),
    fetchNextPage: useNextPage(paging),
    hasNextPage: paging.hasNextPage,
    isFetchNextPageError: paging.isFetchNextPageError,
    isPending: paging.isPending,
    hasFailed: paging.isError && data === NO_MESSAGES,
    refetch: paging.refetch,
  };
}

const ANSWER_ROLES = ["assistant", "starting-set-assistant"];

type CharacterChatMutationsOptions = {
  chatId: string;
  /** The selected version of the newest turn, which suggestions answer. */
  newestMessage?: CharacterChatMessage;
};

/** The open suggestions; `texts` is null while they load. */
type SuggestionPanel = { messageId: string; texts: string[] | null };

/** Edits and deletes messages, and loads suggestions. */
export function useCharacterChatMutations({ chatId, newestMessage }: CharacterChatMutationsOptions) {
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { deleteMessageById, patchMessageById } = useCharacterChatMessageListActions(chatId);
  const [panel, setPanel] = useState<SuggestionPanel | null>(null);

  const edit = useMutation({
    mutationFn: patchCharacterChatMessage,
    // The id selects the cached message and the other returned fields are the change. A response
    // without an id changes nothing in the cache.
    onSuccess: ({ _id, ...changed }) => _id && patchMessageById(_id, () => changed),
    onError: handleErrorWithToast,
  });
  const remove = useMutation({
    mutationFn: deleteCharacterChatMessage,
    onSuccess(_nothing, { messageId }) {
      deleteMessageById(messageId);
      toast({ title: "메시지가 삭제되었어요" });
    },
    onError: handleErrorWithToast,
  });
  const recommend = useMutation({
    mutationFn: postCharacterMessageRecommendation,
    // The texts are cached on the message they were requested for, even if the panel has been
    // closed or moved meanwhile. The panel takes them only while it shows that same message, so a
    // late answer for A cannot replace the suggestions of B.
    onSuccess({ dynamicChipList }, { rerollMessageId }) {
      patchMessageById(rerollMessageId, () => ({ dynamicChipList }));
      setPanel((open) => (open?.messageId === rerollMessageId ? { ...open, texts: dynamicChipList } : open));
    },
    onError(error, { rerollMessageId }) {
      setPanel((open) => (open?.messageId === rerollMessageId ? null : open));
      handleErrorWithToast(error);
    },
  });

  return {
    editMessage: (messageId: string, message: string) =>
      edit.mutateAsync({ characterChatId: chatId, messageId, message }),
    isEditPending: edit.isPending,
    // Resolves once the message has left the cache, and rejects on failure after the error handler
    // has run.
    async deleteMessage(messageId: string) {
      await remove.mutateAsync({ chatId, messageId });
    },
    isDeletePending: remove.isPending,

    getSuggestion() {
      // Without a newest message, or with one that has no id yet, such as a streaming placeholder,
      // nothing opens.
      const { _id, role = "", dynamicChipList } = newestMessage ?? {};
      if (!_id || !ANSWER_ROLES.includes(role)) return;
      const texts = dynamicChipList?.length ? dynamicChipList : null;
      setPanel({ messageId: _id, texts });
      // Closing and reopening the panel during a request must not start a second one; the running
      // request fills the reopened panel.
      const isLoading = recommend.isPending && recommend.variables.rerollMessageId === _id;
      if (!texts && !isLoading) recommend.mutate({ characterChatId: chatId, rerollMessageId: _id });
    },
    isSuggestionLoading: panel !== null && panel.texts === null,
    suggestion: panel?.texts ?? null,
    removeSuggestion: () => setPanel(null),
  };
}

/** Refetches one message and updates it in all cached lists. */
export function useRefetchCharacterChatMessage({ chatId }: { chatId?: string }) {
  const queryClient = useQueryClient();
  return async function refetch(messageId: string): Promise<CharacterChatMessage> {
    if (!chatId) throw new Error("chatId is required");
    // The stored message is fetched before the cache is touched, so a failed request rejects and
    // leaves the cached version as it was.
    const message = await getCharacterChatMessage({ chatId, messageId });
    createCharacterChatMessageListActions(queryClient, chatId).patchMessageById(messageId, () => message);
    return message;
  };
}
