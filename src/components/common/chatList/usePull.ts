/*
 * Joins the pull tracker to the gesture hook, and holds the list open while `isHeld` is set.
 */
import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { type SharedValue, withTiming } from "react-native-reanimated";
import { createPull, PULL_HEIGHT, type PullOptions } from "./createPull";
import { usePullGesture } from "./usePullGesture";

type Options = PullOptions & { isHeld?: boolean; isAtEnd: () => boolean };

/** Lets a list be pulled beyond its end. `offset` is the pull distance. */
export function usePull(offset: SharedValue<number>, options: Options) {
  // The tracker is created once, so it reads the current options through this ref.
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });
  const [pull] = useState(() => createPull(offset, latest));

  const { isHeld } = options;
  useEffect(() => {
    if (!isHeld) return;
    // Replaces the animation back to 0 that a release has started.
    offset.set(withTiming(PULL_HEIGHT));
    return () => offset.set(withTiming(0));
  }, [offset, isHeld]);

  return usePullGesture(pull);
}
