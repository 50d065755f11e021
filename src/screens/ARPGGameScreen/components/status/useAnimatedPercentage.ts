/*
 * Eases a number towards its latest target on the shared value it returns, so readers can animate
 * without rendering.
 */
import { useEffect } from "react";
import { type EasingFunction, useSharedValue, withTiming } from "react-native-reanimated";

/** Shared value that animates to each new target. */
export function useAnimatedPercentage(target: number, duration: number, easing: EasingFunction) {
  // Takes the first target directly, so mounting shows no movement.
  const value = useSharedValue(target);
  useEffect(() => {
    value.set(withTiming(target, { duration, easing }));
  }, [value, target, duration, easing]);
  return value;
}
