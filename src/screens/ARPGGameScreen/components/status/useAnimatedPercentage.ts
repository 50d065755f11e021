import { useEffect } from "react";
import { type EasingFunction, useSharedValue, withTiming } from "react-native-reanimated";

/** Starts at its first target and moves to every later one. */
export function useAnimatedPercentage(target: number, duration: number, easing: EasingFunction) {
  const value = useSharedValue(target);
  useEffect(() => {
    value.set(withTiming(target, { duration, easing }));
  }, [value, target, duration, easing]);
  return value;
}
