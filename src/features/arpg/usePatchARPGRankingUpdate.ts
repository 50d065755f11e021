import { useMutation, useQueryClient } from "@tanstack/react-query";
import { ARPGQueryKeys } from "./ARPGQueryKeys";
import { patchARPGRankingUpdate } from "./api/patchARPGRankingUpdate";

/** Marks rankings as seen. When that fails their news comes again. */
export function usePatchARPGRankingUpdate() {
  const client = useQueryClient();
  return useMutation({
    mutationFn: patchARPGRankingUpdate,
    onSuccess: (_answer, card) =>
      client.invalidateQueries({ queryKey: ARPGQueryKeys.getARPGRankingUpdate(card).queryKey }),
  });
}
