import { useMutation, useMutationState, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { patchPartyChatSettings } from "@/features/partyChat/api/patchPartyChatSettings";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";
import type { PartyChatSettings } from "@/features/partyChat/records";

const mutationKey = ["@partyChat", "patchPartyChatSettings"];

/** Changes the reader's settings for all parties, one change at a time. */
export function usePatchPartyChatSettings() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { queryKey } = partyChatQueryKeys.getPartyChatSettings;
  return useMutation({
    mutationKey,
    scope: { id: mutationKey.join() },
    mutationFn: patchPartyChatSettings,
    onSuccess: (_answer, { userTalk }) =>
      queryClient.setQueryData<PartyChatSettings>(
        queryKey,
        (old) => old && { ...old, userTalk: { ...old.userTalk, ...userTalk } },
      ),
    onError: handleErrorWithToast,
  });
}

/** While a change is being saved the switch rests, and what is sent waits: which kind it is isn't settled. */
export const useIsSavingPartyChatSettings = () =>
  useMutationState({ filters: { mutationKey, status: "pending" } }).length > 0;
