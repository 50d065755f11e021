/*
 * Repairs the cached game log and finds out whether its latest turn has failed. Recovery fetches
 * one entry and merges it into the cached pages, and falls back to reloading the log from its
 * first page when that throws. The failure check chains two queries: the newest log entry decides
 * whether its turn is requested at all, and the turn's own status then has the last word.
 */
import { useQuery } from "@tanstack/react-query";
import { useMemo } from "react";
import { getARPGGameHistory } from "@/features/arpg/api";
import { ARPGInfiniteQueries, ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import { useInfiniteQueryClientMutation } from "@/services/query/pageEdits";
import { arpgLog } from "./arpgLog";

/** Refetches the log, or a single entry of it. */
export function useRecoverARPGHistory() {
  const { mutatePage, resetToFirstPage } = useInfiniteQueryClientMutation();
  // Memoized so that effects listing these functions as dependencies, such as the one that
  // registers the stream listener, do not run again on each render.
  return useMemo(() => {
    const recoverMessageList = ({ characterCardId, gameId }: ARPGPlayedCardParams) =>
      resetToFirstPage(ARPGInfiniteQueries.getARPGGameHistories({ characterCardId, gameId }));

    /** Updates an entry, or adds it as the newest one if it isn't cached. */
    async function recoverSingleMessage(params: ARPGPlayedCardParams & { historyId: string }) {
      const { characterCardId, gameId, historyId } = params;
      try {
        const fetched = await getARPGGameHistory(params);
        const query = ARPGInfiniteQueries.getARPGGameHistories({ characterCardId, gameId });
        // Set by the page callback below when the id turns up in a cached page; it decides whether
        // the entry still has to be added.
        let isKnown = false;
        mutatePage(query, (page) => ({
          ...page,
          gameHistories: page.gameHistories.map((history) => {
            if (history._id !== historyId) return history;
            isKnown = true;
            // Fetched fields win, while fields that exist only on the cached entry are kept.
            return { ...history, ...fetched };
          }),
        }));
        if (isKnown) return;
        mutatePage(query, (page, index) =>
          index === 0 ? { ...page, gameHistories: [fetched, ...page.gameHistories] } : page,
        );
      } catch (error) {
        arpgLog.error("메시지 복구 실패:", { historyId, error });
        // The error is not rethrown, so a caller waits for the reload instead of having to handle
        // the failed fetch.
        await recoverMessageList({ characterCardId, gameId });
      }
    }
    return { recoverMessageList, recoverSingleMessage };
  }, [mutatePage, resetToFirstPage]);
}

/** The failed turn, if the latest log entry belongs to one. */
export function useGetLastHistoryError({ characterCardId, gameId }: ARPGPlayedCardParams) {
  const card = { characterCardId, gameId };
  const last = useQuery({
    ...ARPGQueryKeys.getARPGLastHistory(card),
    enabled: gameId !== "" && characterCardId !== "",
    staleTime: 0,
  });
  const newest = last.data?.gameHistories[0];
  const hasFailed = newest?.status === "error";
  // Stays disabled unless the newest entry has failed and names a turn, so the empty fallback id
  // is not requested automatically.
  const turn = useQuery({
    ...ARPGQueryKeys.getARPGTurnInfo({ ...card, turnId: newest?.turnId ?? "" }),
    enabled: hasFailed && Boolean(newest?.turnId),
  });
  // While either query is fetching no error is reported, which keeps an outdated failure from
  // showing during a refetch.
  const isBusy = last.isFetching || turn.isFetching;
  const errorTurnInfo = !isBusy && hasFailed && turn.data?.status === "error" ? turn.data : null;
  return {
    lastHistoryError: errorTurnInfo !== null,
    errorTurnInfo,
    // A manual refetch also runs a disabled query, so the turn is left out unless the newest entry
    // has failed.
    refetchError: () => Promise.all([last.refetch(), ...(hasFailed ? [turn.refetch()] : [])]),
  };
}
