/*
 * Chooses between two paged lists by whether an `endingId` is given, and returns both in the same
 * shape.
 */
import { collectedEndingsInfiniteQueries } from "@/features/collectedEndings/collectedEndingsInfiniteQueries";
import type { EpilogueOrder } from "@/features/collectedEndings/records";
import { useEpilogueList } from "./useEpilogueList";
import { useGetCollectedCustomEndingCards } from "./useGetCollectedCustomEndingCards";

type Options = { snapshotId: string; endingId?: string; orderBy: EpilogueOrder; enabled?: boolean };

/** The epilogues of one ending; without `endingId` those that have cards of the reader's own. */
export function useGetCollectedEpilogues({ snapshotId, endingId, orderBy, enabled = true }: Options) {
  // Hooks can't be called conditionally, so both run on each render and `enabled` lets at most one
  // of them fetch. The fallback id just fills the parameter of the disabled query.
  const ofEnding = useEpilogueList({
    ...collectedEndingsInfiniteQueries.getCollectedEpilogues({
      snapshotId,
      endingId: endingId ?? "",
      orderBy,
    }),
    enabled: enabled && Boolean(endingId),
  });
  const { customEndingCards: epilogues, ...custom } = useGetCollectedCustomEndingCards({
    snapshotId,
    orderBy,
    enabled: enabled && !endingId,
  });
  return endingId ? ofEnding : { ...custom, epilogues };
}
