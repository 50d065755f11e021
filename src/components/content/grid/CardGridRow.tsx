/*
 * Renders one row of a grid from the works that belong to it, then fills the missing places with
 * empty blocks as wide as a card. With three columns and two works, one block is added.
 */
import { range } from "es-toolkit/math/range";
import { Fragment, type ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { EmptyBlock } from "@/components/home/spacers";

type Props<Work> = {
  works: Work[];
  rowIndex: number;
  columnCount: number;
  cardWidth: number;
  /**
   * Receives the index within the whole grid: row 2 of three columns at column 1 gives 2 * 3 + 1 =
   * 7.
   */
  renderCard: (work: Work, index: number) => ReactElement;
};

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: SEPARATOR_WIDTH } });

/** One line of a grid. A short one keeps its cards in their columns. */
export function CardGridRow<Work extends { _id: string }>({
  works,
  rowIndex,
  columnCount,
  cardWidth,
  renderCard,
}: Props<Work>) {
  if (works.length === 0) return null;
  const lastId = works.at(-1)?._id ?? `row-${rowIndex}`;
  return (
    <View style={styles.row}>
      {works.map((work, column) => (
        <Fragment key={work._id}>{renderCard(work, rowIndex * columnCount + column)}</Fragment>
      ))}
      {range(columnCount - works.length).map((place) => (
        <EmptyBlock key={`${lastId}-empty-${place}`} width={cardWidth} height={0} />
      ))}
    </View>
  );
}
