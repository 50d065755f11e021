/*
 * Gives popup content a fade and a slide that play on mount and in reverse before removal. Both
 * hooks use one helper, which owns the shared value and registers an exit that returns a promise;
 * the popup waits for it. They therefore work only inside a popup's context.
 */
import { useEffect } from "react";
import {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  type WithTimingConfig,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { usePopupContext } from "./ExternalPopupContext";

/** Also resolves when another animation replaces this one. */
export const animateTo = (value: SharedValue<number>, target: number, config: WithTimingConfig) =>
  new Promise<void>((resolve) => {
    const finish = () => resolve();
    value.value = withTiming(target, config, () => {
      "worklet";
      // The callback is a worklet on the UI runtime, while the promise belongs to the React Native
      // runtime, so resolving has to be scheduled there.
      scheduleOnRN(finish);
    });
  });

/**
 * A caller's animationConfig replaces this object as a whole, so a config with only a duration
 * loses this easing and the Never setting.
 */
export const DEFAULT_WITH_TIMING_CONFIG: WithTimingConfig = {
  duration: 300,
  easing: Easing.bezier(0.25, 0.1, 0.25, 1),
  reduceMotion: ReduceMotion.Never,
};

/** Animates to `shown` on mount and back to `hidden` before removal. */
function usePopupValue(hidden: number, shown: number, config: WithTimingConfig) {
  const { addHideAnimation } = usePopupContext();
  const value = useSharedValue(hidden);
  // biome-ignore lint/correctness/useExhaustiveDependencies: uses the values of the first render
  useEffect(() => {
    value.value = withTiming(shown, config);
    // The returned function unregisters the exit as the effect's cleanup, so the popup doesn't
    // wait for content that has already unmounted.
    return addHideAnimation(() => animateTo(value, hidden, config));
  }, [addHideAnimation, value]);
  return value;
}

export type FadeOptions = { minOpacity?: number; maxOpacity?: number; animationConfig?: WithTimingConfig };

export function useFadeAnimationStyle({
  minOpacity = 0,
  maxOpacity = 1,
  animationConfig = DEFAULT_WITH_TIMING_CONFIG,
}: FadeOptions = {}) {
  const opacity = usePopupValue(minOpacity, maxOpacity, animationConfig);
  return { style: useAnimatedStyle(() => ({ opacity: opacity.value })) };
}

export type SlideOptions = { animationConfig?: WithTimingConfig; translateY?: number };

export function useSlideAnimationStyle({
  animationConfig = DEFAULT_WITH_TIMING_CONFIG,
  translateY = 30,
}: SlideOptions = {}) {
  // Zero is the laid-out position: 30 starts below it and -30 above.
  const offset = usePopupValue(translateY, 0, animationConfig);
  return { style: useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] })) };
}
