/*
 * Wraps the replacement request in a mutation that reports its outcome by toast. On success the
 * returned party goes straight into the query cache.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { patchChatReplacementModel } from "@/features/partyChat/api/patchChatReplacementModel";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";

/** Moves the party to the chat mode that takes the place of its withdrawn one. */
export function usePatchPartyChatReplacementModel(partyChatId: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: () => patchChatReplacementModel(partyChatId),
    onSuccess(party) {
      toast({ title: "대화 모드가 변경됐어요" });
      // The response is the whole party, so whoever reads this key gets the new model without
      // another request.
      queryClient.setQueryData(partyChatQueryKeys.getPartyChat(partyChatId).queryKey, party);
    },
    onError: handleErrorWithToast,
  });
}
