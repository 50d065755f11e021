/*
 * Sends a paid rewrite of a room's memory, then refreshes the balances, the edit history and the
 * text. The caller's onSuccess and the toast come first, while the mutation is still pending. A
 * short balance gets its own explanation instead of the usual error toast.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { isInsufficientPebbitsError, refreshBalances } from "@/features/wallet/balance";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { usePaidRequest } from "@/services/http/retry";
import { putChatRoomSummaryV1 } from "./api/putChatRoomSummaryV1";

/** Rewrites the memory for its price. It is done when the screens below show the new text. */
export function usePutChatRoomSummaryV1({ onSuccess }: { onSuccess?: () => void } = {}) {
  const queryClient = useQueryClient();
  const sendPaid = usePaidRequest();
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: (change: Parameters<typeof putChatRoomSummaryV1>[0]) =>
      sendPaid(change, (options) => putChatRoomSummaryV1(change, options)),
    async onSuccess(_answer, { chatId }) {
      onSuccess?.();
      toast({ title: "요약 메모리가 수정됐어요" });
      void refreshBalances(queryClient);
      const { getChatRoomSummaryV1EditHistory, getChatSummariesV1 } = chatQueryKeys;
      // Awaited one after the other, so isPending lasts until the mounted queries for the history
      // and then the text have been loaded again. A failed refetch doesn't turn the paid rewrite
      // into an error, as invalidateQueries doesn't reject for it by default.
      await queryClient.invalidateQueries({ queryKey: getChatRoomSummaryV1EditHistory(chatId).queryKey });
      await queryClient.invalidateQueries({ queryKey: getChatSummariesV1(chatId).queryKey });
    },
    onError(error) {
      // Returns early, past both the error toast and the refresh below.
      if (isInsufficientPebbitsError(error)) return explainShortBalance();
      handleErrorWithToast(error);
      // The answer may have been lost on its way back only.
      void refreshBalances(queryClient);
    },
  });
}
