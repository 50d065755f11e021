/*
 * Draws a titled list of stories with a count, a sort control and a body that is either
 * placeholders, a failure, an empty state or rows of cards. The caller supplies the cards, the
 * empty state and the footer, while this component handles the grid and the choice among the
 * states. Nothing here scrolls or loads by itself; both retry buttons call the list's own retry.
 */
import { chunk } from "es-toolkit/array";
import { Fragment, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { LateText } from "@/components/common/visuals/ShimmerSkeleton";
import type { SeriesStoryItem } from "@/features/series/records";
import { SeriesStoryCardSkeleton } from "./SeriesStoryCardSkeleton";

export type StoryListState = {
  items: SeriesStoryItem[];
  isLoading: boolean;
  /**
   * "all" replaces the whole body with a failure, while "next" keeps the rows and adds a retry
   * beneath them.
   */
  failure?: "all" | "next";
  retry: () => void;
};

type Props = {
  title: string;
  /**
   * While undefined, the count's place is held by a bar 32 wide; 0 is a real count and is shown.
   */
  totalCount?: number;
  list: StoryListState;
  columnCount: number;
  cardWidth: number;
  cardHeight: number;
  sortControl: ReactNode;
  emptyState: ReactNode;
  /**
   * Drawn under the rows only, so it does not appear while loading, after a full failure or with
   * the empty state.
   */
  footer?: ReactNode;
  /**
   * The index is the story's place in the whole list, not in its row.
   */
  renderCard: (story: SeriesStoryItem, index: number) => ReactNode;
};

/**
 * A minimum that is rounded up to full rows: 4 columns give ceil(6 / 4) * 4 = 8 placeholders, and
 * 3 columns give 6.
 */
const PLACEHOLDERS = 6;

const styles = StyleSheet.create({
  section: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingVertical: 20, gap: 16 },
  header: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 28 },
  // The pill ends where the covers do.
  sort: { marginLeft: "auto", marginRight: -10 },
  rows: { gap: 20 },
  skeletonRows: { gap: 8 },
  row: { flexDirection: "row", gap: SEPARATOR_WIDTH },
});

/** The works of a series under their title, in rows that the page scrolls. */
export function StoryListSection({ title, totalCount, list, columnCount, sortControl, ...props }: Props) {
  const { items, isLoading, failure, retry } = list;
  const { cardWidth, cardHeight, emptyState, footer, renderCard } = props;
  // The order of the checks matters. Loading comes first, and a full failure comes before the
  // empty check, or a failed list without items would be taken for an empty one.
  function renderBody() {
    if (isLoading) {
      return (
        <View aria-hidden style={styles.skeletonRows}>
          {chunk([...Array(Math.ceil(PLACEHOLDERS / columnCount) * columnCount).keys()], columnCount).map(
            (row) => (
              <View key={row[0]} style={styles.row}>
                {row.map((place) => (
                  <SeriesStoryCardSkeleton key={place} cardWidth={cardWidth} cardHeight={cardHeight} />
                ))}
              </View>
            ),
          )}
        </View>
      );
    }
    if (failure === "all") return <ListFailure onRetry={retry} />;
    if (items.length === 0) return emptyState;
    // The rows are cut from the flat list, and the last may be short. With 3 columns, place 2 of
    // row 1 is index 1 * 3 + 2 = 5. Story ids are the keys of rows and cards, so they must be
    // unique within the list.
    return (
      <View style={styles.rows}>
        {chunk(items, columnCount).map((row, index) => (
          <View key={row[0]?._id} style={styles.row}>
            {row.map((story, place) => (
              <Fragment key={story._id}>{renderCard(story, index * columnCount + place)}</Fragment>
            ))}
          </View>
        ))}
        {failure === "next" && <NextPageFailure onRetry={retry} />}
        {footer}
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Typo size="lg" weight="semibold" accessibilityRole="header">
          {title}
        </Typo>
        <LateText size="lg" weight="semibold" fontColor="lineGray3" barWidth={32}>
          {totalCount === undefined ? undefined : `${totalCount}개`}
        </LateText>
        <View style={styles.sort}>{sortControl}</View>
      </View>
      {renderBody()}
    </View>
  );
}
