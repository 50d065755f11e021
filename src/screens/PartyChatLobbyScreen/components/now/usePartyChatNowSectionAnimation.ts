import { focusManager } from "@tanstack/react-query";
import { useEffect, useState, useSyncExternalStore } from "react";
import { Easing, useSharedValue, withTiming } from "react-native-reanimated";
import { useReduceMotion } from "@/components/common/hooks/useReduceMotion";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

const STAY_MS = 1500;
const GLIDE = { duration: 500, easing: Easing.out(Easing.cubic) };
/** Fewer fit into the window. */
const LEAST = 4;

/** Moves a column of entries up by one after the other, for ever, while somebody can see it. */
export function usePartyChatNowSectionAnimation(count: number) {
  const isFocused = useIsScreenFocused();
  const isAppActive = useSyncExternalStore(focusManager.subscribe, () => focusManager.isFocused());
  const [isHeld, setHeld] = useState(false);
  const [step, setStep] = useState(0);
  /** In entries. */
  const offset = useSharedValue(0);

  // Each return begins at the top.
  const isShown = isFocused && isAppActive;
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown !== wasShown) {
    setWasShown(isShown);
    if (isShown) {
      setStep(0);
      // An entry that was pressed keeps the focus.
      setHeld(false);
    }
  }
  useEffect(() => {
    offset.set(step === 0 ? 0 : withTiming(step, GLIDE));
  }, [step, offset]);

  const isStill = useReduceMotion();
  const isRunning = isShown && !isStill && !isHeld && count >= LEAST;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setStep((last) => last + 1), STAY_MS);
    return () => clearInterval(timer);
  }, [isRunning]);

  return { offset, first: count && step % count, setHeld };
}
