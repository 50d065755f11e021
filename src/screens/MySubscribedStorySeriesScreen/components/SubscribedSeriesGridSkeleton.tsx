/*
 * Fills the page with placeholder cards while the subscribed series load. It shares the layout
 * hook and the spacing constants with the grid, which keeps the cards from jumping when the real
 * ones arrive.
 */
import { StyleSheet, View } from "react-native";
import { SeriesCardSkeleton } from "@/components/series/SeriesCard";
import {
  COLUMN_COUNT,
  COLUMN_GAP,
  PADDING_HORIZONTAL,
  PADDING_VERTICAL,
  ROW_GAP,
  useSeriesGridLayout,
} from "./useSeriesGridLayout";

/**
 * Gaps lie only between the cards here, so the full side padding applies.
 */
const styles = StyleSheet.create({
  grid: { gap: ROW_GAP, paddingTop: PADDING_VERTICAL, paddingHorizontal: PADDING_HORIZONTAL },
  row: { flexDirection: "row", gap: COLUMN_GAP },
});

/**
 * One row per name; the names are just keys.
 */
const ROWS = ["first", "second"];
/**
 * Column indexes 0 to COLUMN_COUNT - 1.
 */
const COLUMNS = [...Array(COLUMN_COUNT).keys()];

export function SubscribedSeriesGridSkeleton() {
  const { imageLength, paddingBottom } = useSeriesGridLayout();
  return (
    <View aria-busy aria-label="불러오는 중" style={[styles.grid, { paddingBottom }]}>
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          {COLUMNS.map((column) => (
            <SeriesCardSkeleton key={column} imageLength={imageLength} />
          ))}
        </View>
      ))}
    </View>
  );
}
