import { useEffect } from "react";
import { Easing, useSharedValue, type WithTimingConfig, withTiming } from "react-native-reanimated";
import { animation } from "@/components/common/design/tokens/scales";

/** An animated number that follows `target`. */
export function useProgress(target: number, config: WithTimingConfig) {
  const progress = useSharedValue(target);
  // biome-ignore lint/correctness/useExhaustiveDependencies: animates only when the target changes
  useEffect(() => {
    progress.set(withTiming(target, config));
  }, [target]);
  return progress;
}

export const easeInOut = Easing.bezier(...animation.easing.easeInOut);
