/*
 * Draws placeholder rows shaped like comments, a round avatar beside three bars, and hides them
 * from screen readers.
 */
import { StyleSheet, View } from "react-native";
import { Bone } from "@/components/story/skeletons/Bone";
import { AVATAR, PADDING } from "./layout";

/**
 * Width of the last bar in each row. The values double as React keys, so they must stay distinct.
 */
const ROWS = ["84%", "60%", "72%", "48%"] as const;

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8, padding: PADDING },
  column: { flex: 1, gap: 8 },
});

/** Where comments will stand. */
export const CommentListSkeleton = () => (
  <View aria-hidden>
    {ROWS.map((width) => (
      <View key={width} style={styles.row}>
        <Bone width={AVATAR} height={AVATAR} radius={AVATAR / 2} />
        <View style={styles.column}>
          <Bone width={72} height={14} radius={4} />
          <Bone width={40} height={12} radius={4} />
          <Bone width={width} height={16} radius={4} />
        </View>
      </View>
    ))}
  </View>
);
