import { useCallback } from "react";
import { cancelAnimation, type SharedValue, useSharedValue, withTiming } from "react-native-reanimated";

type SetProgress = (target: number) => void;

/** The place of a slider's thumb, from 0 to 1, and a function that slides it elsewhere. */
export function useSharedProgress(
  initial: number,
  { animationDuration = 50 }: { animationDuration?: number } = {},
): [SharedValue<number>, SetProgress] {
  const progress = useSharedValue(initial);
  // Callers keep the function in the dependencies of their effects.
  const setProgress = useCallback(
    (target: number) => {
      cancelAnimation(progress);
      progress.set(withTiming(target, { duration: animationDuration }));
    },
    [progress, animationDuration],
  );
  return [progress, setProgress];
}
