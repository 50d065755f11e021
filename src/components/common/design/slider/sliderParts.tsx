/*
 * Holds a slider's default look and its means of moving. The track reads `progress` from the
 * slider's context and draws it as a fill, while the thumb is a plain circle. `getAdjustableProps`
 * turns keys and accessibility actions into new values in the caller's range, and
 * `useSharedProgress` animates a position from 0 to 1. The two scales are separate: nothing here
 * converts a value into a progress.
 */
import { useCallback } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  cancelAnimation,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useSlider } from "./SliderBase";

export const DefaultThumb = () => (
  <VStack
    width={18}
    height={18}
    borderRadius={9}
    borderWidth={0.75}
    borderColor="border"
    bgColor="whiteAllMode"
  />
);

const styles = StyleSheet.create({
  fill: { position: "absolute", top: 0, bottom: 0, left: 0 },
});

export function DefaultTrack() {
  const { colors } = useColors();
  const { progress } = useSlider();
  // Runs on the UI thread, so the fill follows the thumb without a React render. A progress of
  // 0.25 gives "25%"; one below 0 is held at 0, as a width can't be negative, and the track's
  // hidden overflow cuts off what goes past 1.
  const fillStyle = useAnimatedStyle(() => ({ width: `${Math.max(0, progress.get()) * 100}%` }));
  return (
    <HStack width="100%" height={6} borderRadius={3} overflow="hidden" bgColor="primaryForeground">
      <Animated.View style={[styles.fill, { backgroundColor: colors.brandStroke }, fillStyle]} />
    </HStack>
  );
}

/**
 * The default step is the range divided by this: 5 for a slider from 0 to 100.
 */
const STEPS = 20;

type Options = {
  value: number;
  min: number;
  max: number;
  step?: number;
  onValueChange?: (value: number) => void;
};

/** Adjusts a slider by keyboard and screen reader. */
export function getAdjustableProps({ value, min, max, step = (max - min) / STEPS, onValueChange }: Options) {
  // Clamping happens here for keys and actions alike, so a step past either end reports the end
  // itself.
  const change = (next: number) => onValueChange?.(Math.min(max, Math.max(min, next)));
  const targets: Record<string, number> = {
    ArrowRight: value + step,
    ArrowUp: value + step,
    increment: value + step,
    ArrowLeft: value - step,
    ArrowDown: value - step,
    decrement: value - step,
    Home: min,
    End: max,
  };
  const keys: object = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const target = targets[event.key];
      // Returning before `preventDefault` leaves Tab and other unlisted keys to the browser.
      if (target === undefined) return;
      event.preventDefault();
      change(target);
    },
  };
  return {
    accessible: true,
    accessibilityRole: "adjustable",
    tabIndex: 0,
    "aria-valuemin": min,
    "aria-valuemax": max,
    "aria-valuenow": value,
    accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
    // An unlisted action falls back to the current value, so `onValueChange` still runs, but
    // without a move.
    onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
      change(targets[nativeEvent.actionName] ?? value),
    ...keys,
  } as const;
}

type SetProgress = (target: number) => void;

/** The thumb's position from 0 to 1, with an animated setter. */
export function useSharedProgress(
  initial: number,
  { animationDuration = 50 }: { animationDuration?: number } = {},
): [SharedValue<number>, SetProgress] {
  // `initial` counts on the first render only; later moves have to go through the setter.
  const progress = useSharedValue(initial);
  // Stable, since callers list it as an effect dependency.
  const setProgress = useCallback(
    (target: number) => {
      // Stops a slide still under way, so that the new one starts from wherever the thumb has got
      // to.
      cancelAnimation(progress);
      progress.set(withTiming(target, { duration: animationDuration }));
    },
    [progress, animationDuration],
  );
  return [progress, setProgress];
}
