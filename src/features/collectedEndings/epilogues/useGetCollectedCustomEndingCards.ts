/*
 * Pages through the epilogues that have custom cards and returns them as `customEndingCards`.
 * `enabled` is split from the params, so it reaches neither the request nor the query key.
 */
import type { CollectedCustomEndingCards } from "@/features/collectedEndings/api/getCollectedCustomEndingCards";
import { collectedEndingsInfiniteQueries } from "@/features/collectedEndings/collectedEndingsInfiniteQueries";
import { useEpilogueList } from "./useEpilogueList";

export function useGetCollectedCustomEndingCards({
  enabled = true,
  ...params
}: CollectedCustomEndingCards & { enabled?: boolean }) {
  const { epilogues: customEndingCards, ...list } = useEpilogueList({
    ...collectedEndingsInfiniteQueries.getCollectedCustomEndingCards(params),
    enabled,
  });
  return { ...list, customEndingCards };
}
