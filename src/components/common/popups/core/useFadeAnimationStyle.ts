/*
 * Turns a popup's entry and exit into an animated opacity style. The value comes from
 * usePopupValue, which also registers the exit, so the hook needs a popup around it.
 */
import { useAnimatedStyle, type WithTimingConfig } from "react-native-reanimated";
import { DEFAULT_WITH_TIMING_CONFIG } from "./timing";
import { usePopupValue } from "./usePopupValue";

export type FadeOptions = { minOpacity?: number; maxOpacity?: number; animationConfig?: WithTimingConfig };

export function useFadeAnimationStyle({
  minOpacity = 0,
  maxOpacity = 1,
  animationConfig = DEFAULT_WITH_TIMING_CONFIG,
}: FadeOptions = {}) {
  const opacity = usePopupValue(minOpacity, maxOpacity, animationConfig);
  return { style: useAnimatedStyle(() => ({ opacity: opacity.value })) };
}
