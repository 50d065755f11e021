/*
 * Lays out endings in a scrolling grid of two columns and supplies the epilogue cell and the
 * notice for an empty list. `EndingGrid` leaves the drawing of cells to the caller's `renderItem`,
 * so the caller must size them, with `getEndingCellWidth` giving the width that fits the grid's
 * margins. The same `gap` has to go to both, or the cells won't match the columns.
 */
import type { ReactElement } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";
import { LoadingEndingCard } from "@/components/endingCard/LoadingEndingCard";
import { useCustomEndingCardStatusPolling } from "@/features/collectedEndings/customCards";
import type { Epilogue } from "@/features/collectedEndings/records";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

type Props<Item> = Pick<FlatListProps<Item>, "renderItem" | "onEndReached"> & {
  data: Item[];
  getKey: (item: Item) => string;
  /**
   * Used between the columns as well as between the rows.
   */
  gap: number;
  header?: ReactElement;
  paddingTop: number;
  empty?: ReactElement | null;
  footer?: ReactElement | null;
  /** The height of all rows. Needed for `initialIndex`. */
  rowHeight?: number;
  /**
   * Counts items, not rows, and has no effect without `rowHeight`.
   */
  initialIndex?: number;
};

const MARGIN = 16;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: MARGIN, paddingBottom: 40 },
});

/**
 * Takes off both side margins and the one gap between two cells. A window of 375 with a gap of 10
 * leaves 333, so each cell gets 166; rounding down keeps the pair from exceeding the row.
 */
export const getEndingCellWidth = (windowWidth: number, gap: number) =>
  Math.floor((windowWidth - 2 * MARGIN - gap) / 2);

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
      // With two columns the list counts in rows here. For `rowHeight` 200, `gap` 12 and
      // `paddingTop` 16, row 3 starts at 16 + 3 * 212 = 652. An `initialIndex` of 7 opens at row
      // 3, while 0 and 1 give row 0, which becomes undefined and leaves the list at its start.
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

type EpilogueListItemProps = { item: Epilogue; itemWidth: number; onPress: () => void };

/** An epilogue's card, or a placeholder while a new one is generated. */
export function EpilogueListItem({ item, itemWidth, onPress }: EpilogueListItemProps) {
  const { _id: epilogueId, requestId, title, endingCardCount, primaryEndingCard: card } = item;
  // While polling, the placeholder replaces the card even if the epilogue already has a picture.
  // The cell can still be pressed.
  const { isPolling } = useCustomEndingCardStatusPolling({ epilogueId, requestId });
  return (
    <Pressable role="button" accessibilityLabel={title} pressedEffect onPress={onPress}>
      {isPolling ? (
        <LoadingEndingCard width={itemWidth} lottieWidth={87} text={null} shadow={false} />
      ) : (
        <EndingCardFrontFace
          width={itemWidth}
          imageUrl={card.endingImageUrl ?? ""}
          endingCardCount={{ value: endingCardCount, bottom: 10, left: 8 }}
          rarity={{ imageUrl: card.rarityImageUrl, width: 70 }}
          rank={{ imageUrl: card.clearRankingImageUrl, width: 37 }}
        />
      )}
    </Pressable>
  );
}

/**
 * Has the same markup as the component of this name in its own module, so a change to the text
 * concerns both.
 */
export const CollectedEndingsEmptyComponent = () => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={16} pv={40}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <VStack gap={4} alignItems="center">
      <Typo size="lg" weight="semibold" textAlign="center">
        엔딩 카드가 없어요
      </Typo>
      <Typo size="sm" fontColor="mutedForeground" textAlign="center">
        나만의 엔딩 카드를 생성해 보세요
      </Typo>
    </VStack>
  </VStack>
);
