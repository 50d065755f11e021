/*
 * Reads, patches and deletes the messages of a story chat and keeps the cached list in step. The
 * cache edits come from the shared createMessageListActions, bound here to one chat, and a hook
 * binds them to the open room. A deletion updates the list, the ending hint and the stats by
 * itself, while a patch hands the saved message to its caller. Two small helpers tell which
 * messages are versions of one answer and whether the story goes on without a new message.
 */
import { type QueryClient, useMutation, useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { createMessageListActions } from "@/features/chat/messageCache";
import { useMessageList } from "@/features/chat/messageList";
import { flattenMessagePages } from "@/features/chat/messagePages";
import type { ChatMessageListSortOrder } from "@/features/chat/records";
import { type ChatMessagePatch, deleteChatMessage, getChatMessage, patchChatMessage } from "./api";
import { useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import { endingHintQueryKeys } from "./hints";
import { chatInfiniteQuery } from "./queries";
import { type ChatMessage, EpisodeChatMessageRole } from "./records";
import { logStatChanges, resetSnapshots, updateSnapshotsOnDeleteMessage, useSnapshots } from "./snapshots";

/** Maximum number of versions of one answer. */
export const MESSAGE_GROUP_MAX_LENGTH = 5;

/** Edits of one story chat's cached messages. */
export function createEpisodeChatMessageListActions(queryClient: QueryClient, chatId: string) {
  // No list is read here: the key is asked for just to take its first element as the name below.
  const { queryKey } = chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: "desc" });
  // Taken out of the rest, so that this action is returned under its story chat name only.
  const { filterMessageByTurn, ...actions } = createMessageListActions<ChatMessage>(queryClient, {
    name: String(queryKey[0]),
    room: { chatId },
    getTurnId: ({ parentTurnId }) => parentTurnId,
    loadMessage: (messageId) => getChatMessage({ chatId, messageId }),
  });
  return {
    ...actions,
    filterMessageByParentTurnId: filterMessageByTurn,
    // Changes the chips alone; the patch leaves the message's other fields to the cache.
    updateDynamicChipListById: (id: string, dynamicChipList: string[]) =>
      actions.patchMessageById(id, () => ({ dynamicChipList })),
  };
}

/** Whether two messages are versions of one answer. */
export const isSameTurn = (a: ChatMessage, b: ChatMessage) =>
  a.parentTurnId !== undefined && a.parentTurnId === b.parentTurnId;

/** Without a message the story continues: with a new turn, or with more text of the last answer. */
export const shouldAutoPlay = (lastMessage: ChatMessage | undefined) =>
  lastMessage !== undefined &&
  (lastMessage.role === EpisodeChatMessageRole.USER || !lastMessage.isContinuallyGeneratable);

/** Edits of the open room's cached messages. */
export function useEpisodeChatMessageListActions() {
  const queryClient = useQueryClient();
  const { chatId } = useEpisodeChatDataState();
  // The actions keep their identity until the client or the chat changes, so effects and callbacks
  // that depend on them don't run on each render.
  return useMemo(() => createEpisodeChatMessageListActions(queryClient, chatId), [queryClient, chatId]);
}

type DeleteVariables = {
  chatId: string;
  messageId: string;
  onSuccessCallback?: () => void;
};

/**
 * Lets a running deletion be found in the mutation cache from elsewhere.
 */
export const deleteEpisodeChatMessageMutationKey = ["episodeChat", "deleteMessage"];

/** Deletes a message of the open room and updates the displayed stats. */
export function useDeleteEpisodeChatMessage() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { characterInfo, hasEnding, hasParameters } = useEpisodeChatDataState();
  // This edits the list of the room in the context, while the request, hint and stats use the
  // chatId of the variables. Callers must therefore pass the open room's id.
  const { deleteMessageById } = useEpisodeChatMessageListActions();

  function updateStats({ chatId, messageId }: DeleteVariables) {
    // Read before the update below, as the log needs the values that were on show until now.
    const old = useSnapshots.getState().snapshotsInfo;
    // With no result there is nothing to compare, so the snapshots are reset and no change is
    // logged.
    const shown = updateSnapshotsOnDeleteMessage(queryClient, chatId, messageId);
    if (shown)
      logStatChanges({
        changeType: "delete",
        characterInfo,
        chatId,
        messageId,
        old,
        snapshots: shown.parameterSnapshots,
      });
    else resetSnapshots(queryClient, chatId);
  }

  return useMutation({
    mutationKey: deleteEpisodeChatMessageMutationKey,
    mutationFn: deleteChatMessage,
    onSuccess(_response, variables: DeleteVariables) {
      toast({ title: "메시지가 삭제되었어요" });
      // The message leaves the list before the caller's callback runs, so the callback already
      // finds the cache without it.
      deleteMessageById(variables.messageId);
      // Only a room with an ending has a hint that the deleted message could have influenced. The
      // refetch isn't awaited.
      if (hasEnding) {
        const { queryKey } = endingHintQueryKeys.getLatestHint(variables.chatId);
        queryClient.invalidateQueries({ queryKey });
      }
      variables.onSuccessCallback?.();
      // Comes last and only for rooms with parameters; the others have no stats to bring up to
      // date.
      if (hasParameters) updateStats(variables);
    },
    onError: handleErrorWithToast,
  });
}

/** The room's loaded messages in the given order. */
export const useGetEpisodeChatMessageList = (
  chatId: string | undefined,
  sortOrder: ChatMessageListSortOrder,
) =>
  useMessageList({
    query: chatInfiniteQuery.getChatMessageListV2({ chatId: chatId ?? "", sortOrder }),
    enabled: Boolean(chatId),
    select: flattenMessagePages,
  });

type PatchVariables = {
  params: ChatMessagePatch;
  /**
   * Gets the message as the server saved it. Without this callback the cached list keeps the old
   * text.
   */
  onSuccessCallback?: (message: ChatMessage) => void;
  onErrorCallback?: (error: Error) => void;
};

/** Saves an edited message. Callers update the list. */
export function usePatchEpisodeChatMessage() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ params }: PatchVariables) => patchChatMessage(params),
    onSuccess: (message, { onSuccessCallback }) => onSuccessCallback?.(message),
    // The toast appears in either case; the caller's callback comes in addition to it, not in its
    // place.
    onError(error, { onErrorCallback }) {
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}
