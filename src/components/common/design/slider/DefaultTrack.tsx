/*
 * Draws a rounded bar with a fill that grows from the left with the slider's progress. It takes
 * the progress from the context and so has to be rendered inside a `SliderBase`.
 */
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { useSlider } from "./SliderBase";

const styles = StyleSheet.create({
  fill: { position: "absolute", top: 0, bottom: 0, left: 0 },
});

export function DefaultTrack() {
  const { colors } = useColors();
  const { progress } = useSlider();
  // Runs on the UI thread without a render. A progress of 0.25 gives 25%; negative values give 0%,
  // and anything above 100% is clipped by the bar.
  const fillStyle = useAnimatedStyle(() => ({ width: `${Math.max(0, progress.get()) * 100}%` }));
  return (
    <HStack width="100%" height={6} borderRadius={3} overflow="hidden" bgColor="primaryForeground">
      <Animated.View style={[styles.fill, { backgroundColor: colors.brandStroke }, fillStyle]} />
    </HStack>
  );
}
