import { useMemo } from "react";
import { ARPGInfiniteQueries } from "@/features/arpg/ARPGInfiniteQueries";
import { getARPGGameHistory } from "@/features/arpg/api/getARPGGameHistory";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import { useInfiniteQueryClientMutation } from "@/services/query/useInfiniteQueryClientMutation";
import { arpgLog } from "./arpgLog";

/** Brings the cached log back in line with the server. */
export function useRecoverARPGHistory() {
  const { mutatePage, resetToFirstPage } = useInfiniteQueryClientMutation();
  return useMemo(() => {
    /** The newest page, and nothing else. */
    const recoverMessageList = ({ characterCardId, gameId }: ARPGPlayedCardParams) =>
      resetToFirstPage(ARPGInfiniteQueries.getARPGGameHistories({ characterCardId, gameId }));

    /** One entry; it comes to the newest end when the log doesn't hold it. */
    async function recoverSingleMessage(params: ARPGPlayedCardParams & { historyId: string }) {
      const { characterCardId, gameId, historyId } = params;
      try {
        const fetched = await getARPGGameHistory(params);
        const query = ARPGInfiniteQueries.getARPGGameHistories({ characterCardId, gameId });
        let isKnown = false;
        mutatePage(query, (page) => ({
          ...page,
          gameHistories: page.gameHistories.map((history) => {
            if (history._id !== historyId) return history;
            isKnown = true;
            return { ...history, ...fetched };
          }),
        }));
        if (isKnown) return;
        mutatePage(query, (page, index) =>
          index === 0 ? { ...page, gameHistories: [fetched, ...page.gameHistories] } : page,
        );
      } catch (error) {
        arpgLog.error("메시지 복구 실패:", { historyId, error });
        await recoverMessageList({ characterCardId, gameId });
      }
    }
    return { recoverMessageList, recoverSingleMessage };
  }, [mutatePage, resetToFirstPage]);
}
