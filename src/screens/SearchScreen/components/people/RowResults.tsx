import type { ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { NextPageFailure } from "@/components/common/lists/NextPageFailure";
import { PADDING_HORIZONTAL } from "@/components/home/layout";
import { useSearchDoneLogger } from "@/features/search/analytics/useSearchDoneLogger";
import type { SearchResultType } from "@/features/search/searchTables";
import type { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "../results/ResultTabProps";
import { SearchContentHeader } from "../results/SearchContentHeader";
import { SearchResultFrame } from "../results/SearchResultFrame";

type List<Item> = ReturnType<typeof usePagedList<{ totalCount: number }, readonly unknown[], unknown, Item>>;
type Props<Item> = ResultTabProps & {
  list: List<Item>;
  type: SearchResultType;
  tabName: string;
  getKey: (item: Item) => string;
  renderRow: (item: Item) => ReactElement;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: PADDING_HORIZONTAL, paddingVertical: 24 },
  header: { paddingBottom: 12 },
});

/** The accounts or tags that a search has found. They load while their tab is in front. */
export function RowResults<Item>({
  list: { items, firstPage, error, failure, isFetching, fetchNextPage, retry },
  type,
  tabName,
  getKey,
  renderRow,
  query,
  isActive,
  entryPoint,
  searchId,
  handlePressPopularSearchKeyword,
}: Props<Item>) {
  const totalCount = firstPage?.totalCount ?? 0;
  useSearchDoneLogger({
    type,
    tabName,
    query,
    isReady: !isFetching,
    isError: error !== null,
    totalCount,
    entryPoint,
    searchId,
  });
  return (
    <SearchResultFrame
      error={error}
      hasFailed={failure === "all"}
      isLoading={!firstPage}
      isEmpty={items.length === 0}
      onRetry={retry}
      isActive={isActive}
      searchId={searchId}
      onPressPopularKeyword={handlePressPopularSearchKeyword}
    >
      <FlatList
        // Another search begins at the top.
        key={query}
        data={items}
        keyExtractor={(item) => `${query}-${getKey(item)}`}
        renderItem={({ item }) => renderRow(item)}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchContentHeader totalCount={totalCount} />
          </View>
        }
        ListFooterComponent={
          failure === "next" ? <NextPageFailure isRetrying={isFetching} onRetry={retry} /> : null
        }
        contentContainerStyle={styles.content}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.7}
        showsVerticalScrollIndicator={false}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        updateCellsBatchingPeriod={50}
        windowSize={5}
      />
    </SearchResultFrame>
  );
}
