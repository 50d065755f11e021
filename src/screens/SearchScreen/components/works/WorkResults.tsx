import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { CardGrid, type GridColumns } from "@/components/content/grid/CardGrid";
import type { SearchSortFilter } from "@/features/search/records";
import { type FoundList, ResultPage, type ResultPageProps } from "../results/ResultPage";
import { SearchContentFooter } from "../results/SearchContentFooter";
import { SearchContentHeader } from "../results/SearchContentHeader";

type Props<Work> = Omit<ResultPageProps, "list" | "children"> & {
  list: FoundList<Work>;
  /** Above the list. */
  heading?: string;
  currentSort: SearchSortFilter;
  onPressSelectSort: () => void;
  columns: GridColumns;
  /** About how high a card is below its picture. */
  textHeight: number;
  renderCard: (work: Work, index: number) => ReactElement;
  onSeen: (work: Work, index: number, impId: string) => void;
};

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
  header: { paddingTop: 24, paddingBottom: 12 },
});

/** Found works as a grid, in the order that the reader chooses. */
export function WorkResults<Work extends { _id: string }>({
  heading,
  currentSort,
  onPressSelectSort,
  columns,
  textHeight,
  renderCard,
  onSeen,
  ...page
}: Props<Work>) {
  const { items, firstPage, ...list } = page.list;
  return (
    <ResultPage {...page}>
      <CardGrid
        // Another search or order begins at the top.
        key={`${page.query}-${currentSort.value}`}
        {...list}
        title={page.type}
        works={items}
        columns={columns}
        textHeight={textHeight}
        isVisible={page.isActive}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchContentHeader
              title={heading}
              totalCount={firstPage?.totalCount ?? 0}
              currentSort={currentSort}
              onPressSelectSort={onPressSelectSort}
            />
          </View>
        }
        ListFooterComponent={<SearchContentFooter isFetching={list.isFetching} />}
        renderCard={renderCard}
        onSeen={onSeen}
      />
    </ResultPage>
  );
}
