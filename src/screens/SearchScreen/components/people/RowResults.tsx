/*
 * Lists accounts or tags in one column inside ResultPage, which puts its own page in the list's
 * place while there is nothing to show. The total stands on top, and a retry stands below when a
 * following page has failed. The rows loaded before stay in view then.
 */
import type { ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { NextPageFailure } from "@/components/common/lists/ListFailure";
import { type FoundList, ResultPage, type ResultPageProps } from "../results/ResultPage";
import { SearchContentHeader } from "../results/SearchContentHeader";

/**
 * ResultPageProps holds its items as unknown, so the list is typed again to give getKey and
 * renderRow the real item. The FlatList takes the place of children.
 */
type Props<Item> = Omit<ResultPageProps, "list" | "children"> & {
  list: FoundList<Item>;
  /**
   * Must be unique within one result. The query goes before it: "cat" and a key of 7 make "cat-7".
   */
  getKey: (item: Item) => string;
  renderRow: (item: Item) => ReactElement;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: PADDING_HORIZONTAL, paddingVertical: 24 },
  header: { paddingBottom: 12 },
});

/** The accounts or tags that a search has found. They load while their tab is in front. */
export function RowResults<Item>({ getKey, renderRow, ...page }: Props<Item>) {
  // The next page is asked for once the end is within 0.7 of the list's visible height.
  const { query, list } = page;
  return (
    <ResultPage {...page}>
      <FlatList
        // Another search begins at the top.
        key={query}
        data={list.items}
        keyExtractor={(item) => `${query}-${getKey(item)}`}
        renderItem={({ item }) => renderRow(item)}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchContentHeader totalCount={list.firstPage?.totalCount ?? 0} />
          </View>
        }
        ListFooterComponent={
          list.failure === "next" ? (
            <NextPageFailure isRetrying={list.isFetching} onRetry={list.retry} />
          ) : null
        }
        contentContainerStyle={styles.content}
        onEndReached={list.fetchNextPage}
        onEndReachedThreshold={0.7}
        showsVerticalScrollIndicator={false}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        updateCellsBatchingPeriod={50}
        windowSize={5}
      />
    </ResultPage>
  );
}
