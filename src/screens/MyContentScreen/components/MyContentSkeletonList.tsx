/*
 * Draws grey placeholder rows in the shape of a list entry: a square cover, three lines of text
 * and a menu button.
 */
import { StyleSheet, View } from "react-native";
import { Bone } from "@/components/story/CardSkeletons";

/**
 * Each row is 98 high, 74 for the cover and 12 of padding above and below, so ten fill 980; the
 * list clips what doesn't fit.
 */
const ROWS = Array.from({ length: 10 }, (_, index) => index);
/**
 * The widths also serve as React keys, so they must differ from each other.
 */
const COUNTS = [42, 54, 56];

const styles = StyleSheet.create({
  list: { flex: 1, overflow: "hidden", paddingHorizontal: 16 },
  row: { flexDirection: "row", gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 8 },
  counts: { flexDirection: "row", gap: 8 },
});

/** Stands in for an author's works and drafts while they load. */
export const MyContentSkeletonList = () => (
  <View accessibilityLabel="불러오는 중" style={styles.list}>
    {ROWS.map((row) => (
      <View key={row} style={styles.row}>
        <Bone width={74} height={74} radius={8} />
        <View style={styles.texts}>
          <Bone width={40} height={21} radius={4} />
          <Bone width={200} height={16} radius={4} />
          <View style={styles.counts}>
            {COUNTS.map((width) => (
              <Bone key={width} width={width} height={16} radius={4} />
            ))}
          </View>
        </View>
        <Bone width={24} height={24} radius={4} />
      </View>
    ))}
  </View>
);
