/*
 * Gathers the queries behind a card's game into one object for the screen. The log is kept fresh
 * indefinitely, so it changes through cache updates or through the reload functions returned here.
 * The missing, failed and loading flags come from the card info, the status and the log; agreement
 * and ranking do not hold the screen back.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useGetLastHistoryError, useRecoverARPGHistory } from "@/features/arpg/play/historyQueries";
import { ARPGInfiniteQueries, ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGGameHistoryPage } from "@/features/arpg/records/game";
import { isNotFound } from "@/services/http/errors";
import { usePagedList } from "@/services/query/usePagedList";

type Params = { gameId: string; cardId: string };

const getHistories = ({ gameHistories }: ARPGGameHistoryPage) => gameHistories;

/** Queries of a card's game. */
export function useARPGGameData({ gameId, cardId }: Params) {
  const queryClient = useQueryClient();
  const card = { gameId, characterCardId: cardId };
  // An empty id switches these queries off and is reported as missing below.
  const enabled = gameId !== "" && cardId !== "";
  const { recoverMessageList } = useRecoverARPGHistory();
  const { errorTurnInfo, refetchError } = useGetLastHistoryError(card);
  const info = useQuery({ ...ARPGQueryKeys.getARPGCharacterCardInfo({ gameId, cardId }), enabled });
  const status = useQuery({ ...ARPGQueryKeys.getARPGCharacterStatus(card), enabled });
  const agreement = useQuery({ ...ARPGQueryKeys.getARPGAgreement({ gameId }), enabled });
  const ranking = useQuery({ ...ARPGQueryKeys.getARPGRankingUpdate(card), enabled });
  const query = ARPGInfiniteQueries.getARPGGameHistories(card);
  // Socket events update the log. A refetch would show results before their animations.
  const log = usePagedList(
    { ...query, enabled, staleTime: Number.POSITIVE_INFINITY, refetchOnWindowFocus: false },
    getHistories,
  );

  async function reloadLog() {
    // A cached log goes through recovery. With nothing cached, as after a failed first load, the
    // query itself runs again.
    const isLoaded = queryClient.getQueryData(query.queryKey) !== undefined;
    if (isLoaded) await recoverMessageList(card);
    else await queryClient.refetchQueries({ queryKey: query.queryKey });
  }
  // The four requests run in parallel, and the last step drops their results so that callers just
  // await completion.
  const reload = () =>
    Promise.all([reloadLog(), info.refetch(), status.refetch(), refetchError()]).then(() => {});

  // Data already held outweighs an error, so a failed refetch of info or status does not count as
  // a failure. Loading stays true while either is absent, even after an error, so test the missing
  // and failed flags first.
  return {
    log,
    card: info.data,
    status: status.data,
    agreement: agreement.data?.agreements,
    rankingUpdatedTypes: ranking.data?.rankingUpdatedTypes ?? [],
    errorTurnInfo,
    isMissing: !enabled || isNotFound(info.error),
    hasFailed: (info.isError && !info.data) || (status.isError && !status.data) || log.failure === "all",
    isLoading: !info.data || !status.data || log.isLoading,
    reloadLog,
    reload,
  };
}
