/*
 * Renders a paged list as a three-column grid in a sheet, or the view that stands in for it while
 * loading, after a failure or when there is nothing to show. It is generic over the item: callers
 * supply the key and the cell, and the cell is expected to size itself with `useCellSide`, as the
 * skeletons do.
 */
import type { ReactNode } from "react";
import { FlatList, StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { NextPageFailure } from "@/components/common/lists/NextPageFailure";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { ImageGalleryEmptyView } from "./ImageGalleryEmptyView";
import { useCellSide } from "./useCellSide";

type Props<Item> = {
  type: "library" | "like";
  list: {
    items: Item[];
    isLoading: boolean;
    /**
     * With "next" the loaded items stay on screen and only the footer offers a retry.
     */
    failure?: "all" | "next";
    retry: () => void;
    fetchNextPage: () => void;
  };
  getKey: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  onPressCreate: () => void;
};

/**
 * Margins and gaps take 2 * 20 + 2 * 10 = 60 of a row, within the 66 that `useCellSide` subtracts.
 * Beyond that, three cells no longer fit.
 */
const MARGIN = 20;
const GAP = 10;
const SKELETONS = ["a", "b", "c", "d", "e", "f", "g", "h", "i"];

const styles = StyleSheet.create({
  list: { padding: MARGIN, gap: GAP },
  row: { gap: GAP },
  scroller: { flexGrow: 1 },
});

/** One tab of the library. */
export function ImageLibraryGrid<Item>({ type, list, getKey, renderItem, onPressCreate }: Props<Item>) {
  const side = useCellSide();
  const { items, isLoading, failure, retry, fetchNextPage } = list;
  // Tested before `items`, which may still be empty during the first load.
  if (isLoading)
    return (
      <HStack aria-busy flexWrap="wrap" gap={GAP} p={MARGIN}>
        {SKELETONS.map((key) => (
          <ShimmerSkeleton key={key} width={side} height={side} />
        ))}
      </HStack>
    );
  // Tested before the empty case, so that a failed load isn't presented as an empty library.
  if (failure === "all") return <ListFailure onRetry={retry} title="이미지를 불러오지 못했어요" />;
  if (items.length === 0) return <ImageGalleryEmptyView type={type} onPressCreate={onPressCreate} />;
  // Column gaps come from the row style and row gaps from the content style, both with the same
  // value.
  return (
    <FlatList
      data={items}
      keyExtractor={getKey}
      numColumns={3}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.list}
      renderScrollComponent={(props) => <SheetScrollView {...props} style={[props.style, styles.scroller]} />}
      renderItem={({ item }) => <>{renderItem(item)}</>}
      ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={retry} /> : null}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={0.5}
    />
  );
}
