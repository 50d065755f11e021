/*
 * Shows the epilogues as a grid of pressable cells, sized from the window width, and reports the
 * index of a pressed cell. Scrolling and paging are left to EndingGrid.
 */
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { NextPageFailure } from "@/components/common/lists/ListFailure";
import { CARD_ASPECT_RATIO } from "@/components/endingCard/geometry";
import { EndingGrid, EpilogueListItem, getEndingCellWidth } from "@/components/endings/EndingGrid";
import type { Epilogue } from "@/features/collectedEndings/records";

type Props = {
  epilogues: Epilogue[];
  /** The list starts at this item. */
  focusedIndex: number;
  onPressItem: (index: number) => void;
  onEndReached: () => void;
  /** Set when the next page failed to load. */
  onRetry?: () => void;
};

const GAP = 10;
const PADDING_TOP = 16;

export function EpilogueList({ epilogues, focusedIndex, onPressItem, onEndReached, onRetry }: Props) {
  // The cell width is computed with the same GAP that the grid receives, and the row height
  // follows from it through the card's aspect ratio. Change these together, or the rows no longer
  // match their cells.
  const itemWidth = getEndingCellWidth(useWindowFrame().width, GAP);
  return (
    <EndingGrid
      data={epilogues}
      getKey={({ _id }) => _id}
      gap={GAP}
      paddingTop={PADDING_TOP}
      rowHeight={itemWidth / CARD_ASPECT_RATIO}
      initialIndex={focusedIndex}
      footer={onRetry && <NextPageFailure onRetry={onRetry} />}
      onEndReached={onEndReached}
      renderItem={({ item, index }) => (
        <EpilogueListItem item={item} itemWidth={itemWidth} onPress={() => onPressItem(index)} />
      )}
    />
  );
}
