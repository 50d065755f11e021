/*
 * Builds the data for a ranking view from two queries: a paged list cut to a fixed number of rows,
 * and a separate lookup of the player's own card. Both are keyed by the same game and type.
 * Alongside them, an effect reports a pending ranking update as read.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useRef } from "react";
import { usePatchARPGRankingUpdate } from "@/features/arpg/mutations";
import { ARPGInfiniteQueries, ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGRankingType } from "@/features/arpg/records/game";
import { isNotFound } from "@/services/http/isNotFound";
import { usePagedList } from "@/services/query/usePagedList";

type Params = { gameId: string; myCharacterCardId: string; type: ARPGRankingType; hasUpdate: boolean };

const MAX_ROWS = 100;
const MAX_RETRIES = 3;

/** The first 100 entries, and the player's own entry if it is below them. */
export function useRanking({ gameId, myCharacterCardId, type, hasUpdate }: Params) {
  const { items, firstPage, hasNextPage, fetchNextPage, ...list } = usePagedList(
    ARPGInfiniteQueries.getARPGRankingList({ gameId, type }),
    ({ rankings }) => rankings,
  );
  const rows = items.slice(0, MAX_ROWS);

  // The own entry is looked up by card, so it is found even when its page of the list was never
  // loaded.
  const { data: own } = useQuery({
    ...ARPGQueryKeys.getARPGRanking({ gameId, characterCardId: myCharacterCardId, type }),
    select: ({ ranking }) => ranking,
    refetchOnMount: "always",
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
    // Status 404: the card isn't ranked.
    retry: (failures, error) => failures < MAX_RETRIES && !isNotFound(error),
  });

  const { mutate: markRead } = usePatchARPGRankingUpdate();
  // A ref survives re-renders without causing one, so the patch goes out at most once per mount.
  const isMarked = useRef(false);
  useEffect(() => {
    if (!hasUpdate || isMarked.current) return;
    isMarked.current = true;
    markRead({ characterCardId: myCharacterCardId, gameId, rankingUpdatedTypes: [type] });
  }, [hasUpdate, markRead, myCharacterCardId, gameId, type]);

  // ownBelow waits until the rows are full: rank 140 gives undefined at 60 rows and the entry at
  // 100. Rank 100 belongs to the rows.
  return {
    ...list,
    rows,
    aggregatedAt: firstPage?.rankingAggregationTime,
    ownBelow: own && own.rank > MAX_ROWS && rows.length === MAX_ROWS ? own : undefined,
    // With pages of 30, loading goes on at 90 items and stops at 120, of which 100 are shown.
    loadMore() {
      if (hasNextPage && items.length < MAX_ROWS) fetchNextPage();
    },
  };
}
