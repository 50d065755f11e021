/*
 * Turns a popup's entry and exit into a vertical shift that ends at 0, the laid-out position. A
 * translateY of 30 enters from below, -30 from above.
 */
import { useAnimatedStyle, type WithTimingConfig } from "react-native-reanimated";
import { DEFAULT_WITH_TIMING_CONFIG } from "./timing";
import { usePopupValue } from "./usePopupValue";

export type SlideOptions = { animationConfig?: WithTimingConfig; translateY?: number };

export function useSlideAnimationStyle({
  animationConfig = DEFAULT_WITH_TIMING_CONFIG,
  translateY = 30,
}: SlideOptions = {}) {
  const offset = usePopupValue(translateY, 0, animationConfig);
  return { style: useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] })) };
}
