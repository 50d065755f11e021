/*
 * Marks the cached epilogue and custom card lists of one snapshot as stale. Each key holds just
 * the ids, and React Query matches keys by their parts, so a list is found whatever else its key
 * contains.
 */
import type { QueryClient } from "@tanstack/react-query";
import { collectedEndingsInfiniteQueries } from "@/features/collectedEndings/collectedEndingsInfiniteQueries";

export type EndingPlace = { snapshotId?: string; endingId?: string };

/** Asks anew for the lists, in all their orders, that show an ending's cards. */
export function refreshEndingCards(queryClient: QueryClient, { snapshotId, endingId }: EndingPlace) {
  if (!snapshotId) return;
  const { getCollectedEpilogues, getCollectedCustomEndingCards } = collectedEndingsInfiniteQueries;
  // Without an ending, just the custom card lists are refreshed.
  if (endingId)
    void queryClient.invalidateQueries({
      queryKey: [...getCollectedEpilogues._def, { endingId, snapshotId }],
    });
  void queryClient.invalidateQueries({ queryKey: [...getCollectedCustomEndingCards._def, { snapshotId }] });
}
