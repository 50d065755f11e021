/*
 * Draws a horizontal gauge whose width follows a shared value owned by the caller. The width is
 * read in an animated style, so the bar moves without rendering again. Clipping by the track keeps
 * the fill inside its rounded border.
 */
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";

const RADIUS = 12;
const styles = StyleSheet.create({
  track: { flex: 1, height: 18, borderRadius: RADIUS, borderWidth: 1, padding: 1, overflow: "hidden" },
  fill: { height: "100%" },
  upper: { flex: 1, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: "hidden" },
  highlight: { flex: 1, backgroundColor: "rgba(255, 255, 255, 0.2)" },
  lower: { flex: 1, borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  separator: { position: "absolute", top: 1, bottom: 1, width: 1 },
});

/** Progress bar with five segments. */
export function ARPGStatusBar({ value, barColor }: { value: SharedValue<number>; barColor: string }) {
  const { colors } = useColors();
  // The value is a percentage, not a fraction: 56.25 fills a little over half the track.
  const width = useAnimatedStyle(() => ({ width: `${value.get()}%` }));
  // Separators are drawn after the fill in the track's background colour, so they divide it into
  // five equal parts and vanish over the empty part.
  return (
    <View
      style={[styles.track, { borderColor: colors.lineGray3, backgroundColor: colors.primaryForeground }]}
    >
      <Animated.View style={[styles.fill, width]}>
        <View style={[styles.upper, { backgroundColor: barColor }]}>
          <View style={styles.highlight} />
        </View>
        <View style={[styles.lower, { backgroundColor: barColor }]} />
      </Animated.View>
      {[20, 40, 60, 80].map((left) => (
        <View
          key={left}
          style={[styles.separator, { left: `${left}%`, backgroundColor: colors.primaryForeground }]}
        />
      ))}
    </View>
  );
}
