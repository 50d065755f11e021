import type { ReactElement } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";

type Props<Item> = Pick<FlatListProps<Item>, "renderItem" | "onEndReached"> & {
  data: Item[];
  getKey: (item: Item) => string;
  gap: number;
  header?: ReactElement;
  /** Above the first row. */
  paddingTop: number;
  empty?: ReactElement | null;
  footer?: ReactElement | null;
  /** Of each card, where all are the same. Lets the grid begin at the row of `initialIndex`. */
  rowHeight?: number;
  initialIndex?: number;
};

const MARGIN = 16;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: MARGIN, paddingBottom: 40 },
});

/** How wide a cell of the grid is in a window so wide. */
export const getEndingCellWidth = (windowWidth: number, gap: number) =>
  Math.floor((windowWidth - 2 * MARGIN - gap) / 2);

/** Cards in two columns. */
export const EndingGrid = <Item,>({
  getKey,
  gap,
  header,
  paddingTop,
  empty,
  footer,
  rowHeight,
  initialIndex = 0,
  ...list
}: Props<Item>) => (
  <FlatList
    {...list}
    {...(rowHeight && {
      getItemLayout: (_rows, row) => ({
        length: rowHeight + gap,
        offset: paddingTop + row * (rowHeight + gap),
        index: row,
      }),
      initialScrollIndex: Math.floor(initialIndex / 2) || undefined,
    })}
    keyExtractor={getKey}
    numColumns={2}
    columnWrapperStyle={{ gap }}
    contentContainerStyle={[styles.content, { gap, paddingTop }]}
    ListHeaderComponent={header}
    ListEmptyComponent={empty}
    ListFooterComponent={footer}
    showsVerticalScrollIndicator={false}
    onEndReachedThreshold={0.5}
    style={styles.list}
  />
);
