/*
 * Draws a horizontal progress bar whose fill slides to a new value. The value is clamped to a
 * percentage first; that number goes to screen readers at once, while the fill's width follows
 * through the animated `progress`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useColors } from "./hooks/useColors";
import { easeInOut, useProgress } from "./hooks/useProgress";
import { animation, borderRadius as radii, sizes } from "./tokens/scales";
import type { ColorValue } from "./utils/colors";

export type ProgressProps = {
  /** In percent. */
  value?: number;
  variant?: ColorValue;
  borderRadius?: number;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const SLIDE = { duration: animation.duration.slow, easing: easeInOut };

const styles = StyleSheet.create({
  track: { width: "100%", height: sizes[1.5], overflow: "hidden" },
  fill: { height: "100%" },
});

/**
 * NaN and both infinities give 0, and finite values are cut to the range 0 to 100: 140 becomes 100
 * and -5 becomes 0.
 */
const clampProgress = (value: number) => (Number.isFinite(value) ? Math.min(100, Math.max(0, value)) : 0);

export function Progress({
  value = 0,
  variant = "brand",
  borderRadius = radii.full,
  accessibilityLabel,
  style,
}: ProgressProps) {
  const { colors, resolveColor } = useColors();
  const percent = clampProgress(value);
  const progress = useProgress(percent, SLIDE);
  // A percentage follows the track's width without measuring it: 40 fills two fifths.
  const fillStyle = useAnimatedStyle(() => ({ width: `${progress.get()}%` }));
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.track, { borderRadius, backgroundColor: colors.secondary }, style]}
    >
      <Animated.View style={[styles.fill, { backgroundColor: resolveColor(variant) }, fillStyle]} />
    </View>
  );
}

export default Progress;
