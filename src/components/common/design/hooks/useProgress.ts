import { useEffect } from "react";
import { useSharedValue, type WithTimingConfig, withTiming } from "react-native-reanimated";

/** An animated number that starts at `target` at once and later slides to each new one from where it is. */
export function useProgress(target: number, config: WithTimingConfig) {
  const progress = useSharedValue(target);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new target starts a motion
  useEffect(() => {
    progress.set(withTiming(target, config));
  }, [target]);
  return progress;
}
