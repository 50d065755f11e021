/*
 * Loads one ranking page by page and shows it as a list of at most 100 rows, with the player's own
 * entry as a footer when it ranks lower. The hook combines two queries, the paged ranking and the
 * player's own entry, and reports the ranking as read if it had news. The list component turns the
 * result into rows, loading and failure views. The two exports at the end differ only in the
 * ranking type they set.
 */
import { useQuery } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useEffect, useRef } from "react";
import { FlatList, StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { WorkPageLoading } from "@/components/content/WorkPage";
import { usePatchARPGRankingUpdate } from "@/features/arpg/mutations";
import { ARPGInfiniteQueries, ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGRankingEntry, ARPGRankingType } from "@/features/arpg/records/game";
import { isNotFound } from "@/services/http/errors";
import { usePagedList } from "@/services/query/usePagedList";
import { ARPGRankingItem } from "./ARPGRankingItem";

type Params = { gameId: string; myCharacterCardId: string; type: ARPGRankingType; hasUpdate: boolean };

/**
 * Used three times below, to cut the rows, to decide on the own entry and to stop paging. These
 * have to agree, or the player's entry could appear twice or not at all.
 */
const MAX_ROWS = 100;
const MAX_RETRIES = 3;

/** The first 100 entries, and the player's own entry if it is below them. */
function useRanking({ gameId, myCharacterCardId, type, hasUpdate }: Params) {
  // The rest of the result, such as the failure, loading and retry fields, is passed through to
  // the list unchanged.
  const { items, firstPage, hasNextPage, fetchNextPage, ...list } = usePagedList(
    ARPGInfiniteQueries.getARPGRankingList({ gameId, type }),
    ({ rankings }) => rankings,
  );
  // Pages needn't end at exactly 100. With pages of 30, the fourth brings 120 items and the last
  // 20 are cut here.
  const rows = items.slice(0, MAX_ROWS);

  // A separate query, because the player's entry may be far below the loaded pages. It is fetched
  // anew on each mount, even if the cached data is still fresh, but not on focus or reconnect.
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
  // A ref and not state, since changing it needs no render. It is set before the call, so a later
  // run of the effect can't send the report twice while this list is mounted.
  const isMarked = useRef(false);
  useEffect(() => {
    if (!hasUpdate || isMarked.current) return;
    isMarked.current = true;
    // Names only this list's type, so the other ranking keeps its news.
    markRead({ characterCardId: myCharacterCardId, gameId, rankingUpdatedTypes: [type] });
  }, [hasUpdate, markRead, myCharacterCardId, gameId, type]);

  // The own entry needs a full list above it. Rank 250 is shown once 100 rows are loaded but not
  // after 60, and rank 40 isn't added because it belongs among the rows.
  return {
    ...list,
    rows,
    aggregatedAt: firstPage?.rankingAggregationTime,
    ownBelow: own && own.rank > MAX_ROWS && rows.length === MAX_ROWS ? own : undefined,
    // Counts the uncut items: 90 still load another page, while 100 or more end the paging even if
    // the server has further pages.
    loadMore() {
      if (hasNextPage && items.length < MAX_ROWS) fetchNextPage();
    },
  };
}

type RankingListProps = {
  gameId: string;
  myCharacterCardId: string;
  hasUpdate: boolean;
  onPressRankingDetail: (detail: ARPGRankingEntry["detail"], rank: number) => void;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 8, paddingHorizontal: 20, paddingVertical: 16 },
});

/**
 * A failure of the first load replaces the empty list, while a failure of a later page goes into
 * the footer and leaves the loaded rows in place. That footer takes precedence over the player's
 * own entry.
 */
function RankingList({ type, onPressRankingDetail, ...props }: RankingListProps & { type: ARPGRankingType }) {
  const { myCharacterCardId } = props;
  const ranking = useRanking({ ...props, type });
  const { rows, aggregatedAt, ownBelow } = ranking;
  // Shared by the rows and the footer, so the player's entry below the list looks and reacts like
  // any other row.
  const item = { myCharacterCardId, type, onPressRankingDetail };
  return (
    <FlatList
      data={rows}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item: entry }) => <ARPGRankingItem {...item} ranking={entry} />}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onEndReached={ranking.loadMore}
      ListHeaderComponent={
        <Typo size="xs" fontColor="lineGray2">
          {dayjs(aggregatedAt).format("YYYY년 MM월 DD일 HH시 기준")}
        </Typo>
      }
      ListEmptyComponent={
        ranking.failure === "all" ? (
          <ListFailure title="랭킹을 불러오지 못했어요" onRetry={ranking.retry} />
        ) : ranking.isLoading ? (
          <WorkPageLoading />
        ) : null
      }
      ListFooterComponent={
        ranking.failure === "next" ? (
          <NextPageFailure onRetry={ranking.retry} isRetrying={ranking.isFetching} />
        ) : ownBelow ? (
          <ARPGRankingItem {...item} ranking={ownBelow} />
        ) : null
      }
    />
  );
}

export const ARPGStatsRankingList = (props: RankingListProps) => <RankingList {...props} type="stat" />;

export const ARPGTurnCountRankingList = (props: RankingListProps) => <RankingList {...props} type="turn" />;
