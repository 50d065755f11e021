/*
 * Reports a failed turn by combining two queries: the newest log entry, and the turn it belongs to
 * once that entry has an error status.
 */
import { useQuery } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";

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
  // Disabled until a failed entry supplies a turn id.
  const turn = useQuery({
    ...ARPGQueryKeys.getARPGTurnInfo({ ...card, turnId: newest?.turnId ?? "" }),
    enabled: hasFailed && Boolean(newest?.turnId),
  });
  const isBusy = last.isFetching || turn.isFetching;
  // Both the entry and the turn must say "error", and neither may be fetching, so an old failure
  // disappears during a refetch.
  const errorTurnInfo = !isBusy && hasFailed && turn.data?.status === "error" ? turn.data : null;
  return {
    lastHistoryError: errorTurnInfo !== null,
    errorTurnInfo,
    refetchError: () => Promise.all([last.refetch(), ...(hasFailed ? [turn.refetch()] : [])]),
  };
}
