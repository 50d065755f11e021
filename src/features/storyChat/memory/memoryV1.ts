/*
 * Serves the single-text memory of a room: finds out the room's memory version, reads the text,
 * saves a paid edit and marks an update as read. An edit goes through the paid-request helper,
 * then the edit history and the text are invalidated so that the screens show the new state.
 * Marking as read is triggered by an effect and refreshes the room info instead.
 */
import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { postReadChatSummaries, putChatRoomSummaryV1 } from "@/features/storyChat/api";
import { chatQueryKeys } from "@/features/storyChat/queries";
import { isInsufficientPebbitsError, refreshBalances } from "@/features/wallet/balance";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { usePaidRequest } from "@/services/http/retry";

/** Whether the room has the old or the new kind of memory. */
export function useGetChatSummariesVersion(chatId: string) {
  // An empty chat id sends no request, and the version stays undefined.
  const { data, isLoading, refetch } = useQuery({
    ...chatQueryKeys.getChatSummariesVersion(chatId),
    enabled: chatId !== "",
  });
  return { version: data?.version, isLoading, refetch };
}

/** The memory of old rooms: one text, empty at first. */
export function useGetChatSummariesV1(chatId: string) {
  // A failed refetch isn't reported as a failure while older data can still be shown.
  const { data, isLoading, isError, refetch } = useQuery(chatQueryKeys.getChatSummariesV1(chatId));
  return {
    isLoading,
    summary: data?.summaries[0]?.summary ?? "",
    hasFailed: isError && !data,
    retry: () => void refetch(),
  };
}

/** Paid edit of the memory. Pending until the screens below have the new text. */
export function usePutChatRoomSummaryV1({ onSuccess }: { onSuccess?: () => void } = {}) {
  const queryClient = useQueryClient();
  const sendPaid = usePaidRequest();
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // The options come from the paid-request helper and have to reach the PUT, or whatever it sets
    // for the request is lost.
    mutationFn: (change: Parameters<typeof putChatRoomSummaryV1>[0]) =>
      sendPaid(change, (options) => putChatRoomSummaryV1(change, options)),
    async onSuccess(_response, { chatId }) {
      // The caller's callback runs before the refetches, so it doesn't wait for them.
      onSuccess?.();
      toast({ title: "요약 메모리가 수정됐어요" });
      // Not awaited, so a slow balance request doesn't keep the mutation pending.
      void refreshBalances(queryClient);
      const { getChatRoomSummaryV1EditHistory, getChatSummariesV1 } = chatQueryKeys;
      // These two are awaited one after the other, which keeps the mutation pending until the
      // history and then the text have been refetched where they are in use.
      await queryClient.invalidateQueries({ queryKey: getChatRoomSummaryV1EditHistory(chatId).queryKey });
      await queryClient.invalidateQueries({ queryKey: getChatSummariesV1(chatId).queryKey });
    },
    onError(error) {
      // A short balance gets its own explanation and returns early, without the error toast or a
      // balance refresh.
      if (isInsufficientPebbitsError(error)) return explainShortBalance();
      handleErrorWithToast(error);
      // The server may have charged although the response was lost.
      void refreshBalances(queryClient);
    },
  });
}

function usePostChatSummaryReadStatus() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ chatId }: { chatId: string }) => postReadChatSummaries(chatId),
    onSuccess(_response, { chatId }) {
      // Refetches the room info in the background, without delaying the end of the mutation.
      void queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey });
    },
    onError: handleErrorWithToast,
  });
}

/** Marks an updated memory as read when its screen opens. */
export function useMarkSummaryAsRead(chatId: string, isSummaryUpdated = false) {
  const { mutate } = usePostChatSummaryReadStatus();
  // An effect event can use the current `mutate` without being a dependency, so a rerender alone
  // doesn't send the request again.
  const markAsRead = useEffectEvent(() => mutate({ chatId }));
  useEffect(() => {
    // Runs when the chat or the flag changes, and sends nothing for an empty id or a memory
    // without an update.
    if (chatId && isSummaryUpdated) markAsRead();
  }, [chatId, isSummaryUpdated]);
}
