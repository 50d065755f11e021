/*
 * Renders one ranking as a list and picks the views for loading, failure and the player's own
 * entry. The data and the paging come from the ranking hook, and the list only maps its state to
 * views.
 */
import dayjs from "dayjs";
import { FlatList, StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { NextPageFailure } from "@/components/common/lists/NextPageFailure";
import { WorkPageLoading } from "@/components/content/WorkPageLoading";
import type { ARPGRankingEntry, ARPGRankingType } from "@/features/arpg/records/game";
import { ARPGRankingItem } from "./ARPGRankingItem";
import { useRanking } from "./useRanking";

/**
 * Leaves out the ranking type, which the wrapper for each ranking adds.
 */
export type RankingListProps = {
  gameId: string;
  myCharacterCardId: string;
  hasUpdate: boolean;
  onPressRankingDetail: (detail: ARPGRankingEntry["detail"], rank: number) => void;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 8, paddingHorizontal: 20, paddingVertical: 16 },
});

/**
 * A failure of everything shows in place of the empty list, and one of the next page shows in the
 * footer below the rows. While that footer is shown, the player's own entry gives way to it.
 */
export function RankingList({
  type,
  onPressRankingDetail,
  ...props
}: RankingListProps & { type: ARPGRankingType }) {
  const { myCharacterCardId } = props;
  const ranking = useRanking({ ...props, type });
  const { rows, aggregatedAt, ownBelow } = ranking;
  // The rows and the footer entry take the same props, so a press on either opens the same
  // details.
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
