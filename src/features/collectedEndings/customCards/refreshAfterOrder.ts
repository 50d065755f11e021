import type { QueryClient } from "@tanstack/react-query";
import { collectedEndingsInfiniteQueries } from "@/features/collectedEndings/collectedEndingsInfiniteQueries";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";
import { refreshBalances } from "@/features/wallet/balance";

/** After a card was ordered, and also after that failed: only the answer may have been lost. */
export function refreshAfterOrder(queryClient: QueryClient) {
  for (const queryKey of [
    collectedEndingsInfiniteQueries.getCollectedEpilogues._def,
    collectedEndingsInfiniteQueries.getCollectedCustomEndingCards._def,
    collectedEndingsQueryKeys.getCustomEndingCardCostInfo._def,
    collectedEndingsQueryKeys.getCollectedEpilogue._def,
  ])
    void queryClient.invalidateQueries({ queryKey });
  void refreshBalances(queryClient);
}
