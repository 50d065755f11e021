/*
 * Draws a rounded track whose fill is a share of its width, given as a plain number or as a shared
 * value.
 */
import { type DimensionValue, StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { BAR_HEIGHT } from "./sizes";

type Props = {
  /** From 0 to 1. An animated value moves the bar without drawing it anew. */
  progress: number | SharedValue<number>;
  width: DimensionValue;
  color?: string;
};

const styles = StyleSheet.create({
  track: { height: BAR_HEIGHT, borderRadius: 9999, backgroundColor: "#E5E5E5", overflow: "hidden" },
  fill: { height: BAR_HEIGHT },
});

export function ProgressBar({ progress, width, color = "#FF4432" }: Props) {
  // The shared value is read inside the worklet, so its changes restyle the fill without a React
  // render. Clamping turns 1.2 into 100% and -0.1 into 0%.
  const fill = useAnimatedStyle(() => {
    const value = typeof progress === "number" ? progress : progress.get();
    return { width: `${Math.min(1, Math.max(0, value)) * 100}%` };
  });
  return (
    <View style={[styles.track, { width }]}>
      <Animated.View style={[styles.fill, { backgroundColor: color }, fill]} />
    </View>
  );
}
