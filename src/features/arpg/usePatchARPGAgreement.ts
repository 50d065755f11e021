import { useMutation, useQueryClient } from "@tanstack/react-query";
import { ARPGQueryKeys } from "./ARPGQueryKeys";
import { patchARPGAgreement } from "./api/patchARPGAgreement";

/** Its failure is silent: the notice comes again. */
export function usePatchARPGAgreement() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: patchARPGAgreement,
    onSuccess: (_answer, { gameId }) =>
      queryClient.invalidateQueries({ queryKey: ARPGQueryKeys.getARPGAgreement({ gameId }).queryKey }),
  });
}
