/*
 * Brings the cached game log back in line with the server. A single entry is fetched and merged
 * wherever it is cached, or put at the top of the first page if it is not. When that throws, the
 * log is reset to its first page instead.
 */
import { useMemo } from "react";
import { ARPGInfiniteQueries } from "@/features/arpg/ARPGInfiniteQueries";
import { getARPGGameHistory } from "@/features/arpg/api/getARPGGameHistory";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import { useInfiniteQueryClientMutation } from "@/services/query/useInfiniteQueryClientMutation";
import { arpgLog } from "./arpgLog";

/** Refetches the log, or a single entry of it. */
export function useRecoverARPGHistory() {
  const { mutatePage, resetToFirstPage } = useInfiniteQueryClientMutation();
  // Keeps both functions stable between renders, so they can be effect dependencies.
  return useMemo(() => {
    const recoverMessageList = ({ characterCardId, gameId }: ARPGPlayedCardParams) =>
      resetToFirstPage(ARPGInfiniteQueries.getARPGGameHistories({ characterCardId, gameId }));

    /** Updates an entry, or adds it as the newest one if it isn't cached. */
    async function recoverSingleMessage(params: ARPGPlayedCardParams & { historyId: string }) {
      const { characterCardId, gameId, historyId } = params;
      try {
        const fetched = await getARPGGameHistory(params);
        const query = ARPGInfiniteQueries.getARPGGameHistories({ characterCardId, gameId });
        // Tells the two cases apart: it turns true when a cached page holds the id, and the entry
        // is then not added again.
        let isKnown = false;
        mutatePage(query, (page) => ({
          ...page,
          gameHistories: page.gameHistories.map((history) => {
            if (history._id !== historyId) return history;
            isKnown = true;
            // The cached entry comes first in the spread, so fetched values override it.
            return { ...history, ...fetched };
          }),
        }));
        if (isKnown) return;
        mutatePage(query, (page, index) =>
          index === 0 ? { ...page, gameHistories: [fetched, ...page.gameHistories] } : page,
        );
      } catch (error) {
        arpgLog.error("메시지 복구 실패:", { historyId, error });
        // The reload replaces the failed recovery, and its own failure would reach the caller.
        await recoverMessageList({ characterCardId, gameId });
      }
    }
    return { recoverMessageList, recoverSingleMessage };
  }, [mutatePage, resetToFirstPage]);
}
