import { useEffect } from "react";
import { useSharedValue, type WithTimingConfig, withTiming } from "react-native-reanimated";
import { animateTo } from "./animateTo";
import { usePopupContext } from "./ExternalPopupContext";

/** Moves to `shown` when the popup appears and back to `hidden` before it goes away. */
export function usePopupValue(hidden: number, shown: number, config: WithTimingConfig) {
  const { addHideAnimation } = usePopupContext();
  const value = useSharedValue(hidden);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first rendering's numbers hold
  useEffect(() => {
    value.value = withTiming(shown, config);
    return addHideAnimation(() => animateTo(value, hidden, config));
  }, [addHideAnimation, value]);
  return value;
}
