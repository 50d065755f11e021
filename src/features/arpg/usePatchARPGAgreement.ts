/*
 * Sends the agreement for a game and then has the cached agreement loaded again.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { ARPGQueryKeys } from "./ARPGQueryKeys";
import { patchARPGAgreement } from "./api/patchARPGAgreement";

/** Errors aren't shown: the notice appears again next time. */
export function usePatchARPGAgreement() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: patchARPGAgreement,
    // The returned promise keeps the mutation pending until active queries have refetched.
    onSuccess: (_answer, { gameId }) =>
      queryClient.invalidateQueries({ queryKey: ARPGQueryKeys.getARPGAgreement({ gameId }).queryKey }),
  });
}
