import { type InfiniteData, type QueryClient, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { reloadMyProfile } from "@/features/userProfile/reloadMyProfile";
import { refreshBalances } from "@/features/wallet/balance";
import { postAssignmentPebbit } from "./api/postAssignmentPebbit";
import { getAssignmentListKey } from "./getAssignmentListKey";
import type { AssignmentPage } from "./records";

/** Its button goes at once, however long the new list takes. */
const dropClaimed = (queryClient: QueryClient, type: string) =>
  queryClient.setQueryData<InfiniteData<AssignmentPage>>(
    getAssignmentListKey("challenging"),
    (list) =>
      list && {
        ...list,
        pages: list.pages.map(({ assignments = [] }) => ({
          assignments: assignments.filter((each) => each.type !== type),
        })),
      },
  );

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
    onSuccess: (_claim, { type }) => void dropClaimed(queryClient, type),
    onError: handleErrorWithToast,
    onSettled: () => void refreshAfterClaim(queryClient),
  });
}
