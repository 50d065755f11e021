import { type QueryClient, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { reloadMyProfile } from "@/features/userProfile/reloadMyProfile";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { postAssignmentPebbit } from "./api/postAssignmentPebbit";
import { getAssignmentListKey } from "./getAssignmentListKey";

/** What a claim changes, and what one that failed may have changed, too. */
async function refreshAfterClaim(queryClient: QueryClient) {
  void refreshBalances(queryClient);
  const keys = [getAssignmentListKey(), etcQueryKeys.getSuccessfulAssignments.queryKey];
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
  await reloadMyProfile();
}

/** Claims the reward of a badge. Once granted it stays so, whatever becomes of the loads that follow. */
export function usePostAssignmentPebbit() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postAssignmentPebbit,
    onError: handleErrorWithToast,
    onSettled: () => void refreshAfterClaim(queryClient),
  });
}
