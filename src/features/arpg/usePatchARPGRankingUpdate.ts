/*
 * Sends the read mark for a card's ranking update, then invalidates that card's cached update.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { ARPGQueryKeys } from "./ARPGQueryKeys";
import { patchARPGRankingUpdate } from "./api/patchARPGRankingUpdate";

/** Marks ranking updates as read. */
export function usePatchARPGRankingUpdate() {
  const client = useQueryClient();
  return useMutation({
    mutationFn: patchARPGRankingUpdate,
    // Returning the promise keeps the mutation pending during the refetch.
    onSuccess: (_answer, card) =>
      client.invalidateQueries({ queryKey: ARPGQueryKeys.getARPGRankingUpdate(card).queryKey }),
  });
}
