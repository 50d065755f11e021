/*
 * Lays out a titled section of story cards in rows and decides which body to show: skeletons, a
 * failure, an empty state or the cards. Callers supply the card renderer, the column count and the
 * card size, so both story lists share the same layout and loading behaviour. Nothing here scrolls
 * or asks for the next page; the list state comes from outside, and retry is its one way back.
 * RestOfWindow is a separate helper that empty states use to centre themselves below whatever the
 * page shows above them.
 */
import { chunk } from "es-toolkit/array";
import { Fragment, type ReactNode, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SCREEN_PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { LoadingText, ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import type { SeriesStoryItem } from "@/features/series/records";

type SeriesStoryCardSkeletonProps = { cardWidth: number; cardHeight: number };

const cardSkeletonStyles = StyleSheet.create({ card: { gap: 8 } });

/**
 * The gap and the cover radius match those of SeriesStoryCard, so the covers don't shift or change
 * shape when the cards replace the skeletons. The two text bars take 85% and 60% of the card
 * width: 85 and 60 on a card 100 wide.
 */
const SeriesStoryCardSkeleton = ({ cardWidth, cardHeight }: SeriesStoryCardSkeletonProps) => (
  <View style={cardSkeletonStyles.card}>
    <ShimmerSkeleton width={cardWidth} height={cardHeight} borderRadius={8} />
    <ShimmerSkeleton width={cardWidth * 0.85} height={14} borderRadius={4} />
    <ShimmerSkeleton width={cardWidth * 0.6} height={12} borderRadius={4} />
  </View>
);

export type StoryListState = {
  items: SeriesStoryItem[];
  isLoading: boolean;
  /**
   * "all" replaces the whole body with a failure message. "next" keeps the loaded cards and puts
   * the message below them. Both call the same retry.
   */
  failure?: "all" | "next";
  retry: () => void;
};

type StoryListSectionProps = {
  title: string;
  totalCount?: number;
  list: StoryListState;
  columnCount: number;
  cardWidth: number;
  cardHeight: number;
  sortControl: ReactNode;
  emptyState: ReactNode;
  footer?: ReactNode;
  /**
   * The index is the position in the whole list, not in the row. The callers turn it into the
   * logged rank by adding one.
   */
  renderCard: (story: SeriesStoryItem, index: number) => ReactNode;
};

/**
 * A minimum, rounded up to full rows. With three columns it gives 6 skeletons in two rows; with
 * four, Math.ceil(6 / 4) * 4 gives 8, so the last row has no hole.
 */
const PLACEHOLDERS = 6;

const styles = StyleSheet.create({
  section: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingVertical: 20, gap: 16 },
  header: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 28 },
  // Aligns the sort button with the covers.
  sort: { marginLeft: "auto", marginRight: -10 },
  rows: { gap: 20 },
  skeletonRows: { gap: 8 },
  row: { flexDirection: "row", gap: SEPARATOR_WIDTH },
});

/** Title and rows of story cards. The page itself scrolls. */
export function StoryListSection({
  title,
  totalCount,
  list,
  columnCount,
  sortControl,
  ...props
}: StoryListSectionProps) {
  const { items, isLoading, failure, retry } = list;
  const { cardWidth, cardHeight, emptyState, footer, renderCard } = props;
  // The order of the checks matters. Items are empty during the first load and after a full
  // failure too, so testing for an empty list first would claim that there are no stories in both
  // cases.
  function renderBody() {
    if (isLoading) {
      return (
        <View aria-hidden style={styles.skeletonRows}>
          {chunk([...Array(Math.ceil(PLACEHOLDERS / columnCount) * columnCount).keys()], columnCount).map(
            (row) => (
              <View key={row[0]} style={styles.row}>
                {row.map((column) => (
                  <SeriesStoryCardSkeleton key={column} cardWidth={cardWidth} cardHeight={cardHeight} />
                ))}
              </View>
            ),
          )}
        </View>
      );
    }
    if (failure === "all") return <ListFailure onRetry={retry} />;
    if (items.length === 0) return emptyState;
    // The list is cut into rows, and the flat index is rebuilt from the row: with three columns,
    // row 1 and column 2 give 1 * 3 + 2 = 5. A last row with fewer cards stays aligned to the
    // left.
    return (
      <View style={styles.rows}>
        {chunk(items, columnCount).map((row, index) => (
          <View key={row[0]?._id} style={styles.row}>
            {row.map((story, column) => (
              <Fragment key={story._id}>{renderCard(story, index * columnCount + column)}</Fragment>
            ))}
          </View>
        ))}
        {failure === "next" && <NextPageFailure onRetry={retry} />}
        {footer}
      </View>
    );
  }
  // The header is outside renderBody, so the title and the sort control remain in place while the
  // body changes. An undefined totalCount leaves LoadingText without text, whereas 0 is shown as a
  // real count.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Typo size="lg" weight="semibold" accessibilityRole="header">
          {title}
        </Typo>
        <LoadingText size="lg" weight="semibold" fontColor="lineGray3" barWidth={32}>
          {totalCount === undefined ? undefined : `${totalCount}개`}
        </LoadingText>
        <View style={styles.sort}>{sortControl}</View>
      </View>
      {renderBody()}
    </View>
  );
}

const restOfWindowStyles = StyleSheet.create({ centre: { alignItems: "center", justifyContent: "center" } });

/** Centres its children in the remaining height of the window. */
export function RestOfWindow({ children }: { children?: ReactNode }) {
  const { height } = useWindowFrame();
  const { bottom } = useSafeAreaInsets();
  const box = useRef<View>(null);
  // Starts at 0 because the position is known only after the first layout. Until then the box is
  // as high as its children.
  const [rest, setRest] = useState(0);
  // Takes the space from the box's top edge to the bottom inset: a height of 800, a top of 300 and
  // an inset of 34 give 466. The result can't go below 0 if the box starts under the window's
  // edge. Setting the height causes another layout, but an unmoved top gives the same rounded
  // number, and React stops there.
  const measure = () =>
    box.current?.measureInWindow((_x, top) => setRest(Math.max(0, Math.round(height - top - bottom))));
  return (
    <View ref={box} onLayout={measure} style={[restOfWindowStyles.centre, { minHeight: rest }]}>
      {children}
    </View>
  );
}
