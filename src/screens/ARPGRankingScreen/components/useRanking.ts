import { useQuery } from "@tanstack/react-query";
import { useEffect, useRef } from "react";
import { usePatchARPGRankingUpdate } from "@/features/arpg/mutations";
import { ARPGInfiniteQueries, ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGRankingType } from "@/features/arpg/records/game";
import { isNotFound } from "@/services/http/isNotFound";
import { usePagedList } from "@/services/query/usePagedList";

type Params = { gameId: string; myCharacterCardId: string; type: ARPGRankingType; hasUpdate: boolean };

const MOST_ROWS = 100;
const MOST_RETRIES = 3;

/** The first hundred of a ranking, and the player's own place when it lies below them. */
export function useRanking({ gameId, myCharacterCardId, type, hasUpdate }: Params) {
  const { items, firstPage, hasNextPage, fetchNextPage, ...list } = usePagedList(
    ARPGInfiniteQueries.getARPGRankingList({ gameId, type }),
    ({ rankings }) => rankings,
  );
  const rows = items.slice(0, MOST_ROWS);

  const { data: own } = useQuery({
    ...ARPGQueryKeys.getARPGRanking({ gameId, characterCardId: myCharacterCardId, type }),
    select: ({ ranking }) => ranking,
    refetchOnMount: "always",
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
    // Not found: the card has no place in this ranking.
    retry: (failures, error) => failures < MOST_RETRIES && !isNotFound(error),
  });

  const { mutate: markRead } = usePatchARPGRankingUpdate();
  const isMarked = useRef(false);
  useEffect(() => {
    if (!hasUpdate || isMarked.current) return;
    isMarked.current = true;
    markRead({ characterCardId: myCharacterCardId, gameId, rankingUpdatedTypes: [type] });
  }, [hasUpdate, markRead, myCharacterCardId, gameId, type]);

  return {
    ...list,
    rows,
    aggregatedAt: firstPage?.rankingAggregationTime,
    ownBelow: own && own.rank > MOST_ROWS && rows.length === MOST_ROWS ? own : undefined,
    loadMore() {
      if (hasNextPage && items.length < MOST_ROWS) fetchNextPage();
    },
  };
}
