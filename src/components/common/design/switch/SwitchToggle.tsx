/*
 * Draws a switch for a given `value` and handles no presses itself. The value becomes a progress
 * of 0 or 1, and `useProgress` gives the shared value that drives both the track's colour and the
 * thumb's shift, so the two move together.
 */
import { StyleSheet } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useProgress } from "@/components/common/design/hooks/useProgress";
import { easeInOut } from "@/components/common/design/tokens/motion";
import { animation, sizes, spacing } from "@/components/common/design/tokens/scales";
import { keepsColors } from "@/components/common/design/utils/keepsColors";

const TRACK_WIDTH = sizes[9];
const TRACK_HEIGHT = sizes[5];
const PADDING = spacing[0.5];
const THUMB = sizes[4];
/**
 * The room left for the thumb inside both paddings. A track 40 wide with a padding of 2 and a
 * thumb of 16 would leave 20, so the thumb would end as far from the right edge as it began from
 * the left.
 */
const THUMB_TRAVEL = TRACK_WIDTH - 2 * PADDING - THUMB;

const SLIDE = { duration: animation.duration.normal, easing: easeInOut };

const styles = StyleSheet.create({
  track: {
    width: TRACK_WIDTH,
    height: TRACK_HEIGHT,
    borderRadius: TRACK_HEIGHT / 2,
    padding: PADDING,
    justifyContent: "center",
    boxShadow: "0px 1px 2px rgba(0, 0, 0, 0.05)",
  },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2 },
});

export function SwitchToggle({ value }: { value: boolean }) {
  const { colors } = useColors();
  const { bgInput80: off, primary: on, background } = colors;
  const progress = useProgress(value ? 1 : 0, SLIDE);

  // A gamma of 1 blends the colour channels as they are, without the correction that Reanimated
  // applies by default.
  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, on], "RGB", { gamma: 1 }),
  }));
  const thumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: progress.get() * THUMB_TRAVEL }],
  }));

  return (
    <Animated.View style={[styles.track, keepsColors, trackStyle]}>
      <Animated.View style={[styles.thumb, { backgroundColor: background }, thumbStyle]} />
    </Animated.View>
  );
}
