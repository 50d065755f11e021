import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { patchPartyChats } from "@/features/partyChat/api/patchPartyChats";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";

/** Changes a party for all its members; it is done when the party shows the change. */
export function usePatchPartyChats() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchPartyChats,
    onSuccess: (_answer, { partyChatId }) =>
      queryClient.invalidateQueries({ queryKey: partyChatQueryKeys.getPartyChat(partyChatId).queryKey }),
    onError: handleErrorWithToast,
  });
}
